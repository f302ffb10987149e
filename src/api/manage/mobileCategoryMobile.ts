import {get} from '../endpoint';

export const getManageMobileCategoryMobileAll = get('/manage/mobile/categoryMobile/all');
