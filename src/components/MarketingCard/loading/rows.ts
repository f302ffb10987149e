import type {ActivityGoods} from '@/api/types/marketing';
import type {MarketingName} from '@/api/types/template';
import {priceFormat} from '@/services/money';
import type {MarketingGoodsItem, SetMealOffer} from '../types';

type Look = {
  /** The reduced price with the list price struck behind it, the reduced price alone, or none. */
  prices: 'both' | 'reduced' | 'none';
  /** The field that holds the reduced price on the home of a shop; elsewhere, and by default, `activityPrice`. */
  shopPrice?: 'preferentialPrice';
  /** The goods' label stands as a note below the picture. */
  hasNote?: boolean;
  gift?: 'goods' | 'coupons';
};

const PLAIN: Look = {prices: 'both'};
const WITH_NOTE: Look = {prices: 'both', hasNote: true};
const BY_AMOUNT: Look = {prices: 'both', hasNote: true, shopPrice: 'preferentialPrice'};
const REDUCED: Look = {prices: 'reduced', hasNote: true};
const NOTE_ONLY: Look = {prices: 'none', hasNote: true};

/** What each kind of promotion tells of its goods. */
const LOOKS: Record<Exclude<MarketingName, 'setMeal'>, Look> = {
  specialOffer: PLAIN,
  plummet: WITH_NOTE,
  fullQuantitySub: BY_AMOUNT,
  discount: WITH_NOTE,
  fullQuantityDiscount: BY_AMOUNT,
  fullMoneySub: BY_AMOUNT,
  fullMoneyDiscount: BY_AMOUNT,
  giveProduct: {prices: 'both', gift: 'goods'},
  giveCoupon: {prices: 'both', gift: 'coupons'},
  morePiece: WITH_NOTE,
  combination: REDUCED,
  secKill: PLAIN,
  groupPurchase: WITH_NOTE,
  fullSwap: NOTE_ONLY,
  buySwap: NOTE_ONLY,
  preSale: WITH_NOTE,
  attempt: WITH_NOTE,
  bargain: REDUCED,
};

/** An activity without a price of its own leaves the list price as it is, unstruck. A price of 0 is one: it's free. */
function pricesOf(row: ActivityGoods, {prices, shopPrice}: Look, isShop: boolean) {
  if (prices === 'none') return {};
  const reduced = row[(isShop && shopPrice) || 'activityPrice'] ?? undefined;
  if (reduced === undefined) return {discountPrice: priceFormat(row.price)};
  return {
    discountPrice: priceFormat(reduced),
    ...(prices === 'both' && {originalPrice: priceFormat(row.price)}),
  };
}

/** The goods of an activity card as the card draws them. */
export function cardGoods(
  kind: Exclude<MarketingName, 'setMeal'>,
  row: ActivityGoods,
  isShop = false,
): MarketingGoodsItem {
  const look = LOOKS[kind];
  const drawn = {img: row.productImgUrl, title: row.productName, ...pricesOf(row, look, isShop)};
  if (look.gift) return {...row, childType: look.gift, detail: {...row, ...drawn}};
  return {...row, ...drawn, info: look.hasNote ? [row.label ?? []].flat().join(' ') : undefined};
}

/** A set meal is one offer: the first row tells it. */
export const setMealOffer = (row: ActivityGoods): SetMealOffer => ({
  productId: row.productId,
  img: row.productImgUrl,
  title: row.productName,
  discountPrice: row.price,
  buy: row.hasSold ?? undefined,
  goodsSubsidiaryGroupList: row.goodsSubsidiaryGroupList ?? [],
});
