/*
 * Follows chips from a tap or a link to the query they end in. Most cases finish in
 * `filterParamsOf`, so they also check that fields nobody chose stay out of the result.
 */
import type {GoodsSource} from '@/services/goodsSource';
import {FILTER_TYPE, type FilterItem, filterParamsOf, toggleFilter, withOrderedPrices} from './filters';
import {presetOf} from './presets';

const chip = (type: FilterItem['type'], key: number | string): FilterItem => ({
  type,
  key,
  title: String(key),
});
const sold = chip(FILTER_TYPE.sort, 'soldSort');
const cheap = chip(FILTER_TYPE.sort, 'priceSortLowToHigh');
const brand = chip(FILTER_TYPE.brand, 71);

// The new order lands at the index of the old one, so the brand stays second. With `isMultiple`
// brand 72 joins 71 instead of replacing it.
test('a chip of one choice takes the place of its kind; tapped again it goes', () => {
  expect(toggleFilter([sold, brand], cheap, false)).toEqual([cheap, brand]);
  expect(toggleFilter([cheap, brand], cheap, false)).toEqual([brand]);
  expect(toggleFilter([brand], chip(FILTER_TYPE.brand, 72), true)).toHaveLength(2);
});

// Keys swap while types stay, so 1500 and 100 trade places. A highest price of 0 doesn't count as
// below the lowest, yet it is still sent; empty text and what is no number are dropped.
test.each([
  ['1500', '100', {min: 100, max: 1500}],
  ['100', '1500', {min: 100, max: 1500}],
  ['100', '0', {min: 100, max: 0}],
  ['99.5', '', {min: 99.5}],
  ['1.2.3', '-', {}],
])('a lowest price "%s" and a highest "%s" are asked for as %j', (min, max, asked) => {
  const prices = [chip(FILTER_TYPE.minPrice, min), chip(FILTER_TYPE.maxPrice, max)];
  expect(filterParamsOf(withOrderedPrices(prices))).toEqual(asked);
});

test.each<[string, FilterItem[], boolean, object]>([
  [
    'one of each',
    [brand, cheap, chip(FILTER_TYPE.category, '301')],
    false,
    {brandId: 71, orderType: 4, categoryId: 301},
  ],
  ['two brands', [brand, chip(FILTER_TYPE.brand, 72)], false, {brandIdList: [71, 72]}],
  ['one brand where lists are wanted', [brand], true, {brandIdList: [71]}],
  ['a price kind', [chip(FILTER_TYPE.commodityType, 2)], false, {priceTypeList: [2]}],
])('the query of %s', (_, chips, onlyLists, asked) => {
  expect(filterParamsOf(chips, onlyLists)).toEqual(asked);
});

// `presetOf` reads nothing but `hasOwnCategories` from the source, so a bare object will do.
test.each([
  ['of the platform', false, {categoryId: 311, brandId: 71}],
  ['of the seller', true, {customerCategoryId: 311, brandId: 71}],
])('a link to a category and a brand, as texts, leads to a category %s', (_, hasOwnCategories, asked) => {
  const preset = presetOf({categoryId: '311', brandId: '71'}, {hasOwnCategories} as GoodsSource);
  expect(filterParamsOf(preset)).toEqual(asked);
});

// Lists of categories keep the platform's type even where the seller has own ones, and `onlyLists`
// keeps the single brand 71 in a list.
test('a coupon’s limits hold with every seller', () => {
  const limits = {categoryIdList: [31, 32], brandIdList: [71]};
  const preset = presetOf(limits, {hasOwnCategories: true} as GoodsSource);
  expect(filterParamsOf(preset, true)).toEqual(limits);
});
