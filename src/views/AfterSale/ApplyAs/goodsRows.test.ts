/** @jest-environment node */
import type {AfterSaleOrder} from '@/api/types/order';
import {goodsRows} from './goodsRows';

const goods = (quantity: number, returnCount?: number, maintainCount?: number) =>
  ({productId: quantity, quantity, returnCount, maintainCount}) as AfterSaleOrder['products'][number];

const order = {products: [goods(3.3, 1.1, 3.3), goods(2, 2, 0), goods(5)]} as AfterSaleOrder;

test.each([
  ['exchange', [3.3, 2, 5]],
  ['refund', [2.2, 5]],
  // Goods that were never sent back or repaired may have no count.
  ['repair', [2, 5]],
] as const)('%s: %j pieces of an order can be applied for', (kind, left) =>
  expect(goodsRows(kind, order).map(({remaining}) => remaining)).toEqual(left),
);
