import {formatMessage} from '@/services/text';
import type {DocumentParams} from '../../documentParams';
import {OrderPage} from '../OrderPage';
import {PaymentPlan} from './PaymentPlan';

type Props = {route: {params: DocumentParams}};

/** An order that waits for a payment. Back from the payment page it shows what is still to pay. */
export default function PayOrderDetail({route: {params}}: Props) {
  return (
    <OrderPage
      {...params}
      hasPayments
      contract="always"
      title={formatMessage({id: 'workbench.zhifudingdan'})}
      headLine={order => order.orderThe}
      before={order => [
        {
          title: 'workbench.zhifudingdan',
          content: <PaymentPlan order={order} refresh={params.refresh} />,
        },
      ]}
    />
  );
}
