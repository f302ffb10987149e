/*
 * Binds two warehouse rules, sync and auto enter, each with a lookup through get and a combined
 * save and update through post. The two are read and saved apart from each other.
 */
import {get, post} from '../endpoint';

export const getProductWarehouseRuleConfigGetWarehouseSync = get(
  '/product/warehouseRuleConfig/getWarehouseSync',
);
export const getProductWarehouseRuleConfigGetWarehouseAutoEnter = get(
  '/product/warehouseRuleConfig/getWarehouseAutoEnter',
);
export const postProductWarehouseRuleConfigSaveOrUpdateWarehouseSync = post(
  '/product/warehouseRuleConfig/saveOrUpdateWarehouseSync',
);
export const postProductWarehouseRuleConfigSaveOrUpdateWarehouseAutoEnter = post(
  '/product/warehouseRuleConfig/saveOrUpdateWarehouseAutoEnter',
);
