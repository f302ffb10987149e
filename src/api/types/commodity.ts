import type {PlainRecord} from '../endpoint';
import type {CityFilter, DeliveryArea} from './area';
import type {Digits, Paging} from './common';

/** Goods as lists and cards show them. */
export type Commodity = {
  id: number;
  name: string;
  slogan?: string;
  /** Lowest price. */
  min: number;
  price?: number;
  /** Price after discounts. */
  preferentialPrice?: number;
  /** 1 spot, 2 consulting, 3 points, 4 gift. */
  priceType: number;
  unitName: string;
  sold: number;
  stockCount?: number;
  mainPic: string;
  storeId: number;
  storeName?: string;
  /** The vendor. */
  memberId: number;
  memberRoleId: number;
  memberName?: string;
  tagList?: string[];
  label?: string[];
};

/** What goods lists can be narrowed and sorted by. */
export type CommoditySearch = Paging &
  CityFilter & {
    name?: string;
    /** Price kinds: 1 spot, 2 consulting, 3 points. */
    priceTypeList?: number[];
    categoryId?: Digits;
    categoryIdList?: Digits[];
    /** A category of the shop's own. */
    customerCategoryId?: Digits;
    brandId?: Digits;
    brandIdList?: Digits[];
    min?: Digits | null;
    max?: Digits;
    /** 1 sales, 2 credit, 3 price from high to low, 4 price from low to high. */
    orderType?: Digits;
    areaCode?: string;
    carriageType?: Digits;
    /** Goods ids, as a list or joined with ",". */
    idInList?: Digits[] | string;
  };

export type Category = {id: number; name: string; imageUrl?: string; children?: Category[]};

export type Brand = {id: number; name: string; logoUrl?: string};

/** How goods are delivered. */
export type CommodityLogistics = {
  /** 1 logistics, 2 self pickup, 3 no delivery, 4 logistics or self pickup. */
  deliveryType: number;
  /** 2: the buyer pays the freight. */
  carriageType: number;
  useTemplate?: boolean;
  templateId?: number;
  weight?: number;
  /** Address id where goods for self pickup are fetched. */
  sendAddress?: number;
};

export type SkuAttribute = {
  id: number;
  customerAttribute: {id: number; name: string; groupName: string};
  customerAttributeValue: {id: number; value: string};
};

/** Unit price by quantity, keyed by the range: "1-9", "10-99", "100-". */
export type PriceLadder = Record<string, number>;

export type CommoditySku = {
  id: number;
  /** The same SKU on the store's side, for goods of a channel. */
  commodityUnitPriceAndPicId?: number;
  stockCount: number;
  attributeAndValueList: SkuAttribute[];
  unitPrice: PriceLadder;
  /** Percentage for the price in the second unit. */
  priceRate?: number;
  commodityPic: string[];
};

/** Whom a channel's goods come from, and where they may be sent. */
export type CommoditySource = {
  upperCommodityId?: number;
  upperMemberId?: number;
  upperMemberName?: string;
  upperMemberRoleId?: number;
  upperMemberRoleName?: string;
  commodityAreaList?: DeliveryArea[];
  isAllArea?: boolean;
};

/** The whole record of one goods, as its own page shows it. */
export type CommodityDetail = Commodity &
  CommoditySource & {
    max: number;
    subUnitName?: string;
    minOrder: number;
    isMemberPrice: boolean;
    isCrossBorder: boolean;
    taxRate?: number;
    brand?: Brand;
    customerCategory?: Category;
    logistics: CommodityLogistics;
    unitPricePicList: CommoditySku[];
    /** False: taken off the shelf. */
    isPublish?: boolean;
    sellingPoint?: string[];
    /** Days until the goods leave. */
    sendCycle?: number;
    /** How many a channel has sold. */
    channelSold?: number;
    /** The vendor's own films and pictures; `imageType` orders them. */
    commodityRemark?: {video?: string[]; imageList?: {url: string; imageType: number}[]};
  } & PlainRecord;

/** One SKU, with what an order line needs to know of its goods. */
export type SkuRecord = CommoditySource & {
  id: number;
  commodityId: number;
  name: string;
  mainPic: string;
  attribute?: string;
  brandName?: string;
  customerCategoryName?: string;
  priceType: number;
  unitName: string;
  taxRate?: number;
  stockCount: number;
  logistics: CommodityLogistics;
  isMemberPrice: boolean;
  isCrossBorder: boolean;
  memberId: number;
  memberName: string;
  memberRoleId: number;
  storeId: number;
  storeName?: string;
  storeLogo?: string;
  applyTime?: string;
  status?: number;
};

/** Goods of the buyer's own catalogue. */
export type CatalogueGoods = {
  id: number;
  name: string;
  code: string;
  /** Specification. */
  type: string;
  customerCategory?: {name: string};
  brand?: {name: string};
  unitName: string;
  costPrice: number;
  storageCount?: number;
};

export type OftenBoughtGoods = {
  /** False: taken off the shelf. */
  isPublish: boolean;
  buyCount: number;
  commoditySku: {
    id: number;
    commodityId: number;
    name: string;
    priceType: number;
    unitPrice: PriceLadder;
    commodityPic: string[];
    minOrder: number;
  };
};

export type PriceHistory = {
  minPrice: number;
  commodityPriceRecordList: {dateTimeStamp: number; price: number}[];
};

/** Goods that the user has looked at. */
export type BrowseRecord = {
  id: number;
  commodityId: number;
  commodityName: string;
  mainPic: string;
  sold: number;
  unitName: string;
  min: number;
  isPublish: boolean;
  createTime: number;
};

export type CollectedCommodity = {
  commodity: Commodity;
  type: number;
  channelMemberId?: number;
  isPublish: boolean;
};
