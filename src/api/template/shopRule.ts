/*
 * Declares the endpoints under /template/shop/rule, covering single rules, the rule list and
 * changes to them. No type arguments are given for queries, bodies or answers.
 */
import {get, post} from '../endpoint';

export const getTemplateShopRuleDelete = get('/template/shop/rule/delete');
export const getTemplateShopRuleGet = get('/template/shop/rule/get');
export const getTemplateShopRuleList = get('/template/shop/rule/list');
export const getTemplateShopRuleUpdateStatus = get('/template/shop/rule/updateStatus');
export const postTemplateShopRuleAdd = post('/template/shop/rule/add');
export const postTemplateShopRuleUpdate = post('/template/shop/rule/update');
