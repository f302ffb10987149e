import type {ActivityPageGoods} from '@/api/types/marketing';
import type {CommodityTag} from '@/components/Commodity';
import {formatMessage, type TextId} from '@/services/text';
import type {PromotionGoods} from './promotionGoods';
import {RankBadge} from './RankBadge';
import {StockLine} from './StockLine';
import {type GoodsKind, labelsOf} from './sections';

type Kind = {
  /** Stands first among the tags of the goods. */
  tag?: TextId;
  /** The buy button, where it says something else than usual. */
  button?: TextId;
  /** How much of the goods is left, or how much of it is gone. */
  stock?: 'left' | 'sold';
  isPurple?: boolean;
  /** A price of 0 is meant: the goods cost nothing. */
  canBeFree?: boolean;
  /** The goods' own labels are left out. */
  hidesLabels?: boolean;
};

const KINDS: Record<GoodsKind, Kind> = {
  hot: {button: 'discount.sel.hot', stock: 'left'},
  specialOffer: {tag: 'discount.type.specialOffer', isPurple: true},
  plummet: {tag: 'discount.type.plummet'},
  discount: {tag: 'discount.type.discount'},
  fullQuantitySub: {tag: 'discount.type.fullQuantitySub'},
  fullQuantityDiscount: {tag: 'discount.type.fullQuantityDiscount'},
  fullMoneySub: {tag: 'discount.type.fullMoneySub'},
  fullMoneyDiscount: {tag: 'discount.type.fullMoneyDiscount'},
  giveProduct: {tag: 'discount.type.giveProduct'},
  giveCoupon: {tag: 'discount.type.giveCoupon'},
  morePiece: {tag: 'discount.type.morePiece'},
  combination: {tag: 'discount.type.combination'},
  groupPurchase: {button: 'discount.sel.groupPurchase'},
  bargain: {tag: 'discount.type.bargain', button: 'discount.sel.bargain', stock: 'sold', canBeFree: true},
  secKill: {},
  fullSwap: {tag: 'discount.type.fullSwap', hidesLabels: true},
  buySwap: {tag: 'discount.type.buySwap', hidesLabels: true},
  preSale: {tag: 'discount.type.preSale', isPurple: true},
  setMeal: {tag: 'discount.type.setMeal'},
  attempt: {tag: 'discount.type.attempt', canBeFree: true},
  suggestProduct: {},
};

/** The best special offers carry their rank. */
const RANKS = 3;

/** Turns what the gateway tells of a section's goods into what their cards show. */
export function promotionGoods(kind: GoodsKind, rows: ActivityPageGoods[]): PromotionGoods[] {
  const {tag, button, stock, isPurple, canBeFree, hidesLabels} = KINDS[kind];
  const type = isPurple ? 'purple' : 'danger';
  return rows.map((row, index) => {
    const {id, productId, skuId, price, activityPrice, unit, giveType, secKillStartTime, secKillEndTime} =
      row;
    const names = [tag && formatMessage({id: tag}), ...(hidesLabels ? [] : labelsOf(row))];
    const sold = {hasSold: row.hasSold, restrictTotalNum: row.restrictTotalNum, unit};
    return {
      ...sold,
      id,
      productId,
      skuId,
      name: row.productName,
      image: row.productImgUrl,
      price,
      discount: activityPrice,
      isFree: canBeFree && Number(activityPrice ?? Number.NaN) === 0,
      sale: row.hasSold,
      activityList: row.activityList ?? [],
      tags: names.flatMap((name): CommodityTag[] => (name ? [{name, type}] : [])),
      btnType: type,
      btnText: button && formatMessage({id: button}),
      topLabel: kind === 'specialOffer' && index < RANKS ? <RankBadge rank={index + 1} /> : undefined,
      extra: stock && <StockLine {...sold} tells={stock} />,
      giveType,
      companions: row.goodsSubsidiaryGroupList,
      coupons: row.giveCouponList,
      secKillStartTime,
      secKillEndTime,
    };
  });
}
