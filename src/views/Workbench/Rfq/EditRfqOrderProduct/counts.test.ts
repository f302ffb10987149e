import {countOf} from './counts';

const line = {productId: 1, commodityId: 1, productName: '咖啡机', unit: '台', memberId: 1, memberRoleId: 1};

test.each([
  ['12', {minOrder: 2, stockCount: 20}, 12],
  ['999', {minOrder: 2, stockCount: 20}, 20],
  ['0', {minOrder: 2, stockCount: 20}, 2],
  ['', {minOrder: 2, stockCount: 20}, 5],
  ['0', {}, 1],
  ['999', {}, 999],
])('"%s" typed where %j is set counts as %d', (typed, bounds, count) =>
  expect(countOf(typed, {...line, ...bounds, purchaseCount: 5})).toBe(count),
);
