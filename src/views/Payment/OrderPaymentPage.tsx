import type {ReactNode} from 'react';
import type {BottomButton} from '@/components/BottomBar';
import {PaymentHeader} from '@/components/Payment';
import {science} from '@/components/theme';
import type {OrderMessage} from '@/stores/confirmOrderStore';
import {PaymentPage} from './PaymentPage';

type Props = {title: string; order: OrderMessage; button: BottomButton; children: ReactNode};

/** Pays the order that the buyer has just created; the way back leads to that order. */
export function OrderPaymentPage({title, order, ...rest}: Props) {
  const orderId = order.orderIds?.[0];
  return (
    <PaymentPage
      {...rest}
      header={<PaymentHeader title={title} orderId={orderId} backgroundColor={science.colors.primary} />}
      isDue={orderId !== undefined}
      amount={order.payAmount}
    />
  );
}
