import {formatMessage} from '@/services/text';
import type {DocumentParams} from '../../documentParams';
import {OrderPage} from '../OrderPage';
import {SignContract} from './SignContract';

type Props = {route: {params: DocumentParams}};

/** An order whose contract waits for the buyer's signature. */
export default function ConfirmContract({route: {params}}: Props) {
  return (
    <OrderPage
      {...params}
      hasDocumentTime
      title={formatMessage({id: 'workbench.purchaseOrder.waitConfirmElectronicContracts.detail'})}
      foot={order => <SignContract order={order} />}
    />
  );
}
