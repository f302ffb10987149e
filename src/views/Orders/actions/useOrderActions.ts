import {PublicApi} from '@/api';
import type {BuyerOrder} from '@/api/types/order';
import {repeatBatch} from '@/services/order/batches';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';

type Order = Pick<BuyerOrder, 'orderId' | 'products'>;

type Outcome = {
  /** The order is no longer what it was: it has moved on, or is gone. */
  onChanged: () => unknown;
  /** Shows the order as it is now, after a refusal. */
  recheck: () => unknown;
  /** Its goods lie in the purchase list once more, as the buyer has had time to read. */
  onBought?: () => unknown;
};

/** What can be done with an order at once, from its card as from its page. */
export function useOrderActions(order: Order, {onChanged, recheck, onBought}: Outcome) {
  const {userStore} = useStores();
  const {orderId} = order;

  const [buyAgain, isBuying] = useSave(
    () =>
      PublicApi.postSearchMobileShopPurchaseSavePurchaseBatch(
        {purchaseBatchList: repeatBatch(order)},
        {headers: {shopId: userStore.shopAndSite?.shopId}},
      ),
    {success: formatMessage({id: 'order.cart.add'}), next: onBought, after: 2},
  );
  const [remove, isRemoving] = useSave(() => PublicApi.postOrderMobileBuyerPageDelete({orderId}), {
    success: formatMessage({id: 'order.detail.delmsg'}),
    tell: onChanged,
    recheck,
  });
  const [refund, isRefunding] = useSave(() => PublicApi.postOrderMobileBuyerRefund({orderId}), {
    success: formatMessage({id: 'stockSellStorage.tuikuan'}),
    tell: onChanged,
    recheck,
  });
  const [submit, isSubmitting] = useSave(() => PublicApi.postOrderMobileBuyerValidateSubmit({orderId}), {
    success: formatMessage({id: 'order.sub.success'}),
    tell: onChanged,
    recheck,
  });

  return {buyAgain, isBuying, remove, isRemoving, refund, isRefunding, submit, isSubmitting};
}
