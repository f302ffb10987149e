import type {TextId} from '@/services/text';

/** Goods at a price, in a group purchase, at a price on request, for points. */
export type ProductKind = 'spot' | 'group' | 'consulting' | 'points';

export type KindSettings = {
  title: TextId;
  /** Heads the transactions. */
  recordsTitle: TextId;
  /** Its activities bear on the price: the gateway is asked for them. */
  hasActivities: boolean;
  /** The row of promotions and coupons, the set meals, and the tax of goods from abroad. */
  hasPromotions: boolean;
  /** The price history, and how long the goods take to leave. */
  hasPriceHistory: boolean;
  /** A least order of one piece is told, too. */
  tellsMinOrderOfOne: boolean;
  /** The vendor's card stands in every mall, not only where vendors have shops of their own. */
  alwaysHasShopCard: boolean;
  canCollect: boolean;
  /** The buyer may want more than there is in stock. */
  ignoresStock: boolean;
};

/** All that tells the four product pages apart, but for their price areas and main buttons. */
export const PRODUCT_KINDS: Record<ProductKind, KindSettings> = {
  spot: {
    title: 'stocksSourcing.shangpinxiangqing',
    recordsTitle: 'stocksSourcing.jiaoyijilu',
    hasActivities: true,
    hasPromotions: true,
    hasPriceHistory: true,
    tellsMinOrderOfOne: false,
    alwaysHasShopCard: false,
    canCollect: true,
    ignoresStock: false,
  },
  group: {
    title: 'stocksSourcing.shangpinxiangqing',
    recordsTitle: 'stocksSourcing.jiaoyijilu',
    hasActivities: true,
    hasPromotions: false,
    hasPriceHistory: true,
    tellsMinOrderOfOne: false,
    alwaysHasShopCard: false,
    canCollect: true,
    ignoresStock: false,
  },
  consulting: {
    title: 'stocksSourcing.shangpinxiangqing',
    recordsTitle: 'stocksSourcing.jiaoyijilu',
    hasActivities: false,
    hasPromotions: false,
    hasPriceHistory: false,
    tellsMinOrderOfOne: true,
    alwaysHasShopCard: true,
    canCollect: true,
    ignoresStock: true,
  },
  points: {
    title: 'pointsSourcing.integral-detail',
    recordsTitle: 'pointsSourcing.record',
    hasActivities: false,
    hasPromotions: false,
    hasPriceHistory: false,
    tellsMinOrderOfOne: true,
    alwaysHasShopCard: false,
    canCollect: false,
    ignoresStock: false,
  },
};
