import type {ActivityGoods} from '@/api/types/marketing';
import type {Amount} from '@/components/Price';

/** Goods as the cards draw them. */
export type Drawn = {
  img?: string;
  title?: string;
  /** The current price: a formatted text, or a number as it comes. */
  discountPrice?: Amount;
  /** What it cost before. */
  originalPrice?: Amount;
};

/** One goods of a marketing card; the kind of the card decides which fields it has. */
export type MarketingGoodsItem = Partial<ActivityGoods> &
  Drawn & {
    id: number;
    productId: number;
    /** A short note below the picture. */
    info?: string;
    /** Short notes beside the picture, on the home of a shop. */
    tags?: string[];
    /** How the two prices stand. */
    direction?: 'column' | 'row';
    /** What is given along with the goods, and the goods themselves. */
    childType?: 'goods' | 'coupons';
    detail?: GiftDetail;
  };

export type GiftDetail = Drawn & Pick<ActivityGoods, 'goodsSubsidiaryGroupList' | 'giveCouponList'>;

/** The one offer of a set-meal card: a main goods with groups of companions. */
export type SetMealOffer = Drawn & {
  productId?: number;
  /** Pieces sold, when the gateway tells. */
  buy?: number;
  goodsSubsidiaryGroupList?: ActivityGoods['goodsSubsidiaryGroupList'];
};

/** What a card shows: its goods, or the offer of a set meal. */
export type MarketingDetails = MarketingGoodsItem[] | SetMealOffer;
