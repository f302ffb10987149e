import type {PaymentNode} from '@/api/types/afterSale';
import {
  attachmentsOf,
  EXCHANGE_OUTER_STATUS_COLOR_MAP,
  EXCHANGE_OUTER_STATUS_FINISHED,
  REFUND_INNER_STATUS_BADGE_MAP,
  REFUND_INNER_STATUS_COLOR_MAP,
  REFUND_OUTER_STATUS_COLOR_MAP,
  REFUND_OUTER_STATUS_FINISHED,
  refundOf,
  uploadItemsOf,
} from '.';

jest.mock('expo-crypto', () => ({randomUUID: () => require('node:crypto').randomUUID()}));

const CONTRACT = 9;
const node = (payRatio: number, payTime?: string) => ({payRatio, payTime}) as PaymentNode;

test.each([
  ['a payment that was not made gives nothing back', [node(30, '2026-03-02'), node(70)], 3, 10, 3, 9],
  ['each payment is rounded once', [node(33.333, '2026-03-02')], 3, 10, 1, 3.33],
  ['half a cent goes up', [node(100, '2026-03-02')], 3, 1.005, 1, 1.01],
  ['sums are exact', [node(50, '2026-03-02'), node(50, '2026-03-03')], 3, 20.1, 2, 40.2],
  ['under a contract the price counts', [node(30, '2026-03-02'), node(70)], CONTRACT, 19.9, 3, 59.7],
  ['goods without payments', undefined, 3, 10, 2, 0],
])('refund: %s', (_, payList, orderType, purchasePrice, count, amount) =>
  expect(refundOf({purchasePrice, payList}, count, orderType).amount).toBe(amount),
);

test('states have colours, and a code that no table has does no harm', () => {
  expect(REFUND_INNER_STATUS_BADGE_MAP[1]).toBe('gray');
  expect(REFUND_INNER_STATUS_COLOR_MAP[1]).toEqual(['#606266', '#EBECF0']);
  expect(REFUND_INNER_STATUS_COLOR_MAP[26]).toBeUndefined();
  expect(REFUND_OUTER_STATUS_COLOR_MAP[REFUND_OUTER_STATUS_FINISHED]).not.toEqual(
    EXCHANGE_OUTER_STATUS_COLOR_MAP[EXCHANGE_OUTER_STATUS_FINISHED],
  );
});

test('stored files keep their names, and only what has arrived is sent', () => {
  const [stored, nameless] = uploadItemsOf([
    {fileName: '划痕.jpg', filePath: 'https://files.test/7f3a.jpg'},
    {fileName: null as never, filePath: 'https://files.test/8c1d.jpg'},
  ]);
  expect(nameless.fileName).toBe('8c1d.jpg');
  const onItsWay = {...stored, _id: 'new', status: 'ready' as const, uri: 'file:///album/1.jpg'};
  expect(attachmentsOf([stored, onItsWay])).toEqual([
    {fileName: '划痕.jpg', filePath: 'https://files.test/7f3a.jpg'},
  ]);
});
