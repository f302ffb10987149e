import {orderAfter} from './goodsOrder';

test.each([
  ['sales', [1, undefined, 1]],
  ['price', [3, 4, 3]],
] as const)('taps on %s lead through %j', (tapped, orders) => {
  let order: number | undefined;
  expect(orders.map(() => (order = orderAfter(tapped, order)))).toEqual(orders);
});
