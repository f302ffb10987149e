import type {Brand, Commodity} from './commodity';
import type {NewsRecord} from './content';
import type {
  ActivityBlocks,
  ActivityGoodsSection,
  BrandGroup,
  CategoryBlocks,
  ClientBlocks,
  EnterpriseBlocks,
  SelfMallBlocks,
  TemplateBlock,
} from './template';

/** A mall that the app can enter. */
export type Mall = {
  id: number;
  name: string;
  logoUrl?: string;
  /** 1 enterprise, 2 points, 3 channel, 4 channel-owned, 5 channel points. */
  type: number;
  /** 3 and 4: self-operated. Stands for 1 when missing. */
  property?: number;
  self?: number;
  /** 1: a member runs the mall's news. */
  memberOperate?: number;
  isDefault?: number;
  /** 4: the mall is made for the app. */
  environment?: number;
  selfBusinessShopListRespVOS?: SelfMall[];
};

export type Site = {id?: number; name?: string; shopVOS: Mall[]};

/** One of the merchants that a self-operated mall consists of. */
export type SelfMall = {
  id: number;
  memberId: number;
  memberRoleId?: number;
  memberName: string;
  name?: string;
  logoUrl?: string;
  property?: number;
  /** The shop id that calls are made for while this merchant is chosen. */
  shopRuleDetailId: number;
};

/** A group of goods on a shop's home page. A `manageWay` of 3 means the goods listed. */
export type GoodsGroup = {
  title: string;
  manageWay?: number;
  idList?: number[];
  categoryId?: number;
  num?: number;
};

/** The blocks that only the home page of a shop has. */
type ShopBlocks = {header?: TemplateBlock<{backdrop?: string}>; commodity?: TemplateBlock<GoodsGroup[]>};

/** How the operator has laid out a home page. Each kind of mall has some of the blocks. */
export type AdornContent = EnterpriseBlocks & ClientBlocks & Omit<SelfMallBlocks, 'marketing'> & ShopBlocks;

export type DesignTemplate = {templateId: number; adornContent: AdornContent};

/** The member behind a self-operated or a channel mall, with the layout of its home page. */
export type MallOwner = DesignTemplate & ShopProfile;

/** Layout of the page that a first-level category has of its own. */
export type CategoryTemplate = {categoryAdornContent: {category: TemplateCategory[]}};

export type TemplateCategory = {id: number; name: string; children: CategoryBlocks};

/** A category of a home page; with a true `status` it has a page of its own. */
export type HomeCategory = {id: number; name: string; status: boolean};

/** A `type` of 1 marks a page of the platform, any other a merchant's. */
export type ActivityPage = {
  name: string;
  shopId: number;
  type: number;
  adornContent: ActivityBlocks & Record<string, ActivityGoodsSection | undefined>;
};

/** A shop inside a mall, or a channel. */
export type ShopRecord = {
  id: number;
  name: string;
  memberName: string;
  logo: string;
  /** The shop's owner. */
  memberId: number;
  roleId: number;
  creditPoint: number;
  registerYears: number;
  avgTradeCommentStar?: number;
  /** Whether the user has collected the shop. */
  collectStatus?: boolean;
  /** 0: closed. */
  status?: number;
  phone?: string;
  address?: string;
  describe?: string;
  workshopPics?: string[];
  honorPics?: string[];
  /** Picture at the head of the application for membership. */
  promotionPic?: string;
};

/** As much as is known of a shop, a channel or a self-operated mall, at least the member behind it. */
export type ShopProfile = Partial<ShopRecord> & Pick<ShopRecord, 'memberId' | 'roleId'>;

/** A shop's home page. */
export type ShopHome = ShopRecord & {adornContent: AdornContent};

type ShopGoods = {id: number; name: string; mainPic: string; min: number; price?: number; priceType?: number};

export type ShopWithProducts = ShopRecord & {
  /** Where it delivers from: "浙江省/宁波市", several joined with ",". */
  areas?: string;
  productList: ShopGoods[];
};

/** A shop with the goods that a template has chosen for it. */
export type ShopWithChosenGoods = ShopRecord & {goodsVOList: ShopGoods[]};

/** A row below the recommendation tabs; its `dataType` is the kind of the tab that it belongs to. */
export type RecommendationRow =
  | (Commodity & {dataType: 1})
  | (ShopWithChosenGoods & {
      dataType: 2;
      productList: ShopWithChosenGoods['goodsVOList'];
      productIds: number[];
    })
  | (BrandGroup & {dataType: 3; brandList: Brand[]})
  | (NewsRecord & {dataType: 4});

export type ChosenGoodsQuery = {
  shopId?: number;
  memberShopInGoodsList: {memberShopId: number; goodsId: number[]}[];
  provinceCode?: string;
  cityCode?: string;
};

/** A channel that the user's member belongs to. */
export type UpperChannel = {memberId: number; memberName: string; logo: string; roleId: number};
