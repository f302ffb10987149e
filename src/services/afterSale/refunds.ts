import type {PaymentNode} from '@/api/types/afterSale';
import {addMoney, type Money, multiplyMoney, roundMoney} from '@/services/money';
import {isMaterialOrder} from './orderTypes';

type Line = {purchasePrice?: Money; payList?: PaymentNode[]};

/**
 * What comes back for so many pieces of a goods line: at each payment its share, and in sum. A payment that has not
 * been made gives nothing back.
 */
export function refundOf({purchasePrice, payList = []}: Line, count: Money, orderType: unknown) {
  const nodes = payList.map(node => ({
    ...node,
    refundAmount: node.payTime ? roundMoney(multiplyMoney(count, purchasePrice, node.payRatio, 0.01)) : 0,
  }));
  const amount = isMaterialOrder(orderType)
    ? roundMoney(multiplyMoney(count, purchasePrice))
    : addMoney(...nodes.map(({refundAmount}) => refundAmount));
  return {payList: nodes, amount};
}
