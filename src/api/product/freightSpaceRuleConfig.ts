/*
 * Pairs the lookup of the freight space rule config with a single post for both saving and
 * updating it.
 */
import {get, post} from '../endpoint';

export const getProductFreightSpaceRuleConfigGetFreightSpaceRuleConfig = get(
  '/product/freightSpaceRuleConfig/getFreightSpaceRuleConfig',
);
export const postProductFreightSpaceRuleConfigSaveOrUpdateFreightSpaceRuleConfig = post(
  '/product/freightSpaceRuleConfig/saveOrUpdateFreightSpaceRuleConfig',
);
