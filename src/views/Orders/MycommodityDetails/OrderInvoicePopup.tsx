import type {OrderInvoice} from '@/api/types/order';
import {InfoList} from '@/components/InfoList';
import {Popup} from '@/components/Popup';
import {formatMessage} from '@/services/text';

const COMPANY = 1;

type Props = {visible: boolean; invoice?: OrderInvoice; onClose: () => void};

/** To whom the invoice is made out. */
export function OrderInvoicePopup({visible, invoice, onClose}: Props) {
  const title = [
    {label: 'order.bill.type', extra: invoice?.invoiceKindName},
    {label: 'order.bill.invoice', extra: invoice?.title},
  ];
  const rows =
    invoice?.invoiceKind === COMPANY
      ? [
          title[0],
          {label: 'order.bill.kind', extra: invoice.invoiceTypeName},
          title[1],
          {label: 'order.bill.logisticsView', extra: invoice.taxNo},
          {label: 'order.bill.bank', extra: invoice.bank},
          {label: 'order.bill.account', extra: invoice.account},
          {label: 'order.bill.address', extra: invoice.address},
          {label: 'order.bill.tel', extra: invoice.phone},
        ]
      : title;
  return (
    <Popup useModal visible={visible} title={formatMessage({id: 'order.bill.info'})} onClose={onClose}>
      <InfoList dataSource={rows} paddingHorizontal={16} />
    </Popup>
  );
}
