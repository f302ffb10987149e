import type {PlainRecord} from '../endpoint';
import type {Digits} from './common';

/**
 * The blocks of a design template, as the operator has filled them in. Any block may be missing.
 * A true `status` shows a block, but hides a tab of `BottomBlock`. Kinds are numbers: as text they mean nothing.
 */
export type TemplateBlock<Details> = {status?: boolean; details?: Details};

/** Where a tap leads. What `type` and `id` mean depends on the block and on the kind of mall. */
export type TemplateLink = {type?: number; id?: Digits; url?: string};

export type TemplateBanner = TemplateLink & {img?: string};

export type TemplateShortcut = TemplateLink & {name: string; icon?: string};

/** One of the main tabs. */
export type TemplateTab = {
  type: number;
  name: string;
  icon?: string;
  selectIcon?: string;
  defaultIcon?: string;
  /** True hides the tab. */
  status?: boolean;
};

export type BottomBlock = {details?: TemplateTab[]};

/** A mark of the page header: 1 member centre, 2 purchase list, 3 messages or customer service, 4 the search box. */
export type HeaderItem = {
  type: number;
  name: string;
  /** Address of the operator's own icon; for the search box its placeholder. */
  content?: string;
  status?: boolean;
};

/** The page header; its `style` is 0 for the default theme, 1 for the science theme. */
export type TopBlock = {style?: number; status?: boolean; details?: HeaderItem[]};

// The home of an enterprise mall

/** Leads to a list of 1 goods, 3 points goods, 4 shops with goods, 6 categories, or with 2 to an activity. */
export type ShowCaseEntry = {
  type?: number;
  id?: Digits | Digits[] | {shopId: number; goodsId: number[]}[];
  name?: string;
  /** Picture on the home page. */
  banner?: string;
  /** Picture at the head of the list. */
  inner?: string;
};

export type RecommendedShop = {id: number; productIds: number[]};

/** A tab of the recommendations: 1 goods, 2 shops, 3 brands, 4 news. */
export type RecommendationTab = {
  type?: number;
  title?: string;
  explain?: string;
  /** Goods: the goods area that they come from; 3: those of `selectIds`. */
  manageWay?: number;
  num?: Digits;
  selectIds?: number[];
  /** Shops with their chosen goods, or groups of brands. */
  details?: RecommendationShop[] | BrandGroup[];
  /** News. */
  id?: number[];
};

export type RecommendationShop = {shopId: number; productIds: number[]};

export type BrandGroup = {id: number; name: string; imageUrl?: string; brandIds?: number[]};

export type EnterpriseBlocks = {
  top?: TopBlock;
  advert?: TemplateBlock<TemplateBanner[]>;
  navList?: TemplateBlock<TemplateShortcut[]>;
  showCase?: TemplateBlock<ShowCaseEntry[]>;
  recommendShops?: TemplateBlock<RecommendedShop[]>;
  qualityRecommend?: TemplateBlock<RecommendationTab[]>;
  bottom?: BottomBlock;
};

// The homes of client, channel and self-operated malls

/** The head of a marketing card, and the ids of the activity goods on it. Empty texts stand for the kind's own. */
export type MarketingDetails = {
  id?: number[];
  title?: string;
  explain?: string;
  icon?: string;
  /** On the home of a shop: short notes on some of the goods. */
  tags?: {id: number; tags?: string[]}[];
};

/** The kinds of marketing cards. */
export type MarketingName =
  | 'specialOffer'
  | 'plummet'
  | 'fullQuantitySub'
  | 'discount'
  | 'fullQuantityDiscount'
  | 'fullMoneySub'
  | 'fullMoneyDiscount'
  | 'giveProduct'
  | 'giveCoupon'
  | 'morePiece'
  | 'combination'
  | 'secKill'
  | 'groupPurchase'
  | 'fullSwap'
  | 'buySwap'
  | 'preSale'
  | 'attempt'
  | 'setMeal'
  | 'bargain';

export type MarketingBlock = {marketingName: MarketingName; status?: boolean; details?: MarketingDetails};

/** A tab of the suggested goods. */
export type SuggestedTab = {
  title: string;
  explain?: string;
  /** The goods area; 3: the goods of `customize`. */
  type?: number;
  /** How many goods; 0 or missing: 50. */
  num?: Digits;
  customize?: {id: number; tags?: string[]}[];
};

/** The coupons that a buyer is given on opening the home. */
export type CouponBlock = TemplateBlock<{title?: string; id?: {id: number; belongType: number}[]}>;

/** The client home draws all its blocks in the order of this list. */
export type ClientBlock =
  | {marketingName: 'advert'; details?: TemplateBanner[]}
  | {marketingName: 'category'; status?: boolean; details?: TemplateShortcut[]}
  | {marketingName: 'suggestProduct'; details?: SuggestedTab[]}
  | MarketingBlock;

export type ClientBlocks = {marketing?: ClientBlock[]; coupon?: CouponBlock; bottom?: BottomBlock};

export type BrandBlock = TemplateBlock<{title?: string; explain?: string; ids?: number[]}>;

export type ChannelBlocks = {
  advert?: TemplateBlock<TemplateBanner[]>;
  navList?: TemplateBlock<TemplateShortcut[]>;
  marketing?: MarketingBlock[];
  suggestProduct?: TemplateBlock<SuggestedTab[]>;
  coupon?: CouponBlock;
  bottom?: BottomBlock;
};

export type SelfMallBlocks = ChannelBlocks & {brand?: BrandBlock};

// The activity page

/** The sections of an activity page by name, drawn by `sort`. A false `visible` hides a section of goods. */
export type ActivitySection<Props = PlainRecord> = {sort?: number; props?: Props};

export type ActivityGoodsSection = ActivitySection<{
  visible?: boolean;
  title?: string;
  /** The chosen goods; they go to the gateway as they are. */
  childrenData?: unknown[];
}>;

export type ActivityBlocks = {
  themeStyle?: ActivitySection<{color?: string}>;
  top?: ActivitySection<{imageUrl?: string}>;
  /** Each combination names its goods. */
  combination?: ActivitySection<{
    visible?: boolean;
    title?: string;
    childrenData?: {childrenData?: number[]}[];
  }>;
  suggestProduct?: ActivitySection<{
    visible?: boolean;
    childrenData?: {title?: string; childrenData?: {id: number; label?: string[]}[]}[];
  }>;
};

// The page of a category

/** A section is hidden by a false `status`; sections are drawn by `sort`. */
export type CategorySection<Child> = {
  sort?: number;
  status?: boolean;
  title?: string;
  children?: Child[];
};

export type CategoryBlocks = {
  secondary?: CategorySection<{id: number; name: string; icon?: string}>;
  flashSale?: CategorySection<number>;
  saleRanking?: CategorySection<{id: number; sale?: number}>;
  brand?: CategorySection<number>;
  /** Of `type` 3 the goods are the children; of the others `num` goods come from that area. */
  suggestProduct?: CategorySection<{id: number; label?: string[]}> & {type?: number; num?: Digits};
};
