import {useState} from 'react';
import {PublicApi} from '@/api';
import type {OrderDeliveryBatch, PurchaseOrder} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {askAndSend} from '@/components/Dialog/askAndSend';
import {useGoBack} from '@/components/Header/useGoBack';
import {InfoList} from '@/components/InfoList';
import {Nothing} from '@/components/Loaded';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {timeText} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {OrderPage} from '../OrderPage';
import {BatchCard} from './BatchCard';
import {DeliveryInfo} from './DeliveryInfo';

type Props = {route: {params: DocumentParams}};

const TEXTS = 'workbench.purchaseOrder.common.waitComfirmCollectOrderDetail';

/** Inner states: the goods have come in batches, or the supplier has brought them by hand. */
const IN_BATCHES = 12;
const BY_HAND = 17;

/** An order whose goods have come: the buyer confirms each batch, or all there is. */
export default function ConfirmReceipt({route: {params}}: Props) {
  const {id, refresh} = params;
  const goBack = useGoBack(refresh);
  const [shown, setShown] = useState<OrderDeliveryBatch>();

  /** After a refusal a colleague has been faster: `recheck` shows what he has done. */
  const confirm = (send: () => Promise<ApiReply<unknown>>, recheck: () => void) =>
    askAndSend(formatMessage({id: `${TEXTS}.modal.text`}), send, {
      title: formatMessage({id: `${TEXTS}.modal.title`}),
      okText: formatMessage({id: `${TEXTS}.modal.okText`}),
      success: formatMessage({id: `${TEXTS}.show`}),
      closesAnyway: true,
      tell: goBack,
      recheck,
    });
  const confirmBatch = (batch: OrderDeliveryBatch, recheck: () => void) =>
    confirm(() => PublicApi.postOrderMobileConfirmReceipt({id: batch.id, orderId: id}), recheck);

  function goodsOf(order: PurchaseOrder, reload: () => void) {
    const {interiorState, orderDeliveryDetailsResponses: batches} = order;
    if (interiorState === BY_HAND) {
      return (
        <InfoList
          dataSource={[
            {label: `${TEXTS}.manual.1`, isTitle: true},
            {label: `${TEXTS}.manual.2`, extra: order.name},
            {label: `${TEXTS}.manual.3`, extra: timeText(order.deliverTime)},
            {label: `${TEXTS}.manual.4`, extra: order.deliverNo},
            {label: `${TEXTS}.manual.5`, extra: order.logisticsCompany},
          ]}
        />
      );
    }
    if (interiorState !== IN_BATCHES || !batches?.length) return <Nothing />;
    return batches.map(batch => (
      <BatchCard
        key={batch.id}
        batch={batch}
        onShow={() => setShown(batch)}
        onConfirm={() => confirmBatch(batch, reload)}
      />
    ));
  }

  function footOf({interiorState}: PurchaseOrder, reload: () => void) {
    const isByHand = interiorState === BY_HAND;
    if (interiorState !== IN_BATCHES && !isByHand) return null;
    const send = isByHand
      ? () => PublicApi.postOrderMobileManualConfirmReceipt({orderId: id})
      : () => PublicApi.postOrderMobileReceivingOrder({orderId: id});
    const label = formatMessage({id: `${TEXTS}.tab.1.button.${isByHand ? 4 : 3}`});
    return <BottomBar buttons={[{label, onPress: () => confirm(send, reload)}]} />;
  }

  return (
    <>
      <OrderPage
        id={id}
        hasPayments
        contract="always"
        title={formatMessage({id: `${TEXTS}.title`})}
        headLine={order => order.orderThe}
        before={(order, reload) => [{title: `${TEXTS}.tab.1`, content: goodsOf(order, reload)}]}
        foot={footOf}
      />
      <DeliveryInfo batch={shown} onClose={() => setShown(undefined)} />
    </>
  );
}
