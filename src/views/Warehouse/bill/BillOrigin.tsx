import type {StockBill} from '@/api/types/warehouse';
import {InfoList} from '@/components/InfoList';
import {DELIVERY_TYPE_TEXT, type DeliveryType} from '@/services/order/constants';
import {formatMessage, type TextId} from '@/services/text';
import {BILL_TYPE, DEPENDENT_BILL} from './types';

export type BillOriginRecord = Pick<
  StockBill,
  | 'relevanceInvoices'
  | 'invoicesTypeId'
  | 'orderNo'
  | 'memberName'
  | 'deliveryType'
  | 'fullAddress'
  | 'receiverName'
  | 'phone'
>;

type Props = {
  bill: Partial<BillOriginRecord>;
  /** Names of the kinds of documents that a bill belongs to. */
  names?: Record<number, TextId | undefined>;
  /** The address is the buyer's own, also where the goods come in. */
  isReceipt?: boolean;
};

/** The document behind a warehouse bill: with whom, and where the goods go or come from. */
export function BillOrigin({bill, names = DEPENDENT_BILL, isReceipt}: Props) {
  const {relevanceInvoices = 0, invoicesTypeId = 0, orderNo, memberName, deliveryType} = bill;
  const kind = names[relevanceInvoices];
  const way = DELIVERY_TYPE_TEXT[deliveryType as DeliveryType];
  const isReceiver = isReceipt || BILL_TYPE[invoicesTypeId]?.direction === '-';
  const receiver = [bill.receiverName, bill.phone].filter(Boolean).join('/');
  return (
    <InfoList
      dataSource={[
        {label: 'stockSellStorage.danjuxinxi', isTitle: true},
        {label: 'stockSellStorage.duiyingdanju', extra: kind && formatMessage({id: kind})},
        {label: 'stockSellStorage.guanliandanju', extra: orderNo},
        {label: 'stockSellStorage.huiyuanmingcheng', extra: memberName},
        {label: 'stockSellStorage.peisongfangshi', extra: way && formatMessage({id: way})},
        {
          label: isReceiver ? 'stockSellStorage.shouhuodizhi' : 'stockSellStorage.fahuodizhi',
          isWhole: true,
          extra: [bill.fullAddress, receiver].filter(Boolean).join('  '),
        },
      ]}
    />
  );
}
