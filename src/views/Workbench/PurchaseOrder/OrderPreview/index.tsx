import {formatMessage} from '@/services/text';
import type {DocumentParams} from '../../documentParams';
import {OrderPage} from '../OrderPage';
import {Shipping} from './Shipping';

type Props = {route: {params: Pick<DocumentParams, 'id'>}};

/** Its goods are sent and paid at once, without a delivery of their own. */
const PAID_AT_ONCE = 24;

/** A purchase order to read. */
export default function OrderPreview({route: {params}}: Props) {
  return (
    <OrderPage
      id={params.id}
      hasDocumentTime
      hasPayments
      contract="ifAny"
      title={formatMessage({id: 'workbench.orderDetail'})}
      behind={order => [
        order.processEnum !== PAID_AT_ONCE && {
          title: 'workbench.moreInfo',
          content: <Shipping order={order} />,
        },
      ]}
    />
  );
}
