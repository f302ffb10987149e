import {useEffect, useState} from 'react';
import {PublicApi} from '@/api';
import type {PayWay} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {allLines, amountsOf, freightItems} from '@/services/order/amounts';
import {DELIVERY_TYPE_NO_DELIVERY} from '@/services/order/constants';
import type {ChosenCoupon} from '@/services/order/coupons';
import {deliveryKindOf} from '@/services/order/delivery';
import type {PreparedOrder} from '@/services/order/orderBody';
import {fnGetCheckPar} from '@/services/order/shops';
import {formatMessage} from '@/services/text';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useReceiver} from '@/services/useReceiver';
import {useStores} from '@/stores';
import {useDeliveries} from './useDeliveries';
import {useCoupons, usePoints} from './useDiscounts';
import {useGatewayQuestion} from './useGatewayQuestion';
import {useOrderLines} from './useOrderLines';

/** Why an order can't be sent yet, and what may help: asking the gateway again for what it did not tell. */
export type Obstacle = {why?: string; askAgain?: () => void};

const isWaiting = ({phase}: LoadedAnswer<unknown>) => phase === 'loading' || phase === 'refreshing';

/** Says why the gateway refused what the page needs; the request layer is silent where a call is no reading one. */
function useTold({phase, why}: LoadedAnswer<unknown>) {
  useEffect(() => {
    if (phase === 'failed') Toast.show(why);
  }, [phase, why]);
}

/**
 * The order that the confirmation page prepares. At checkout this hook alone reads and writes what the stores hold of it.
 * `order` is what is on screen and what will be sent; `obstacle` says why it can't be sent yet.
 */
export function useOrderInPreparation() {
  const {confirmOrderStore, userStore} = useStores();
  const mall = userStore.shopAndSite;
  useEffect(() => confirmOrderStore.clearOrderInfo, [confirmOrderStore]);

  const {opened, lines, prices, wish} = useOrderLines(mall);
  const all = allLines(lines);
  const receiver = useReceiver({agreedId: all.find(line => line.agreedAddressId)?.agreedAddressId});
  const {address} = receiver;
  const delivery = useDeliveries(opened, address, mall?.shopId);
  const {canDeliver} = delivery;
  const {dates, places} = delivery.answers;

  const payment = useLoaded(
    () => {
      const vendors = fnGetCheckPar(opened);
      const shopId = mall?.shopId;
      return vendors.length ? PublicApi.postOrderMobileCreatePaymentFind({shopId, vendors}) : undefined;
    },
    [opened, mall],
    {refreshOnReturn: true},
  );
  // A pay way of an earlier order counts only where it is offered again.
  const [chosenWay, setChosenWay] = useState(confirmOrderStore.paymentInfo as Partial<PayWay> | null);
  const payWay =
    payment.data?.payTypes?.find(
      ({payType, payChannel}) => payType === chosenWay?.payType && payChannel === chosenWay.payChannel,
    ) ?? null;

  const freightQuestion = useGatewayQuestion(
    {receiverAddressId: address?.id, productFreightDetailList: freightItems(all)},
    !isWaiting(receiver.answer) && prices.phase !== 'loading',
  );
  const freight = useLoaded(
    () =>
      freightQuestion?.productFreightDetailList.length
        ? PublicApi.postOrderBuyerProductFreeFreight(freightQuestion)
        : undefined,
    [freightQuestion],
    {keepsOld: true},
  );

  const coupons = useCoupons(opened, lines, prices.phase === 'ready');
  const sum = {
    lines,
    freight: (freight.phase !== 'failed' && freight.data) || 0,
    coupons: coupons.chosen,
    payNodes: payment.data?.payNodes ?? [],
  };
  const points = usePoints({
    lines,
    coupons: coupons.chosen,
    total: amountsOf({...sum, deductions: []}).totalBeforePoints,
    isKnown: ![prices, payment, freight, coupons.offered].some(isWaiting),
  });

  // The gateway tells it for these before an order can go out.
  const needed = [prices, payment, freight, ...(points.chosen.length ? [points.offered] : [])];
  const isSettling = [...needed, receiver.answer, places, coupons.offered].some(isWaiting);
  const [hasOpened, setHasOpened] = useState(false);
  const isOpening = !hasOpened && [prices, payment, receiver.answer, dates, places].some(isWaiting);
  if (!isOpening && !hasOpened) setHasOpened(true);
  useTold(prices);
  useTold(payment);

  const needsAddress = all.some(line => deliveryKindOf(line) !== DELIVERY_TYPE_NO_DELIVERY);
  function findObstacle(): Obstacle | null {
    // First, as the gateway may refuse to reckon the freight to nowhere.
    if (needsAddress && !address?.id) return {why: formatMessage({id: 'confirmOrder.rectiving-address'})};
    const failed = needed.filter(({phase}) => phase === 'failed');
    if (failed.length) {
      const askAgain = () => failed.forEach(answer => void answer.reload());
      return {why: failed.find(({why}) => why)?.why, askAgain};
    }
    if (!canDeliver) {
      const askAgain = delivery.lacksPlace ? places.reload : undefined;
      return {why: formatMessage({id: 'confirmOrder.out-of-area'}), askAgain};
    }
    const lacksPayWay = payment.data?.required && !payWay;
    return lacksPayWay ? {why: formatMessage({id: 'confirmOrder.pay-type-select'})} : null;
  }

  const order: PreparedOrder = {
    lines,
    mall,
    amounts: amountsOf({...sum, deductions: points.chosen}),
    address,
    invoice: confirmOrderStore.invoiceInfo,
    payWay,
    coupons: coupons.chosen,
    deductions: points.chosen,
    deliveries: delivery.deliveries,
  };

  return {
    order,
    obstacle: findObstacle(),
    canDeliver,
    needsAddress,
    isOpening,
    isSettling,
    payment: payment.data,
    payWay,
    /** For this address and these goods: an older answer says nothing of them. */
    isFreightKnown: Boolean(freightQuestion) && freight.phase === 'ready',
    offered: {coupons: coupons.offered, points: points.offered},
    /** As the buyer has chosen them: unlike those of `order` they stay the same when their amounts are renewed. */
    ownPoints: points.own,
    delivery,
    wish,

    choosePayWay(way: Partial<PayWay>) {
      setChosenWay(way);
      confirmOrderStore.setPaymentInfo(way);
    },
    chooseCoupons(next: ChosenCoupon[]) {
      coupons.choose(next);
      points.choose([]);
    },
    choosePoints: points.choose,
    /** Asks anew for what the gateway may have changed since: it has refused the order. */
    renew() {
      prices.reload();
      payment.reload();
      freight.reload();
      coupons.renew();
      points.offered.reload();
    },
  };
}
