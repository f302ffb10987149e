import {get} from '../endpoint';

export const getManageMobileMemberColumnMobileAll = get('/manage/mobile/memberColumnMobile/all');
