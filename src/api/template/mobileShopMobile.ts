/*
 * Declares the mobile endpoints that list malls and sites or check a member's role in a mall. The
 * typed lists answer plain arrays, each with its own element type.
 */
import {get, post} from '../endpoint';
import type {Digits} from '../types/common';
import type {Mall, SelfMall, Site} from '../types/mall';

export const getTemplateMobileShopMobileAppShopTypeSelect = get<{environment: Digits}, Site[]>(
  '/template/mobile/shopMobile/appShopTypeSelect',
);
/** Answers 1 when a member runs the mall's news. */
export const getTemplateMobileShopMobileCheckShopMemberOperate = get<{shopId?: Digits}, number>(
  '/template/mobile/shopMobile/checkShopMemberOperate',
);
/**
 * Sends its fields as a post body typed with plain numbers, whereas the get queries here use
 * Digits.
 */
export const postTemplateMobileShopMobileAll = post<{siteId: number; environment: number}, Mall[]>(
  '/template/mobile/shopMobile/all',
);
export const getTemplateMobileShopMobileSelfBusinessShopList = get<{shopId: Digits}, SelfMall[]>(
  '/template/mobile/shopMobile/selfBusinessShopList',
);
export const getTemplateMobileShopMobileStartPageShopList = get(
  '/template/mobile/shopMobile/startPageShopList',
);
