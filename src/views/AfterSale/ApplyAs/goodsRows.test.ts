/** @jest-environment node */
import type {AfterSaleOrder} from '@/api/types/order';
import {goodsRows} from './goodsRows';

const goods = (quantity: number, returnCount: number, maintainCount?: number) =>
  ({productId: quantity, quantity, returnCount, maintainCount}) as AfterSaleOrder['products'][number];

const order = {products: [goods(3.3, 1.1, 3.3), goods(2, 2, 0), goods(5, 0)]} as AfterSaleOrder;

test.each([
  ['exchange', [3.3, 2, 5]],
  ['refund', [2.2, 5]],
  // Without the count of what has been repaired nobody knows what is left.
  ['repair', [2]],
] as const)('%s: %j pieces of an order can be applied for', (kind, left) =>
  expect(goodsRows(kind, order).map(({remaining}) => remaining)).toEqual(left),
);
