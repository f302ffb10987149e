import {PublicApi} from '@/api';
import type {PurchaseOrder} from '@/api/types/order';
import {FormFrame} from '@/components/FormFrame';
import {InfoList} from '@/components/InfoList';
import {Loaded} from '@/components/Loaded';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {DELIVERY_TYPE_TEXT, type DeliveryType, ORDER_TYPE} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {type BillEntry, BillForm, type BillFormTexts} from '../bill/BillForm';
import {billLineOf, receiptLineOf} from '../bill/lines';
import type {WarehouseParams} from '../routes';

const TEXTS = 'workbench.purchaseOrder.common.addedPurchaseOrder';

const FORM_TEXTS: BillFormTexts = {
  heading: `${TEXTS}.fillDocInfo.1`,
  linesHeading: `${TEXTS}.listCell`,
  hint: `${TEXTS}.fillDocInfo.5.placeholder`,
  noWarehouse: `${TEXTS}.show.1`,
  noTime: `${TEXTS}.show.2`,
  noAbstract: `${TEXTS}.show.3`,
  noRole: `${TEXTS}.show.4`,
  noLines: `${TEXTS}.show.5`,
};

/** Made by the buyer, not by the platform. */
const OWN_SOURCE = 2;
const PURCHASE_ORDER = 1;

/** The receipt with which the goods of a purchase order come into the warehouse. */
export default function AddedPurchaseOrder({
  route: {params},
}: PageProps<WarehouseParams, 'AddedPurchaseOrder'>) {
  const {id, refresh} = params;
  const order = useLoaded(() => PublicApi.getOrderMobileBuyerDetail({orderId: id, orderNo: ''}), [id]);
  const title = formatMessage({id: `${TEXTS}.title`});
  if (order.data) return <ReceiptForm title={title} order={order.data} onRefresh={refresh} />;
  return (
    <FormFrame title={title} isBusy={false}>
      <Loaded of={order}>{() => null}</Loaded>
    </FormFrame>
  );
}

const firstEntry = (order: PurchaseOrder): BillEntry => ({
  inventoryId: order.inventoryId ?? 0,
  inventoryName: '',
  inventoryRole: order.inventoryRole ?? '',
  transactionTime: order.transactionTime || undefined,
  invoicesAbstract: order.invoicesAbstract ?? '',
  lines: (order.invoicesDetailsRequests ?? []).map(billLineOf),
});

type Props = {title: string; order: PurchaseOrder; onRefresh?: () => void};

function ReceiptForm({title, order, onRefresh}: Props) {
  const navigation = usePageNavigation();
  const {id, type, orderNo, supplyMembersName, deliveryType, fullAddress} = order;
  const kind = ORDER_TYPE[type];
  const way = DELIVERY_TYPE_TEXT[deliveryType as DeliveryType];
  return (
    <BillForm
      isReceipt
      title={title}
      typeName={kind && formatMessage({id: kind})}
      texts={FORM_TEXTS}
      first={firstEntry(order)}
      openGoods={(lines, take) =>
        navigation.navigate('ProductListSelect', {
          orderId: id,
          _list: lines.map(receiptLineOf),
          tab: lines.length ? 'selProudctList' : 'productList',
          onProduct: rows => take(rows.map(billLineOf)),
        })
      }
      send={({lines, ...entry}) =>
        PublicApi.postOrderMobilePurchaseReceiptAdd({
          ...entry,
          deliveryAddresId: order.deliveryAddresId,
          deliveryType,
          fullAddress,
          invoicesDetailsRequests: lines.map(receiptLineOf),
          isDefault: order.isDefault,
          orderNo,
          phone: order.phone,
          receiverName: order.receiverName,
          relevanceInvoices: PURCHASE_ORDER,
          relevanceInvoicesId: id,
          source: OWN_SOURCE,
          supplyMembersId: order.supplyMembersId,
          supplyMembersName,
          supplyMembersRoleId: order.supplyMembersRoleId,
        })
      }
      onRefresh={onRefresh}
    >
      <InfoList
        dataSource={[
          {label: `${TEXTS}.basicInfo.1`, isTitle: true},
          {label: `${TEXTS}.basicInfo.2`, extra: orderNo},
          {label: `${TEXTS}.basicInfo.3`, extra: supplyMembersName},
          {label: `${TEXTS}.basicInfo.4`, extra: way && formatMessage({id: way})},
          {label: `${TEXTS}.basicInfo.5`, extra: fullAddress},
        ]}
      />
    </BillForm>
  );
}
