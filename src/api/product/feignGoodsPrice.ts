/*
 * Binds the server paths for goods price changes, by contract or by order, and for the purchase
 * order price lookup.
 */
import {post} from '../endpoint';

export const postProductFeignGoodsPriceContractChange = post('/product/feign/goods/price/contract/change');
export const postProductFeignGoodsPricePurchaseGetOrderPrices = post(
  '/product/feign/goods/price/purchase/getOrderPrices',
);
export const postProductFeignGoodsPriceOrderChange = post('/product/feign/goods/price/order/change');
