import {askOutcome} from './askOutcome';
import {confirmTrade} from './confirmTrade';
import type {AlipayService} from './types';

const PAID = {resultStatus: '9000'};

export const alipay: AlipayService = {
  setScheme() {},
  async pay(order) {
    const outcome = await askOutcome('支付宝支付 / Alipay', {
      '支付成功 / Paid': PAID,
      '取消支付 / Cancelled': {resultStatus: '6001'},
      '支付失败 / Failed': {resultStatus: '4000'},
    });
    if (outcome === PAID) await confirmTrade(new URLSearchParams(order).get('trade_no'));
    return outcome;
  },
};
