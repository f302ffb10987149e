/*
 * Checks how a bill line takes over goods of an order, gets its count and amount, and survives the
 * way into a receipt and back.
 */
import type {BillableGoods} from '../routes';
import {billLineOf, isRepeated, lineOf, receiptLineOf, standFor, withCount} from './lines';

const kettle = {id: 5001, name: '电热水壶', code: 'HP1001', type: '1.7升', unitName: '个', costPrice: 90.3};
const ofOrder = (more: Partial<BillableGoods> = {}): BillableGoods => ({
  productId: 1001,
  productName: '海岚 电热水壶',
  productPrice: 10.125,
  purchaseCount: 3,
  productRecordId: 700101,
  orderNo: 'CG7001',
  ...more,
});

test('a line stands for no more than was bought, and its amount is rounded once', () => {
  // The 8 is cut to the `purchaseCount` of 3, and 3 × 10.125 = 30.375 becomes 30.38.
  const line = standFor(withCount(lineOf(kettle, 1), 8), ofOrder());
  expect([line.count, line.amount]).toEqual([3, 30.38]);
});

test('of two order lines of one product each can have the same stock, once', () => {
  const lines = [standFor(lineOf(kettle, 1), ofOrder()), lineOf(kettle, 2)];
  expect(isRepeated(lines, lines[1], ofOrder())).toBe(true);
  expect(isRepeated(lines, lines[1], ofOrder({productRecordId: 700102}))).toBe(false);
});

test('a receipt brings its lines back as they were', () => {
  // A receipt line holds no order number, so only an empty `orderNo` comes back equal; index 0
  // gives back `billId` 1.
  const line = standFor(lineOf(kettle, 1), ofOrder({orderNo: ''}));
  expect(billLineOf(receiptLineOf(line), 0)).toEqual(line);
});
