import {Cell, CellItem} from '@/components/Cell';
import {usePageNavigation} from '@/services/navigation';
import type {PreparedOrder} from '@/services/order/orderBody';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';

type Panel = 'coupons' | 'points' | 'payWay';
type Props = {
  order: PreparedOrder;
  payWay?: string;
  /** The order is paid in a way that is chosen now. */
  needsPayWay: boolean;
  onOpen: (panel: Panel) => void;
};

/** What the buyer can choose for the order as a whole. */
export function ChoiceCard({order, payWay, needsPayWay, onOpen}: Props) {
  const navigation = usePageNavigation();
  const {confirmOrderStore} = useStores();
  const none = formatMessage({id: 'confirmOrder.un-select'});
  const discount = (amount: string) =>
    Number(amount)
      ? formatMessage({id: 'confirmOrder.coupon-tips'}) +
        formatMessage({id: 'confirmOrder.colon'}) +
        formatMessage({id: 'common.unit$'}) +
        amount
      : undefined;

  const chooseInvoice = () =>
    navigation.navigate('InvoiceList', {
      getInvoice: () => confirmOrderStore.invoiceInfo,
      setInvoice: confirmOrderStore.setInvoiceInfo,
    });
  const row = (title: string, chosen: string | undefined, open: () => void) => (
    <CellItem clickable hasArrow title={title} value={chosen} placeholder={none} onPress={open} />
  );
  return (
    <Cell>
      {row(formatMessage({id: 'confirmOrder.invoice'}), order.invoice?.invoiceTitle, chooseInvoice)}
      {row(formatMessage({id: 'confirmOrder.coupon'}), discount(order.amounts.coupon), () =>
        onOpen('coupons'),
      )}
      {row(formatMessage({id: 'confirmOrder.integral-deduction'}), discount(order.amounts.points), () =>
        onOpen('points'),
      )}
      {needsPayWay && row(formatMessage({id: 'confirmOrder.payType'}), payWay, () => onOpen('payWay'))}
    </Cell>
  );
}
