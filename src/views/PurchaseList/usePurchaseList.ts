import {autorun} from 'mobx';
import {useEffect, useLayoutEffect, useMemo} from 'react';
import {onEvent} from '@/services/events';
import {pickOrderLines} from '@/services/order/shops';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {useStores} from '@/stores';
import {type Preselection, PurchaseListModel} from './PurchaseListModel';
import type {PurchaseListParams} from './routes';
import {ShopCoupons} from './ShopCoupons';

const preselectionOf = (params: PurchaseListParams['Purchase']): Preselection | undefined =>
  params?.routerShopId && params.routerSkuId
    ? {storeId: Number(params.routerShopId), skuIds: String(params.routerSkuId).split('_').map(Number)}
    : undefined;

/**
 * The purchase list of whoever is logged in, in the current mall. It loads whenever the page comes into view, and only
 * then its ticked lines stand ready for checkout: behind another page they could replace an order that begins there.
 */
export function usePurchaseList(params: PurchaseListParams['Purchase']) {
  const {userStore, purchaseOrderStore, confirmOrderStore} = useStores();
  const userId = userStore.userInfo?.userId;
  const shopId = userStore.shopAndSite?.shopId;
  const channelId = userStore.currentMemberSuperChannel?.memberId;
  const isOnScreen = useIsOnScreen();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another buyer, mall or channel has another list.
  const {list, coupons} = useMemo(
    () => ({
      list: new PurchaseListModel(userStore, preselectionOf(params)),
      coupons: new ShopCoupons(shopId),
    }),
    [userStore, params, userId, shopId, channelId],
  );

  useEffect(() => onEvent('purchaseOrderChange', () => list.edit(false)), [list]);

  const isAsked = isOnScreen && userId !== undefined;
  useLayoutEffect(() => {
    if (!isAsked) return;
    confirmOrderStore.setInvoiceInfo(null);
    confirmOrderStore.setPaymentInfo(null);
    list.load();
    return autorun(() => purchaseOrderStore.setShopMessageStore(pickOrderLines(list.shops)));
  }, [isAsked, list, confirmOrderStore, purchaseOrderStore]);

  return {list, coupons, isLoggedIn: userId !== undefined};
}
