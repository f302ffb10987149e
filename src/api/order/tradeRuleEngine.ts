import {get} from '../endpoint';

export const getOrderTradeRuleEnginePageAfterSaleB2bInternal = get(
  '/order/trade/rule/engine/page/after/sale/b2b/internal',
);
export const getOrderTradeRuleEngineGetAfterSaleB2bInternal = get(
  '/order/trade/rule/engine/get/after/sale/b2b/internal',
);
