import {useMemo, useState} from 'react';
import {PublicApi} from '@/api';
import type {OrderCoupon} from '@/api/types/marketing';
import type {PointsDeductionRow} from '@/api/types/order';
import {allLines, couponQuery, pointsQuery} from '@/services/order/amounts';
import {type ChosenCoupon, preselectedCoupons, renewCoupons, renewPoints} from '@/services/order/coupons';
import type {OrderLinesByShop} from '@/services/order/lines';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {useGatewayQuestion} from './useGatewayQuestion';

const NO_COUPONS: OrderCoupon[] = [];

/**
 * The coupons of an order: those that the gateway has chosen, until the buyer chooses himself. `opened` are the same
 * lines as they came to checkout, which never change.
 */
export function useCoupons(opened: OrderLinesByShop, lines: OrderLinesByShop, hasPrices: boolean) {
  const {userStore} = useStores();
  // Asked for at the first prices, and once more at the newest ones when the gateway has refused the order.
  const [question, setQuestion] = useState<ReturnType<typeof couponQuery>>();
  const [isDue, setIsDue] = useState(true);
  if (isDue && hasPrices) {
    setIsDue(false);
    setQuestion(couponQuery(lines, userStore.shopAndSite?.shopId));
  }
  const offered = useLoaded(
    () => (question ? PublicApi.postMarketingMobileCouponListByOrder(question) : undefined),
    [question],
    {keepsOld: true},
  );
  const [own, choose] = useState<ChosenCoupon[]>();
  const list = offered.data ?? NO_COUPONS;
  const preselected = useMemo(() => preselectedCoupons(list, allLines(opened)), [list, opened]);
  const stillOffered = useMemo(() => own && renewCoupons(own, list), [own, list]);
  return {offered, chosen: stillOffered ?? preselected, choose, renew: () => setIsDue(true)};
}

type Spending = {lines: OrderLinesByShop; coupons: ChosenCoupon[]; total: string; isKnown: boolean};

/** The points that take something off an order, always at what they are worth for it now. */
export function usePoints({lines, coupons, total, isKnown}: Spending) {
  const items = pointsQuery(lines, coupons, total);
  // Who buys in a group pays no part with points.
  const isOffered = items.length > 0 && !allLines(lines).some(({isGroupPurchasing}) => isGroupPurchasing);
  const itemList = useGatewayQuestion(items, isKnown && isOffered);
  const offered = useLoaded(
    () => (itemList ? PublicApi.postOrderMobileCreateLrcList({itemList}) : undefined),
    [itemList],
    {keepsOld: true},
  );
  const [own, choose] = useState<PointsDeductionRow[]>([]);
  const chosen = useMemo(() => renewPoints(own, offered.data ?? []), [own, offered.data]);
  return {offered, own, chosen, choose};
}
