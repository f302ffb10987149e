import {PublicApi} from '@/api';
import type {Instalment, PurchaseOrder} from '@/api/types/order';
import {FormFrame} from '@/components/FormFrame';
import {Loaded} from '@/components/Loaded';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import type {DocumentParams} from '../../documentParams';
import {invoiceOf, type OrderDraft, OrderForm, sharedBody} from '../OrderForm';
import {periodOf} from '../orderTexts';

const TEXTS = 'workbench.purchaseOrder.common.generatedOrderEdit';

type Props = {route: {params: DocumentParams}};

/** Changes an order that has not gone through its audits. */
export default function GeneratedOrderEdit({route: {params}}: Props) {
  const {id} = params;
  const order = useLoaded(() => PublicApi.getOrderMobileBuyerDetail({orderId: id}), [id]);
  if (order.data) return <Editor order={order.data} {...params} />;
  return (
    <FormFrame title={formatMessage({id: `${TEXTS}.title`})} isBusy={false}>
      <Loaded of={order}>{() => null}</Loaded>
    </FormFrame>
  );
}

const draftOf = (order: PurchaseOrder): OrderDraft => ({
  orderThe: order.orderThe ?? '',
  receiver: {
    id: order.deliveryAddresId,
    fullAddress: order.fullAddress,
    receiverName: order.receiverName,
    phone: order.phone,
    isDefault: order.isDefault,
  },
  invoice: invoiceOf(order),
  other: {
    deliveryTime: order.deliveryTime,
    pageRequire: order.pageRequire,
    restsRequire: order.restsRequire,
  },
  lines: order.orderProductRequests ?? [],
  plan: order.paymentInformationResponses ?? [],
});

function Editor({order, id, refresh}: DocumentParams & {order: PurchaseOrder}) {
  const [save, isSaving] = useSave(
    (draft: OrderDraft) =>
      PublicApi.postOrderMobileProcurementOrderUpdate({
        ...sharedBody(draft),
        ...draft.other,
        paymentInformationResponses: draft.plan as Instalment[],
        id,
        deliveryAddresId: draft.receiver.id,
        deliveryType: order.deliveryType,
        supplyMembersName: order.supplyMembersName,
        supplyMembersId: order.supplyMembersId,
        ...{addresName: order.name, memberId: order.createMemberId, memberRoleId: order.createRoleId},
      }),
    {success: formatMessage({id: `${TEXTS}.show`}), tell: refresh, next: 'back'},
  );
  return (
    <OrderForm
      title={formatMessage({id: `${TEXTS}.title`})}
      draft={draftOf(order)}
      facts={[
        [`${TEXTS}.basicInfo.3`, order.quotationNo],
        [`${TEXTS}.basicInfo.4`, order.supplyMembersName],
        [`${TEXTS}.basicInfo.5`, order.actinityNo],
        [`${TEXTS}.basicInfo.6`, order.actinityName],
        [`${TEXTS}.basicInfo.7`, periodOf(order)],
      ]}
      supplier={order}
      deliveryType={order.deliveryType}
      processEnum={order.processEnum}
      plannedTotal={order.sumPrice}
      isBusy={isSaving}
      onSubmit={save}
    />
  );
}
