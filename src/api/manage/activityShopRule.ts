/*
 * Reads and changes the shop rules of activities, with untyped arguments and replies.
 */
import {get, post} from '../endpoint';

export const getManageActivityShopRuleFindListByMemberId = get(
  '/manage/activity/shop/rule/findListByMemberId',
);
export const getManageActivityShopRuleList = get('/manage/activity/shop/rule/list');
export const getManageActivityShopRuleDetails = get('/manage/activity/shop/rule/details');
/**
 * This goes out as GET in spite of the word update, so its argument becomes the query and ctlType
 * is none instead of message.
 */
export const getManageActivityShopRuleUpdateIsDefault = get('/manage/activity/shop/rule/updateIsDefault');
export const postManageActivityShopRuleUpdate = post('/manage/activity/shop/rule/update');
export const postManageActivityShopRuleExistShop = post('/manage/activity/shop/rule/existShop');
