import {PublicApi} from '@/api';
import type {BuyerOrder} from '@/api/types/order';
import {formatMessage, type TextId} from '@/services/text';
import {useSave} from '@/services/useSave';
import {ReasonPopup} from './ReasonPopup';

const REASONS: TextId[] = [
  'order.reason.price',
  'order.reason.mistake',
  'order.reason.address',
  'order.reason.pay',
  'order.reason.info',
  'order.reason.less',
  'order.reason.freight',
  'order.reason.noWant',
];

type Props = {
  visible: boolean;
  orderId?: BuyerOrder['orderId'];
  onClose: () => void;
  /** The order is cancelled. */
  onCancelled: () => unknown;
  /** Shows the order as it is now, after a refusal. */
  recheck: () => unknown;
};

/** Cancels an order, and asks why. */
export function CancelOrderPopup({visible, orderId, onClose, onCancelled, recheck}: Props) {
  const [cancel] = useSave(
    (reason: string) => (orderId ? PublicApi.postOrderMobileBuyerCancel({orderId, reason}) : undefined),
    {
      // The gateway says what becomes of the money.
      success: message => message || formatMessage({id: 'order.cancelled'}),
      tell() {
        onClose();
        onCancelled();
      },
      recheck,
    },
  );
  return (
    <ReasonPopup
      // What was typed belongs to one order.
      key={orderId}
      visible={visible}
      title={formatMessage({id: 'order.order.off'})}
      reasons={REASONS.map(id => formatMessage({id}))}
      cancelText={formatMessage({id: 'order.order.think'})}
      confirmText={formatMessage({id: 'order.order.offSure'})}
      onClose={onClose}
      onConfirm={cancel}
    />
  );
}
