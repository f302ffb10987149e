import type {Digits} from '@/api/types/common';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {Tappable} from '@/components/Tappable';
import {science} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useResetRoute} from '@/services/useResetRoute';
import {useStores} from '@/stores';
import {orderPage} from './useCreateOnce';
import {CHECKOUT_PAGES} from './useSubmitOrder';

const PAYMENT_PAGES = [...CHECKOUT_PAGES, 'PayWebView'] as const;

type Props = {
  title: string;
  /** The order being paid. Whoever leaves the payment finds it, paid or not; without one it leads a page back. */
  orderId?: number;
  backgroundColor?: string;
};

/** The head of a page that takes a payment. The phone's back key and the browser's way back do the same as its arrow. */
export function PaymentHeader({title, orderId, backgroundColor}: Props) {
  const navigation = usePageNavigation();
  const {resetRoute} = useResetRoute();
  const {confirmOrderStore} = useStores();
  const leave = orderId ? () => leaveFor(orderId) : undefined;
  useBackKey(leave, 'above');

  /** The orders of one purchase in several shops are paid together. */
  function paidWith(id: number) {
    const {orderIds = []} = confirmOrderStore.orderMessage;
    return orderIds.some(other => Number(other) === Number(id)) ? orderIds : [id];
  }

  /** Back to the page on which the payment began, with all that could be done there; else the order opens anew. */
  function leaveFor(id: number) {
    const beneath = navigation
      .getState()
      .routes.findLast(({name}) => !PAYMENT_PAGES.some(page => page === name));
    const shown = beneath?.name === 'MycommodityDetails' && (beneath.params as {orderId?: Digits})?.orderId;
    const isBeneath = beneath?.name === 'WorkbenchPayOrder' || Number(shown) === Number(id);
    if (isBeneath) resetRoute(PAYMENT_PAGES);
    else resetRoute([...PAYMENT_PAGES, 'MycommodityDetails'], [orderPage(paidWith(id))]);
  }

  const arrow = (
    <Tappable accessibilityLabel={formatMessage({id: 'common.fanhui'})} hitSlop={10} onPress={leave}>
      <Icons name="arrowleft" size={24} color={backgroundColor ? '#FFFFFF' : science.colors.text} />
    </Tappable>
  );
  return (
    <Header statusBar title={title} backgroundColor={backgroundColor} back={leave ? arrow : undefined} />
  );
}
