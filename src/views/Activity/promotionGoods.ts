import type {ActivityPageGoods, CompanionGroup, GivenCouponGroup, GoodsActivity} from '@/api/types/marketing';
import type {CommodityProps} from '@/components/Commodity';

/** Goods of a section, ready to be drawn and bought. */
export type PromotionGoods = Omit<CommodityProps, 'mode'> &
  Pick<
    ActivityPageGoods,
    'hasSold' | 'restrictTotalNum' | 'unit' | 'giveType' | 'secKillStartTime' | 'secKillEndTime'
  > & {
    id: number;
    productId: number;
    skuId?: number;
    activityList: GoodsActivity[];
    /** What a set meal adds, or what is given along. */
    companions?: CompanionGroup[];
    coupons?: GivenCouponGroup[];
  };

/** The activity of one kind that goods are sold under. */
export const activityOf = ({activityList}: Pick<PromotionGoods, 'activityList'>, type?: number) =>
  activityList.find(({activityType}) => activityType === type);

/** The threshold of a gift is an amount of money, else a number of pieces. */
export const isByAmount = ({giveType}: Pick<PromotionGoods, 'giveType'>) => Number(giveType) === 1;
