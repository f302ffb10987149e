import {get, post} from '../endpoint';

export const getManageShopRuleDelete = get('/manage/shop/rule/delete');
export const getManageShopRuleUpdateStatus = get('/manage/shop/rule/updateStatus');
export const getManageShopRuleList = get('/manage/shop/rule/list');
export const getManageShopRuleGet = get('/manage/shop/rule/get');
export const postManageShopRuleUpdate = post('/manage/shop/rule/update');
export const postManageShopRuleAdd = post('/manage/shop/rule/add');
