/** What a filter chip chooses. */
export const FILTER_TYPE = {
  category: 'category',
  /** A merchant's own category. */
  customerCategory: 'customerCategory',
  brand: 'brand',
  minPrice: 'minPrice',
  maxPrice: 'maxPrice',
  /** The price kind of the goods. */
  commodityType: 'commodityType',
  /** A chip whose key names the sort order. */
  sort: 'sold',
  /** Shops of the lowest credit first. */
  shopCreditSort: 'shopCreditSort',
} as const;
export type FilterType = (typeof FILTER_TYPE)[keyof typeof FILTER_TYPE];

/** The sections that the filter drawer can show. */
export const FILTER_CONFIG_TYPE = {
  category: 'category',
  brand: 'brand',
  price: 'price',
  priceType: 'priceType',
} as const;
export type FilterSection = (typeof FILTER_CONFIG_TYPE)[keyof typeof FILTER_CONFIG_TYPE];

export type FilterItem = {type: FilterType; key: number | string; title: string};

export type FilterParams = {
  categoryId?: number;
  categoryIdList?: number[];
  customerCategoryId?: number;
  priceTypeList?: number[];
  min?: number;
  max?: number;
  brandId?: number;
  brandIdList?: number[];
  /** 1 sales, 2 credit, 3 price falling, 4 price rising; of shops 1 the lowest credit first. */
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

/** Swaps a lowest price that is above the highest. */
export function withOrderedPrices(chips: FilterItem[]): FilterItem[] {
  const [min, max] = [FILTER_TYPE.minPrice, FILTER_TYPE.maxPrice].map(type =>
    chips.find(chip => chip.type === type),
  );
  if (!min || !max || !Number(max.key) || Number(max.key) >= Number(min.key)) return chips;
  return chips.map(chip => {
    if (chip === min) return {...max, type: min.type};
    return chip === max ? {...min, type: max.type} : chip;
  });
}

const ORDER_TYPES: Record<string, number | undefined> = {
  soldSort: 1,
  creditSort: 2,
  priceSortHighToLow: 3,
  priceSortLowToHigh: 4,
};

/**
 * What the chips amount to in the query of a list. Several categories or brands go as a list; one goes by itself, unless
 * the list wants `onlyLists`. What is no number is left out.
 */
export function filterParamsOf(chips: FilterItem[], onlyLists = false): FilterParams {
  const keysOf = (type: FilterType) => chips.filter(chip => chip.type === type).map(({key}) => key);
  const idsOf = (type: FilterType) => keysOf(type).map(Number).filter(Boolean);
  const priceOf = (type: FilterType) =>
    keysOf(type)
      .filter(key => key !== '' && !Number.isNaN(Number(key)))
      .map(Number)[0];
  const oneOrAll = (ids: number[]) => (ids.length > 1 || onlyLists ? {all: ids} : {one: ids[0]});

  const categories = oneOrAll(idsOf(FILTER_TYPE.category));
  const brands = oneOrAll(idsOf(FILTER_TYPE.brand));
  const priceTypes = idsOf(FILTER_TYPE.commodityType);
  const hasLowCreditFirst = keysOf(FILTER_TYPE.shopCreditSort).length > 0;
  const params: FilterParams = {
    categoryId: categories.one,
    categoryIdList: categories.all,
    customerCategoryId: idsOf(FILTER_TYPE.customerCategory)[0],
    brandId: brands.one,
    brandIdList: brands.all,
    priceTypeList: priceTypes,
    min: priceOf(FILTER_TYPE.minPrice),
    max: priceOf(FILTER_TYPE.maxPrice),
    orderType: hasLowCreditFirst ? 1 : ORDER_TYPES[keysOf(FILTER_TYPE.sort)[0]],
  };
  // What isn't chosen must not take the place of what a list always asks for.
  const isChosen = ([, value]: [string, unknown]) =>
    Array.isArray(value) ? value.length > 0 : value !== undefined;
  return Object.fromEntries(Object.entries(params).filter(isChosen));
}
