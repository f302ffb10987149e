/** What a filter chip chooses. */
export const FILTER_TYPE = {
  category: 'category',
  /** A merchant's own category. */
  customerCategory: 'customerCategory',
  address: 'address',
  province: 'province',
  city: 'city',
  shopArea: 'shopArea',
  brand: 'brand',
  minPrice: 'minPrice',
  maxPrice: 'maxPrice',
  /** The price kind of the goods. */
  commodityType: 'commodityType',
  /** A chip whose key names the sort order. */
  sort: 'sold',
  soldSort: 'soldSort',
  creditSort: 'creditSort',
  priceSort: 'priceSort',
  priceSortHighToLow: 'priceSortHighToLow',
  priceSortLowToHigh: 'priceSortLowToHigh',
  shopCreditSort: 'shopCreditSort',
  shopCreditSortHighToLow: 'shopCreditSortHighToLow',
  shopCreditSortLowToHigh: 'shopCreditSortLowToHigh',
} as const;
export type FilterType = (typeof FILTER_TYPE)[keyof typeof FILTER_TYPE];

/** The sections that the filter drawer can show. */
export const FILTER_CONFIG_TYPE = {
  category: 'category',
  brand: 'brand',
  address: 'address',
  price: 'price',
  priceType: 'priceType',
} as const;

export type FilterItem = {type: FilterType; key: number | string; title: string};

export type FilterParams = {
  categoryId?: number;
  categoryIdList?: number[];
  customerCategoryId?: number;
  priceTypeList?: (number | string)[];
  min?: number;
  max?: number;
  brandId?: number | string;
  brandIdList?: number[];
  provinceCode?: number | string;
  cityCode?: number | string;
  areaCode?: number | string;
  /** 1 sales, 2 credit, 3 price falling, 4 price rising. */
  orderType?: number;
};

/** Puts a chip into a list or takes it out. Without `isMultiple` it takes the place of its kind. */
export function toggleFilter(list: FilterItem[], chip: FilterItem, isMultiple: boolean): FilterItem[] {
  const isSame = (other: FilterItem) => other.type === chip.type && other.key === chip.key;
  if (list.some(isSame)) return list.filter(other => !isSame(other));
  if (isMultiple || !list.some(other => other.type === chip.type)) return [...list, chip];
  if (!chip.key) return list.filter(other => other.type !== chip.type);
  return list.map(other => (other.type === chip.type ? chip : other));
}

/** Swaps a lowest price that is above the highest, and writes both as money. */
export function withOrderedPrices(
  chips: FilterItem[],
  format: (price: number | string) => string,
): FilterItem[] {
  const priceOf = (type: FilterType) => Number(chips.find(chip => chip.type === type)?.key ?? 0) || 0;
  const [min, max] = [priceOf(FILTER_TYPE.minPrice), priceOf(FILTER_TYPE.maxPrice)];
  const isSwapped = max !== 0 && max < min;
  return chips.map(chip => {
    if (chip.type !== FILTER_TYPE.minPrice && chip.type !== FILTER_TYPE.maxPrice) return chip;
    if (!isSwapped) return {...chip, title: format(chip.title)};
    const key = chip.type === FILTER_TYPE.minPrice ? max : min;
    return {...chip, key, title: format(key)};
  });
}

const ORDER_TYPES: Record<string, number | undefined> = {
  soldSort: 1,
  creditSort: 2,
  priceSortHighToLow: 3,
  priceSortLowToHigh: 4,
};

/** What the chips amount to in the query of a list; of two chips for one field the later wins. */
export function filterParamsOf(chips: FilterItem[], isMultiple: boolean): FilterParams {
  const params: FilterParams = {};
  for (const {type, key} of chips) {
    const number = Number(key);
    switch (type) {
      case FILTER_TYPE.category:
        if (isMultiple) params.categoryIdList = [...(params.categoryIdList ?? []), number];
        else if (number) params.categoryId = number;
        break;
      case FILTER_TYPE.customerCategory:
        if (number) params.customerCategoryId = number;
        break;
      case FILTER_TYPE.commodityType:
        params.priceTypeList = [key];
        break;
      case FILTER_TYPE.minPrice:
        if (key !== '') params.min = number;
        break;
      case FILTER_TYPE.maxPrice:
        if (key !== '') params.max = number;
        break;
      case FILTER_TYPE.brand:
        if (isMultiple) params.brandIdList = [...(params.brandIdList ?? []), number];
        else params.brandId = key;
        break;
      case FILTER_TYPE.province:
        params.provinceCode = key;
        break;
      case FILTER_TYPE.city:
        params.cityCode = key;
        break;
      case FILTER_TYPE.shopArea:
        params.areaCode = key;
        break;
      default: {
        const order =
          type === FILTER_TYPE.shopCreditSort ? 1 : ORDER_TYPES[type === FILTER_TYPE.sort ? key : type];
        if (order) params.orderType = order;
      }
    }
  }
  return params;
}
