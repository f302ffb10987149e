import {get} from '../endpoint';

export const getManageMobileColumnMobileAll = get('/manage/mobile/columnMobile/all');
