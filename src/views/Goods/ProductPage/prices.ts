import {multiplyMoney, roundMoney} from '@/services/money';
import {
  ACTIVITY_COMBINATION_NUMBER,
  ACTIVITY_GROUPPURCHASE_NUMBER,
  ACTIVITY_SECKILL_NUMBER,
} from '@/services/order/activityKinds';
import {fnGetPriceAndAction} from '@/services/order/lines';
import {type MarketingCampaign, tagOf} from './campaign';
import type {SkuRecord} from './skus';

export type ProductPrices = {
  /** What one piece costs in the chosen quantity, and the step of the ladder that says so. */
  ladderPrice: number;
  ladderStep: number;
  /** The same for a member who gets it cheaper; else missing. */
  vipPrice?: number;
  /** The price for the smallest quantity. */
  originalPrice: number;
  /** The price in the second unit; 0 without one. */
  aboutPrice: number;
  /** The price under an activity; 0 without one. */
  activePrive: number;
  /** What it comes to after all discounts, where that is not the price itself; else 0. */
  finalPrive: number;
  /** What the combination offers; else empty. */
  slogan: string;
  /** The price of a flash sale, also before it begins; 0 without one. */
  seckillPrice: number;
};

type ActivityPart = Pick<ProductPrices, 'activePrive' | 'finalPrive' | 'slogan' | 'seckillPrice'>;

function activityPrices(campaign: MarketingCampaign | undefined, isSeckillOn: boolean): ActivityPart {
  if (!campaign) return {activePrive: 0, finalPrive: 0, slogan: '', seckillPrice: 0};
  const {promotionPrice, preferentialPrice} = campaign;
  const combination = tagOf(campaign, ACTIVITY_COMBINATION_NUMBER);
  const slogan = combination
    ? `${combination.preferentialTag} + ${combination.preferentialTagDesc ?? ''}`
    : '';
  if (tagOf(campaign, ACTIVITY_SECKILL_NUMBER)) {
    const activePrive = isSeckillOn ? preferentialPrice : 0;
    return {activePrive, finalPrive: 0, slogan, seckillPrice: preferentialPrice};
  }
  if (tagOf(campaign, ACTIVITY_GROUPPURCHASE_NUMBER)) {
    return {activePrive: preferentialPrice, finalPrive: 0, slogan, seckillPrice: 0};
  }
  return {activePrive: promotionPrice, finalPrive: preferentialPrice, slogan, seckillPrice: 0};
}

/** Every price of the shown SKU. `factor`: what the vendor charges this member, as 0.9. */
export function pricesOf(
  {unitPrice, quantity, aboutPrice}: SkuRecord,
  {
    factor,
    campaign,
    isSeckillOn = false,
  }: {factor?: number; campaign?: MarketingCampaign; isSeckillOn?: boolean} = {},
): ProductPrices {
  const {newPrice, newAction} = fnGetPriceAndAction(unitPrice, quantity);
  return {
    ladderPrice: newPrice,
    ladderStep: newAction,
    vipPrice: factor ? roundMoney(multiplyMoney(newPrice, factor)) : undefined,
    originalPrice: fnGetPriceAndAction(unitPrice, 0).newPrice,
    aboutPrice,
    ...activityPrices(campaign, isSeckillOn),
  };
}
