import type {Digits} from '@/api/types/common';
import type {GoodsSource} from '@/services/goodsSource';
import {FILTER_TYPE, type FilterItem, type FilterType} from './filters';

/** What a page may be opened for. An id is enough: a missing name is looked up by the filter drawer. */
export type Wanted = {
  categoryId?: Digits;
  categoryName?: string;
  brandId?: Digits;
  brandName?: string;
  /** Several at once, as the limits of a coupon. */
  categoryIdList?: Digits[] | null;
  brandIdList?: Digits[] | null;
  /** 1 spot, 2 consulting, 3 points. */
  priceType?: Digits;
};

/** The filters that a list starts with. Links give ids as texts, but chips are compared as numbers. */
export function presetOf(wanted: Wanted, source: GoodsSource | undefined): FilterItem[] {
  const chips = (type: FilterType, ids: (Digits | null | undefined)[], title = '') =>
    ids.flatMap(id => (Number(id) ? {type, key: Number(id), title} : []));
  const category = source?.hasOwnCategories ? FILTER_TYPE.customerCategory : FILTER_TYPE.category;
  return [
    ...chips(category, [wanted.categoryId], wanted.categoryName),
    // Coupons are limited to categories of the platform, whoever sells.
    ...chips(FILTER_TYPE.category, wanted.categoryIdList ?? []),
    ...chips(FILTER_TYPE.brand, [wanted.brandId], wanted.brandName),
    ...chips(FILTER_TYPE.brand, wanted.brandIdList ?? []),
    ...chips(FILTER_TYPE.commodityType, [wanted.priceType]),
  ];
}
