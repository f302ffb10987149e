import {PublicApi} from '@/api';
import type {BuyerOrder} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {repeatBatch} from '@/services/order/batches';
import {CODE_SUCCESS} from '@/services/request';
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

  const [buyAgain, isBuying] = useSave(async () => {
    const reply = await PublicApi.postSearchMobileShopPurchaseSavePurchaseBatch(
      {purchaseBatchList: repeatBatch(order)},
      {headers: {shopId: userStore.shopAndSite?.shopId}},
    );
    if (reply.code !== CODE_SUCCESS) return reply;
    Toast.show(formatMessage({id: 'order.cart.add'}));
    // Until it is read. Who goes on by himself meanwhile is not fetched away from there.
    await new Promise(resolve => setTimeout(resolve, 2000));
    return onBought;
  });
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
