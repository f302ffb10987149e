/*
 * Binds the goods price list, the price history and the adding of a price, all three through get.
 */
import {get} from '../endpoint';

export const getProductPriceManagementGetGoodsPriceList = get('/product/price/management/getGoodsPriceList');
export const getProductPriceManagementGetGoodsPriceHistory = get(
  '/product/price/management/getGoodsPriceHistory',
);
export const getProductPriceManagementAddGoodsPrice = get('/product/price/management/addGoodsPrice');
