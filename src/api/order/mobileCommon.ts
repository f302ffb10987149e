import {get} from '../endpoint';

export const getOrderMobileCommonProductHistoryPage = get('/order/mobile/common/product/history/page');
export const getOrderMobileCommonBalanceTypeFind = get('/order/mobile/common/balance/type/find');
export const getOrderMobileCommonAfterSale = get('/order/mobile/common/after/sale');
export const getOrderMobileCommonAfterSalePaymentFind = get('/order/mobile/common/after/sale/payment/find');
