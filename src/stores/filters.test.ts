import {FILTER_TYPE, type FilterItem, filterParamsOf, toggleFilter, withOrderedPrices} from './filters';

const chip = (type: FilterItem['type'], key: number | string): FilterItem => ({
  type,
  key,
  title: String(key),
});
const sold = chip(FILTER_TYPE.sort, 'soldSort');
const cheap = chip(FILTER_TYPE.sort, 'priceSortLowToHigh');
const brand = chip(FILTER_TYPE.brand, 71);

test('a chip of one choice takes the place of its kind; tapped again it goes', () => {
  expect(toggleFilter([sold, brand], cheap, false)).toEqual([cheap, brand]);
  expect(toggleFilter([cheap, brand], cheap, false)).toEqual([brand]);
  expect(toggleFilter([brand], chip(FILTER_TYPE.brand, 72), true)).toHaveLength(2);
});

test.each([
  [500, 100, [100, 500]],
  [100, 500, [100, 500]],
  [100, 0, [100, 0]],
])('lowest %d and highest %d', (min, max, keys) => {
  const prices = [chip(FILTER_TYPE.minPrice, min), chip(FILTER_TYPE.maxPrice, max)];
  expect(withOrderedPrices(prices, String).map(price => price.key)).toEqual(keys);
});

test('chips become the query of a list', () => {
  const chips = [brand, cheap, chip(FILTER_TYPE.category, '301'), chip(FILTER_TYPE.minPrice, '10')];
  expect(filterParamsOf(chips, false)).toEqual({brandId: 71, orderType: 4, categoryId: 301, min: 10});
  expect(filterParamsOf(chips, true)).toMatchObject({brandIdList: [71], categoryIdList: [301]});
});
