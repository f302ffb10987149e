import type {PayWay} from '../../src/api/types/order';
import {memberPost} from '../route';

const payWay = (
  payType: number,
  payTypeName: string,
  payChannel: number,
  payChannelName: string,
): PayWay => ({
  payType,
  payTypeName,
  payChannel,
  payChannelName,
});

const PAY_WAYS = [
  payWay(1, '线上支付', 1, '支付宝'),
  payWay(1, '线上支付', 2, '微信支付'),
  payWay(2, '线下支付', 5, '银行转账'),
];

export const paymentRoutes = [
  memberPost('/order/mobile/create/payment/find', {shopId: 'id', vendors: 'list'}, () => ({
    required: true,
    payTypes: PAY_WAYS,
    payNodes: [{payNode: '全款', payRate: 1}],
  })),
];
