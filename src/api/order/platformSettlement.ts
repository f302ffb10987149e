/*
 * Exports two list gets for settlement, by type and by category.
 */
import {get} from '../endpoint';

export const getOrderPlatformSettlementTypeList = get('/order/platform/settlement/type/list');
export const getOrderPlatformSettlementCategoryList = get('/order/platform/settlement/category/list');
