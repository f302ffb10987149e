import {useEffect, useState} from 'react';
import {PublicApi} from '@/api';
import type {BuyerOrder, PayWay} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {CHECKOUT_PAGES, usePayment} from '@/components/Payment';
import {encryptedByAES} from '@/services/cipher';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useResetRoute} from '@/services/useResetRoute';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {dueAmount, duePayment, isForPoints, TO_PAY} from '../orderState';
import {pointsWays} from './pointsWays';

/** Paid at the gateway, without another app: a page tells what came of it. */
const AT_GATEWAY = [7, 8, 9, 18];
/** Whoever comes back from the mini program has finished there. */
const MINI_PROGRAM = 11;

/** How an order can be paid that waits for it. */
function askWays(order: BuyerOrder): Promise<ApiReply<PayWay[]>> | undefined {
  if (!TO_PAY.includes(order.outerStatus)) return undefined;
  if (isForPoints(order)) return pointsWays(order);
  return PublicApi.getOrderMobileBuyerValidatePayType({orderId: order.orderId});
}

type Roads = {
  /** Back to the list from which the order was opened. */
  leave: () => void;
  /** Shows the order as it is now. */
  reload: () => unknown;
};

/** Pays the part of an order that is due: the ways that it can take, and where each of them ends. */
export function useOrderPayment(order: BuyerOrder, {leave, reload}: Roads) {
  const {confirmOrderStore} = useStores();
  const {resetRoute} = useResetRoute();
  const pay = usePayment();
  const [isChoosing, setIsChoosing] = useState(false);
  const [pointsWay, setPointsWay] = useState<PayWay>();
  const {orderId, storeId, vendorMemberId, vendorRoleId} = order;
  const due = duePayment(order);
  const inPoints = isForPoints(order);

  const ways = useLoaded(() => askWays(order), [order], {keepsOld: true});

  const [choose, isAsking] = useSubmit(async () => {
    setIsChoosing(true);
    if (!ways.data) await ways.reload();
  });
  // Otherwise the chooser would open by itself once they have come.
  useEffect(() => {
    if (ways.phase === 'failed' && !ways.data) setIsChoosing(false);
  }, [ways.phase, ways.data]);

  const [payBy, isPaying] = useSubmit(async (way: PayWay) => {
    const message = {
      ...way,
      vendorMemberId,
      vendorRoleId,
      storeId,
      payAmount: Number(dueAmount(order)),
      orderIds: [orderId],
      batchNo: due?.batchNo,
    };
    // The pages that take the payment from here read it there.
    confirmOrderStore.setOrderMessage(message);
    const outcome = await pay(message, way);
    if (outcome.kind === 'page') resetRoute(CHECKOUT_PAGES, [outcome.page]);
    else if (outcome.kind === 'paid' && AT_GATEWAY.includes(way.payChannel)) {
      const params = {orderId, storeId, tradeNo: outcome.tradeNo, isPaid: true};
      resetRoute(CHECKOUT_PAGES, [{name: 'SubmitSuccess', params}]);
    } else if (outcome.kind === 'paid' || (outcome.kind === 'unclear' && way.payChannel === MINI_PROGRAM))
      leave();
    // It may have been paid all the same, on this phone or another.
    else if (outcome.kind !== 'loggedOut') reload();
  });

  function take(way: Partial<PayWay>) {
    if (way.payChannel === undefined) {
      Toast.show(formatMessage({id: 'confirmOrder.pay-type-select'}));
      return;
    }
    setIsChoosing(false);
    if (inPoints) setPointsWay(way as PayWay);
    else payBy(way as PayWay);
  }

  const [payPoints, isPayingPoints] = useSubmit(async (password: string, clear: () => void) => {
    if (!pointsWay) return;
    if (!due) {
      Toast.show(formatMessage({id: 'payOrder.nothing-due'}));
      setPointsWay(undefined);
      reload();
      return;
    }
    if (Number(pointsWay.payAll ?? 0) < Number(due.payAmount)) {
      Toast.show(formatMessage({id: 'order.integral.insufficient'}));
      clear();
      return;
    }
    try {
      const {code, message} = await PublicApi.postOrderCreateBuyerPay({
        orderIds: [orderId],
        batchNo: due.batchNo,
        payChannel: due.payChannel,
        payType: due.payType,
        fundMode: pointsWay.fundMode as 1 | 2,
        payPassword: encryptedByAES(password),
      });
      Toast.show(
        message || formatMessage({id: code === CODE_SUCCESS ? 'order.pay.success' : 'common.saveRefused'}),
      );
    } finally {
      setPointsWay(undefined);
      reload();
    }
  });

  return {
    ways: ways.data,
    /** Opens the chooser. */
    choose,
    isBusy: isAsking || isPaying,
    isChoosing: isChoosing && (Boolean(ways.data) || ways.phase === 'ready'),
    stopChoosing: () => setIsChoosing(false),
    take,
    isAskingPassword: Boolean(pointsWay),
    stopAsking: () => setPointsWay(undefined),
    payPoints,
    isPayingPoints,
  };
}

export type OrderPayment = ReturnType<typeof useOrderPayment>;
