import {PublicApi} from '@/api';
import type {PurchaseOrderRow} from '@/api/types/order';
import {byKeyword, type RowButton, type WorklistSettings} from '@/components/Worklist';
import type {TextId} from '@/services/text';
import {badgeIn} from '../../document';
import {OrderCard} from '../OrderCard';
import {EXTERNAL_STATE, INTERIOR_STATE} from '../orderStates';
import type {OrderStep} from '../routes';

type Step = {
  ask: WorklistSettings<PurchaseOrderRow>['ask'];
  buttons: RowButton<PurchaseOrderRow>[];
  /** Its cards show the state between buyer and supplier. */
  showsOuterState?: true;
};

const TEXTS = 'workbench.purchaseOrder.common.listItem';

/** The page of an order on which a step is taken, or on which it is changed. */
const onPage =
  (
    name:
      | `${Exclude<OrderStep, 'WaitAddedPurchaseOrder'>}Detail`
      | 'AddedPurchaseOrder'
      | 'GeneratedOrderEdit',
  ) =>
  ({id}: PurchaseOrderRow, refresh: () => void) => ({name, params: {id, refresh}});

/** A new order that may still be withdrawn or changed: not sent yet, turned down in an audit, or by the supplier. */
const isOpen = ({interiorState, externalState}: PurchaseOrderRow) =>
  [1, 6, 7].includes(Number(interiorState)) || externalState === 20;
const isNew = ({interiorState}: PurchaseOrderRow) => interiorState === 1;

const cancel = (label: 2 | 6): RowButton<PurchaseOrderRow> => ({
  label: `${TEXTS}.button.${label}`,
  title: `${TEXTS}.handleOepnModal.title.2`,
  confirm: `${TEXTS}.handleOepnModal.onText.2`,
  question: `${TEXTS}.handleOepnModal.text.2`,
  success: `${TEXTS}.show.2`,
  send: ({id}) => PublicApi.postOrderMobilePurchaseOrderCancel({id}),
});

const STEPS: Record<OrderStep, Step> = {
  WaitAddedOrder: {
    ask: byKeyword(PublicApi.getOrderMobileProcurementStayAddList),
    showsOuterState: true,
    buttons: [
      {
        label: `${TEXTS}.button.1`,
        when: isNew,
        title: `${TEXTS}.handleOepnModal.title.1`,
        confirm: `${TEXTS}.handleOepnModal.onText.1`,
        question: `${TEXTS}.handleOepnModal.text.1`,
        success: `${TEXTS}.show.1`,
        send: ({id}) => PublicApi.postOrderMobileProcurementOrderDelete({id}),
      },
      {...cancel(2), when: isOpen},
      {label: `${TEXTS}.button.3`, when: isOpen, opens: onPage('GeneratedOrderEdit')},
      {label: `${TEXTS}.button.4`, when: isNew, isMain: true, opens: onPage('WaitAddedOrderDetail')},
    ],
  },
  WaitAuditOrderOne: {
    ask: byKeyword(PublicApi.getOrderMobileProcurementReviewedListOne),
    buttons: [{label: `${TEXTS}.button.5`, isMain: true, opens: onPage('WaitAuditOrderOneDetail')}],
  },
  WaitAuditOrderTwo: {
    ask: byKeyword(PublicApi.getOrderMobileProcurementReviewedListTwo),
    buttons: [{label: `${TEXTS}.button.5`, isMain: true, opens: onPage('WaitAuditOrderTwoDetail')}],
  },
  WaitFiledOrder: {
    ask: byKeyword(PublicApi.getOrderMobileProcurementSubmitList),
    buttons: [cancel(6), {label: `${TEXTS}.button.5`, isMain: true, opens: onPage('WaitFiledOrderDetail')}],
  },
  WaitConfirmElectronicContracts: {
    ask: byKeyword(PublicApi.getOrderMobileElectronicContractsList),
    buttons: [
      {label: `${TEXTS}.button.7`, isMain: true, opens: onPage('WaitConfirmElectronicContractsDetail')},
    ],
  },
  WaitPayOrder: {
    ask: byKeyword(PublicApi.getOrderMobilePendingOrderList),
    showsOuterState: true,
    buttons: [
      {
        ...cancel(6),
        when: ({externalState, interiorState, signatureLogId}) =>
          externalState === 4 && !signatureLogId && interiorState !== 10,
      },
      {
        label: `${TEXTS}.button.8`,
        isMain: true,
        when: ({currentPayments, sum, externalState}) =>
          currentPayments !== sum && [4, 21, 23, 25].includes(Number(externalState)),
        opens: onPage('WaitPayOrderDetail'),
      },
    ],
  },
  WaitAddedPurchaseOrder: {
    ask: byKeyword(PublicApi.getOrderMobilePurchaseReceiptAddList),
    buttons: [
      {
        label: `${TEXTS}.button.9`,
        isMain: true,
        when: ({interiorState}) => interiorState === 14,
        opens: onPage('AddedPurchaseOrder'),
      },
      {
        label: `${TEXTS}.button.10`,
        isMain: true,
        when: ({interiorState}) => interiorState === 16,
        title: `${TEXTS}.handleOepnModal.title.3`,
        confirm: `${TEXTS}.handleOepnModal.onText.3`,
        question: `${TEXTS}.handleOepnModal.text.3`,
        success: `${TEXTS}.show.3`,
        closesAnyway: true,
        // The receipt belongs to a delivery of the order.
        send: ({id, orderDeliveryDetailsId}) =>
          PublicApi.postOrderMobileAuditSalesInvoice({id: Number(orderDeliveryDetailsId), orderId: id}),
      },
    ],
  },
  WaitComfirmCollectOrder: {
    ask: byKeyword(PublicApi.getOrderMobileReceivingGoodsPendingOrderList),
    buttons: [{label: `${TEXTS}.button.11`, isMain: true, opens: onPage('WaitComfirmCollectOrderDetail')}],
  },
  WaitArchiveOrder: {
    ask: byKeyword(PublicApi.getOrderMobileFiledOrderList),
    buttons: [{label: `${TEXTS}.button.12`, isMain: true, opens: onPage('WaitArchiveOrderDetail')}],
  },
};

const codes = Object.keys(STEPS) as OrderStep[];
const siblings = codes.map(path => ({path, name: `workbench.${path}` as TextId}));

const stateOf = ({externalState, interiorState}: PurchaseOrderRow, isOuter: boolean) => {
  const state = isOuter ? externalState : interiorState;
  return typeof state === 'number' ? badgeIn(isOuter ? EXTERNAL_STATE : INTERIOR_STATE, state) : undefined;
};

const settingsOf = (code: OrderStep): WorklistSettings<PurchaseOrderRow> => {
  const {ask, buttons, showsOuterState = false} = STEPS[code];
  return {
    code,
    title: `workbench.purchaseOrder.${code[0].toLowerCase()}${code.slice(1)}` as TextId,
    siblings,
    searchHint: `${TEXTS}.search.placeholder`,
    ask,
    card: order => <OrderCard order={order} state={stateOf(order, showsOuterState)} />,
    opens: ({id}) => ({name: `${code}Preview`, params: {id}}),
    buttons,
  };
};

/** The lists of purchase orders, in the order in which an order passes them. */
export const ORDER_WORKLISTS = Object.fromEntries(codes.map(code => [code, settingsOf(code)])) as Record<
  OrderStep,
  WorklistSettings<PurchaseOrderRow>
>;
