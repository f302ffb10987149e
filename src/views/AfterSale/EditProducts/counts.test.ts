import type {PaymentNode} from '@/api/types/afterSale';
import {countFault, withCount} from './counts';

jest.mock('expo-crypto', () => ({randomUUID: () => '1'}));

const line = (checked: boolean, count: number) => ({
  ...{orderRecordId: count, productName: '电热水壶', checked},
  ...{returnCount: count, replaceCount: count, repairCount: count},
});

test('goods must be chosen, and all of them counted', () => {
  expect(countFault('refund', [line(false, 1)])).toBe('shop.sales.retreatMin');
  expect(countFault('repair', [line(true, 1), line(false, 0)])).toBe('shop.maintain.min');
  expect(countFault('exchange', [line(true, 1), line(false, 2)])).toBeUndefined();
});

test('another count brings another refund, of what has been paid', () => {
  const payList = [
    {payId: 1, payRatio: 30, payTime: '2026-03-02'},
    {payId: 2, payRatio: 70},
  ] as PaymentNode[];
  const counted = withCount('refund', {...line(true, 1), purchasePrice: 33.33, payList}, 3, 3);
  expect([counted.returnCount, counted.refundAmount]).toEqual([3, 30]);
});
