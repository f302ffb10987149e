import {PublicApi} from '@/api';
import type {PageProps} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import {billLineOf, receiptLineOf} from '../bill/lines';
import {StockGoodsPicker} from '../bill/StockGoodsPicker';
import type {BillableGoods, WarehouseParams} from '../routes';

type Props = PageProps<WarehouseParams, 'ProductList'> | PageProps<WarehouseParams, 'ProductListSelect'>;

/** The goods that come into the warehouse with a purchase order. */
export default function ReceiptGoods({route: {params}}: Props) {
  const {orderId, onProduct} = params;
  const billable = useLoaded(() => askBillable(orderId), [orderId]);
  return (
    <StockGoodsPicker
      isReceipt
      startsChosen={
        'tab' in params ? params.tab === 'selProudctList' : 'count' in params && params.count === 1
      }
      value={'_list' in params ? (params._list ?? []).map(billLineOf) : []}
      billable={billable}
      onSubmit={lines => onProduct?.(lines.map(receiptLineOf))}
    />
  );
}

async function askBillable(orderId: number) {
  const reply = await PublicApi.getOrderMobileFeigenProcurementOrderProductList({orderId: String(orderId)});
  const rows = reply.code === CODE_SUCCESS ? reply.data : [];
  return {
    ...reply,
    data: (rows ?? []).map(
      ({id, price, ...goods}): BillableGoods => ({
        ...goods,
        productRecordId: id,
        productPrice: price,
        orderNo: '',
      }),
    ),
  };
}
