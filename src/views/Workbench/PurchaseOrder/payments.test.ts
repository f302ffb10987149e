import type {Instalment} from '@/api/types/order';
import {dueOf, paidShare, planMark, vouchersOf} from './payments';

const plan = (...states: number[]) =>
  states.map((externalState, index) => ({id: index + 1, externalState, payWay: 1}) as Instalment);

test.each([
  [[3, 1, 1], 2],
  [[4, 1], 1],
  [[2, 3], undefined],
])('of payments in the states %j the due one is %p', (states, id) =>
  expect(dueOf(plan(...states))?.id).toBe(id),
);

test.each([
  [{amount: 1000, alreadyPay: 250.1}, 749.9, 25.01],
  [{amount: 1000}, 1000, 0],
  [{amount: undefined as never, alreadyPay: 5}, undefined, 0],
])('of %j is still to pay %p', (order, rest, percent) => {
  const share = paidShare(order);
  expect(share.rest).toBe(rest);
  expect(share.percent).toBeCloseTo(percent);
});

test('cash on delivery is offered only where it pays the whole order', () => {
  const [cash, other] = plan(1, 1).map(payment => ({...payment, payWay: 4}));
  expect([planMark([cash]), planMark([cash, other]), planMark(plan(1))]).toEqual([4, 100, 100]);
});

test.each([
  ['["/a.png","/b.png"]', ['/a.png', '/b.png']],
  ['/a.png', []],
  ['null', []],
  [undefined, []],
])('%p are the vouchers %j', (payOrderUrls, vouchers) =>
  expect(vouchersOf({payOrderUrls})).toEqual(vouchers),
);
