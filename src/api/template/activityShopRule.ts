import {get, post} from '../endpoint';
import type {Digits} from '../types/common';

export const getTemplateActivityShopRuleDetails = get<
  {id: Digits},
  {shopId: number; name: string; logoUrl: string; memberOperate: number}
>('/template/activity/shop/rule/details');
export const getTemplateActivityShopRuleFindListByMemberId = get(
  '/template/activity/shop/rule/findListByMemberId',
);
export const getTemplateActivityShopRuleList = get('/template/activity/shop/rule/list');
export const getTemplateActivityShopRuleUpdateIsDefault = get('/template/activity/shop/rule/updateIsDefault');
export const postTemplateActivityShopRuleUpdate = post('/template/activity/shop/rule/update');
export const postTemplateActivityShopRuleExistShop = post('/template/activity/shop/rule/existShop');
