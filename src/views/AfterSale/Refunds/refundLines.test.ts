/** @jest-environment node */
import type {RefundBatch} from '@/api/types/afterSale';
import {shareOf, unconfirmedCount} from './refundLines';

test('only transfers past the platform wait for the word of the buyer, also those that he misses', () => {
  const refund = (channel: number, outerStatus: number) => ({channel, outerStatus}) as RefundBatch;
  const detailList = [refund(5, 2), refund(5, 3), refund(5, 4), refund(5, 5), refund(1, 2)];
  expect(unconfirmedCount({detailList})).toBe(2);
});

test.each([
  [30, 120, 25],
  [0, 0, 0],
  [500, 400, 100],
])('%d of %d fills %d percent', (amount, whole, percent) => expect(shareOf(amount, whole)).toBe(percent));
