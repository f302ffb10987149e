import {get} from '../endpoint';

export const getManageMobileMemberCategoryMobileAll = get('/manage/mobile/memberCategoryMobile/all');
