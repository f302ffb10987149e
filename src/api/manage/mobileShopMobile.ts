import {get, post} from '../endpoint';

export const getManageMobileShopMobileAppShopTypeSelect = get('/manage/mobile/shopMobile/appShopTypeSelect');
export const getManageMobileShopMobileCheckShopMemberOperate = get(
  '/manage/mobile/shopMobile/checkShopMemberOperate',
);
export const getManageMobileShopMobileStartPageShopList = get('/manage/mobile/shopMobile/startPageShopList');
export const getManageMobileShopMobileSelfBusinessShopList = get(
  '/manage/mobile/shopMobile/selfBusinessShopList',
);
export const postManageMobileShopMobileAll = post('/manage/mobile/shopMobile/all');
