import {get, post} from '../endpoint';

export const getTemplateMobileShopMobileAppShopTypeSelect = get(
  '/template/mobile/shopMobile/appShopTypeSelect',
);
export const getTemplateMobileShopMobileCheckShopMemberOperate = get(
  '/template/mobile/shopMobile/checkShopMemberOperate',
);
export const postTemplateMobileShopMobileAll = post('/template/mobile/shopMobile/all');
export const getTemplateMobileShopMobileSelfBusinessShopList = get(
  '/template/mobile/shopMobile/selfBusinessShopList',
);
export const getTemplateMobileShopMobileStartPageShopList = get(
  '/template/mobile/shopMobile/startPageShopList',
);
