/** Kinds of malls. */
export const SHOP_TYPE_ENTERPRISE = 1;
export const SHOP_TYPE_POINTS = 2;
export const SHOP_TYPE_CHANNEL = 3;
export const SHOP_TYPE_CHANNEL_OWNED = 4;
export const SHOP_TYPE_CHANNEL_POINTS = 5;

export const isChannel = (shopType?: number) =>
  shopType === SHOP_TYPE_CHANNEL || shopType === SHOP_TYPE_CHANNEL_OWNED;

/** A channel, or the points mall of one. */
export const isWithinChannel = (shopType?: number) =>
  isChannel(shopType) || shopType === SHOP_TYPE_CHANNEL_POINTS;

/** Whom a mall is made for. */
export const SHOP_PROPERTY_BUSINESS = 1;
export const SHOP_PROPERTY_CUSTOMER = 2;
export const SHOP_PROPERTY_BUSINESS_SELF_SUPPORT = 3;
export const SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT = 4;

/** The kind of page that a shared block is drawn on. */
export const LAYOUT_TYPE = {
  mall: 'mall',
  spot: 'spot',
  client: 'client',
  own: 'own',
  shop: 'shop',
  channel: 'channel',
  ichannel: 'ichannel',
  scoreMall: 'scoreMall',
  shopScoreMall: 'shopScoreMall',
  shopList: 'shopList',
} as const;
export type LayoutType = keyof typeof LAYOUT_TYPE;

/** Whose goods a page shows: a shop's in a mall, a self-operated mall's, a channel's, or a channel-owned mall's. */
export type SellerLayout = Extract<LayoutType, 'shop' | 'own' | 'channel' | 'ichannel'>;

/** What the pages of a channel are told about its kind. */
export const channelLayout = (shopType: number = SHOP_TYPE_CHANNEL) =>
  shopType === SHOP_TYPE_CHANNEL ? LAYOUT_TYPE.channel : LAYOUT_TYPE.ichannel;

/** The mall that the app stands in. */
export type ShopAndSiteRecord = {
  id: number;
  /** The shop id that the mall's gateway calls are made for. */
  shopId: number;
  shopName: string;
  shopLogo?: string;
  shopType: number;
  property: number;
  /** 1 for a self-operated mall. */
  self: number;
  memberOperate?: number;
  siteId: number;
  siteName?: string;
};

/** Whether a stored record still names a mall and its kind. */
export const isMall = (record: Partial<ShopAndSiteRecord> | null) =>
  Number(record?.shopId) > 0 && Number(record?.shopType) > 0;

/** Whether a mall is run by its merchants. A channel has none, also where the gateway calls it self-operated. */
export const isSelfOperated = ({shopType, self}: Pick<Partial<ShopAndSiteRecord>, 'shopType' | 'self'>) =>
  Number(shopType) === SHOP_TYPE_ENTERPRISE && Number(self) > 0;

/** What a writer of the current mall may leave out. */
export type ShopAndSiteInput = Pick<ShopAndSiteRecord, 'shopId' | 'shopName' | 'shopType'> &
  Partial<ShopAndSiteRecord>;

/** The record of the current mall, what its writer left out filled in. */
export const completeMall = (mall: ShopAndSiteInput): ShopAndSiteRecord => ({
  ...mall,
  id: mall.id ?? mall.shopId,
  siteId: mall.siteId ?? 1,
  shopType: Number(mall.shopType),
  property: Number(mall.property) || 1,
  self: Number(mall.self) || 0,
});
