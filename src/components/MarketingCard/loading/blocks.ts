import {PublicApi} from '@/api';
import type {ReceivedCoupon} from '@/api/types/marketing';
import type {ClientBlock, CouponBlock, MarketingBlock} from '@/api/types/template';
import {getRemainingDays} from '@/services/dates';
import {CODE_SUCCESS} from '@/services/request';
import {MARKETING_TYPE_LIST} from '../kinds';
import type {MarketingDetails} from '../types';
import {HOMES, type MarketingHome} from './homes';
import {cardGoods, setMealOffer} from './rows';

/** What a block shows: nothing for a set meal that is no longer offered. */
export type LoadedDetails = MarketingDetails | null;

export const kindOf = (block: ClientBlock) =>
  MARKETING_TYPE_LIST.find(({key}) => key === block.marketingName);

export const isPromotion = (block: ClientBlock): block is MarketingBlock => kindOf(block) !== undefined;

/** Nothing of what the block promised can be had any more. */
export const isGone = (details: LoadedDetails | undefined) =>
  details === null || (Array.isArray(details) && details.length === 0);

const idsOf = ({details}: MarketingBlock): number[] => [details?.id ?? []].flat();

/** The same promotion with the same goods, also in a template that was loaded anew. */
export const identityOf = (block: MarketingBlock) => `${block.marketingName} ${idsOf(block)}`;

/** The live goods of one block. Throws when the gateway can't be reached. */
export async function loadDetails(home: MarketingHome, block: MarketingBlock): Promise<LoadedDetails> {
  const {marketingName: kind, details} = block;
  const {ask, listed} = HOMES[home];
  const ids = idsOf(block);
  const isListed = listed === 'all' || listed.includes(kind);
  const reply = ids.length ? await ask({ids: isListed ? ids : ids.join(',')}) : undefined;
  const rows = (reply?.code === CODE_SUCCESS && reply.data) || [];
  if (kind === 'setMeal') return rows[0] ? setMealOffer(rows[0]) : null;
  const isShop = home === 'shop';
  return rows.map(row => ({
    ...cardGoods(kind, row, isShop),
    ...(isShop && {tags: details?.tags?.find(({id}) => id === row.id)?.tags}),
  }));
}

/** A coupon that has just been received, with the whole days that it is still valid. */
export type FreshCoupon = ReceivedCoupon & {expiredDay: number};

/** Takes the coupons that the page hands out; gives those that the buyer did not have yet. */
export async function receiveCoupons(
  home: MarketingHome,
  block: CouponBlock | undefined,
  shopId: number | undefined,
): Promise<FreshCoupon[]> {
  const offered = block?.details?.id ?? [];
  if (!offered.length) return [];
  const {couponEnd} = HOMES[home];
  const couponList = offered.map(({id, belongType}) => ({belongType, couponId: id}));
  const {code, data} = await PublicApi.postMarketingMobileCouponAutoReceive({shopId, couponList});
  if (code !== CODE_SUCCESS) return [];
  return (data ?? []).map(coupon => ({...coupon, expiredDay: getRemainingDays(coupon[couponEnd])}));
}
