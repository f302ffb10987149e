/** Stands before an attribute's id in the key under which a SKU names its value: attribute 12 has the key s_12. */
export const SKU_KEY_PREFIX = 's_';

export type SpecKey = `${typeof SKU_KEY_PREFIX}${string}`;

/** Ids are compared exactly. 0 and an empty text stand for no value. */
export type ValueId = number | string;

export type SpecItem = {id: ValueId; name: string; img?: string};

/** One thing to choose, as a size or a colour. */
export type SpecGroupRecord = {specId: ValueId; skuKey: SpecKey; title: string; items: SpecItem[]};

/** What can be bought: one value of each group. A page's own fields, as prices, come back untouched. */
export type SkuRecord = {
  /** 0 while no SKU is chosen. */
  skuId: number;
  /** Missing for goods without stock, such as those with a price on request. */
  stockNum?: number;
  quantity: number;
  img?: string;
  /** The quantity can't be changed. */
  disabled?: boolean;
  [value: SpecKey]: ValueId | undefined;
};

/** What the popup shows of the product; prices are the page's affair. */
export type SkuProduct = {
  mainPic?: string;
  /** The first of these three that is set is the price. */
  activePrive?: number;
  vipPrice?: number;
  ladderPrice?: number;
  originalPrice?: number;
  unitName?: string;
  /** The price in the second unit. */
  aboutPrice?: number;
  subUnitName?: string;
  /** How many buyers make a group. */
  teamNum?: number;
  slogan?: string;
  /** The price after all promotions. */
  finalPrive?: number;
  minOrder?: number;
};

/** The colour of what is chosen and of the button: green, or orange where goods cost points. */
export type Tone = 'primary' | 'warning';
