import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {Tappable} from '@/components/Tappable';
import {science} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useResetRoute} from '@/services/useResetRoute';
import {orderPage} from './useCreateOnce';
import {CHECKOUT_PAGES} from './useSubmitOrder';

/** The order's page may lie beneath, as it was before the payment. */
const LEFT_BEHIND = [...CHECKOUT_PAGES, 'PayWebView', 'MycommodityDetails'] as const;

type Props = {
  title: string;
  /** The order being paid. Whoever leaves the payment finds it, paid or not; without one it leads a page back. */
  orderId?: number;
  backgroundColor?: string;
};

/** The head of a page that takes a payment. The phone's back key does the same as its arrow. */
export function PaymentHeader({title, orderId, backgroundColor}: Props) {
  const {resetRoute} = useResetRoute();
  const leave = orderId ? () => resetRoute(LEFT_BEHIND, [orderPage([orderId])]) : undefined;
  useBackKey(leave);
  const arrow = (
    <Tappable accessibilityLabel={formatMessage({id: 'common.fanhui'})} hitSlop={10} onPress={leave}>
      <Icons name="arrowleft" size={24} color={backgroundColor ? '#FFFFFF' : science.colors.text} />
    </Tappable>
  );
  return (
    <Header statusBar title={title} backgroundColor={backgroundColor} back={leave ? arrow : undefined} />
  );
}
