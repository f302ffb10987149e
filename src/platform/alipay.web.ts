import {askOutcome} from './askOutcome';
import type {AlipayService} from './types';

export const alipay: AlipayService = {
  setScheme() {},
  pay: () =>
    askOutcome('支付宝支付', {
      支付成功: {resultStatus: '9000'},
      取消支付: {resultStatus: '6001'},
      支付失败: {resultStatus: '4000'},
    }),
};
