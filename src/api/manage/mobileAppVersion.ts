import {get} from '../endpoint';

export const getManageMobileAppVersionFindNew = get('/manage/mobile/app/version/find/new');
export const getManageMobileAppVersionFind = get('/manage/mobile/app/version/find');
