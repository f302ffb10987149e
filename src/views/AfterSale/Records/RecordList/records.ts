import {PublicApi} from '@/api';
import type {
  RecordsQuery,
  RepairRecordRow,
  ReplaceRecordRow,
  ReturnRecordRow,
  StatusLists,
} from '@/api/types/afterSale';
import type {Page} from '@/api/types/common';
import * as status from '@/services/afterSale';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';

/** What the buyer can do next with an application. */
export type NextStep<Row> = {
  label: TextId;
  /** Only corrects or shows something. */
  isQuiet?: boolean;
  opens: (row: Row, onRefresh: () => void) => StackEntry;
};

export type RecordSettings<Row> = {
  ask: (query: RecordsQuery) => Promise<ApiReply<Page<Row>>>;
  /** All states to filter by. */
  states: () => Promise<ApiReply<StatusLists>>;
  /** Each with the state that it shows: the buyer's own, or the one between him and the vendor. */
  tabs: {title: TextId; inner?: number; outer?: number}[];
  idOf: (row: Row) => number;
  /** The application's page. */
  opens: (row: Row) => StackEntry;
  /** How many pieces are sent in, line by line; a repair doesn't say. */
  counts?: (row: Row) => number[];
  /** By the buyer's own state. */
  steps: status.ByStatus<NextStep<Row>>;
};

const ALL = {title: 'shop.title.all'} as const;

/** Refused, an application is changed where it was submitted, and submitted there anew. */
const revise = (name: 'RefundPrSubmit' | 'ExchangePrSubmit' | 'RepairPrSubmit') =>
  ({label: 'shop.btn.revise', isQuiet: true, opens: () => ({name})}) satisfies NextStep<unknown>;

const refund: RecordSettings<ReturnRecordRow> = {
  ask: query => PublicApi.getAsMobileReturnGoodsPageByConsumer(query),
  states: () => PublicApi.getAsMobileReturnGoodsPageItems(),
  tabs: [
    ALL,
    {title: 'shop.receiptWait.add', outer: status.REFUND_OUTER_STATUS_NOT_ADDED_REFUND_DELIVERY},
    {title: 'shop.logisticsWait.add', inner: status.REFUND_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS},
    {title: 'shop.receiptWait.retreatSend', inner: status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY},
    {title: 'shop.receiptWait.sureBack', inner: status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT},
    {title: 'shop.receiptWait.refund', inner: status.REFUND_INNER_STATUS_UNCONFIRMED_REFUNDED},
    {title: 'shop.receiptWait.sure', inner: status.REFUND_INNER_STATUS_UNCONFIRMED_FINISHED},
  ],
  idOf: row => row.returnId,
  opens: ({returnId}) => ({name: 'RefundDetails', params: {returnId}}),
  counts: ({productList}) => (productList ?? []).map(({returnCount}) => returnCount),
  steps: {
    [status.REFUND_INNER_STATUS_UNCOMMITTED]: {
      label: 'shop.btn.sub',
      opens: () => ({name: 'RefundPrSubmit'}),
    },
    [status.REFUND_INNER_STATUS_UNACCEPTABLE]: revise('RefundPrSubmit'),
    [status.REFUND_INNER_STATUS_CONFIRMED_UNACCEPTABLE]: revise('RefundPrSubmit'),
    [status.REFUND_INNER_STATUS_NOT_ADDED_REFUND_DELIVERY]: {
      label: 'shop.receipt.addBack',
      opens: ({returnId}, onRefresh) => ({name: 'AddReturnInvoice', params: {returnId, onRefresh}}),
    },
    [status.REFUND_INNER_STATUS_UNREVIEWED_REFUND_DELIVERY]: {
      label: 'shop.receipt.auditBack',
      opens: ({returnDeliveryId, returnId}, onRefresh) => ({
        name: 'VerifyReturnInvoice',
        params: {returnDeliveryId, returnApplyId: returnId, onRefresh},
      }),
    },
    [status.REFUND_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS]: {
      label: 'shop.logistics.add',
      opens: ({returnId}, onRefresh) => ({
        name: 'AddLogisticsBill',
        params: {createType: 6, invoicesId: returnId, onRefresh},
      }),
    },
    [status.REFUND_INNER_STATUS_UNACCEPTED_LOGISTICS]: {
      label: 'shop.logistics.edit',
      isQuiet: true,
      opens: ({returnLogisticsId: logisticsId}, onRefresh) => ({
        name: 'AddLogisticsBill',
        params: {logisticsId, onRefresh},
      }),
    },
    [status.REFUND_INNER_STATUS_CONSUMER_UNCONFIRMED_LOGISTICS]: {
      label: 'shop.logistics.view',
      isQuiet: true,
      opens: ({returnLogisticsId: logisticsId}) => ({name: 'RefundLogisticsDetails', params: {logisticsId}}),
    },
    [status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY]: {
      label: 'shop.receipt.retreatSend',
      opens: ({returnId}, onRefresh) => ({name: 'RefundSendOut', params: {returnId, onRefresh}}),
    },
    [status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT]: {
      label: 'shop.receipt.back',
      opens: ({returnId}, onRefresh) => ({name: 'RefundConfirmBack', params: {returnId, onRefresh}}),
    },
    [status.REFUND_INNER_STATUS_UNCONFIRMED_REFUNDED]: {
      label: 'shop.receipt.refund',
      opens: ({returnId}, onRefresh) => ({name: 'RefundConfirmResult', params: {returnId, onRefresh}}),
    },
    [status.REFUND_INNER_STATUS_UNCONFIRMED_FINISHED]: {
      label: 'shop.receipt.sure',
      opens: ({returnId}, onRefresh) => ({name: 'RefundSubmitFinished', params: {returnId, onRefresh}}),
    },
  },
};

const exchange: RecordSettings<ReplaceRecordRow> = {
  ask: query => PublicApi.getAsMobileReplaceGoodsPageByConsumer(query),
  states: () => PublicApi.getAsMobileReplaceGoodsPageItems(),
  tabs: [
    ALL,
    {title: 'shop.receiptWait.add', outer: status.EXCHANGE_OUTER_STATUS_NOT_ADDED_REFUND_DELIVERY},
    {title: 'shop.logisticsWait.add', inner: status.EXCHANGE_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS},
    {title: 'shop.receiptWait.retreatSend', inner: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY},
    {title: 'shop.receiptWait.sureBack', inner: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT},
    {title: 'shop.receiptWait.addReplace', outer: status.EXCHANGE_OUTER_STATUS_NOT_ADDED_REPLACE_STORAGE},
    {
      title: 'shop.receiptWait.replaceReceipt',
      inner: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REPLACE_RECEIVE,
    },
    {title: 'shop.receiptWait.sure', inner: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_FINISHED},
  ],
  idOf: row => row.replaceId,
  opens: ({replaceId}) => ({name: 'ExchangeDetails', params: {replaceId}}),
  counts: ({productList}) => (productList ?? []).map(({replaceCount}) => replaceCount),
  steps: {
    [status.EXCHANGE_INNER_STATUS_UNCOMMITTED]: {
      label: 'shop.btn.sub',
      opens: () => ({name: 'ExchangePrSubmit'}),
    },
    [status.EXCHANGE_INNER_STATUS_UNACCEPTABLE]: revise('ExchangePrSubmit'),
    [status.EXCHANGE_INNER_STATUS_CONFIRMED_UNACCEPTABLE]: revise('ExchangePrSubmit'),
    [status.EXCHANGE_INNER_STATUS_NOT_ADDED_REFUND_DELIVERY]: {
      label: 'shop.receipt.addBack',
      opens: ({replaceId}, onRefresh) => ({name: 'AddExchangeReturnInvoice', params: {replaceId, onRefresh}}),
    },
    [status.EXCHANGE_INNER_STATUS_UNREVIEWED_REFUND_DELIVERY]: {
      label: 'shop.receipt.auditBack',
      opens: ({returnDeliveryId, replaceId}, onRefresh) => ({
        name: 'VerifyExchangeInvoice',
        params: {returnDeliveryId, replaceApplyId: replaceId, onRefresh},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS]: {
      label: 'shop.logistics.add',
      opens: ({replaceId}, onRefresh) => ({
        name: 'AddLogisticsBill',
        params: {createType: 4, invoicesId: replaceId, onRefresh},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_UNACCEPTED_REFUND_LOGISTICS]: {
      label: 'shop.logistics.edit',
      isQuiet: true,
      opens: ({returnLogisticsId: logisticsId}, onRefresh) => ({
        name: 'AddLogisticsBill',
        params: {logisticsId, onRefresh},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_CONSUMER_UNCONFIRMED_LOGISTICS]: {
      label: 'shop.logistics.view',
      isQuiet: true,
      opens: ({returnLogisticsId: logisticsId}) => ({
        name: 'ExchangeLogisticsDetails',
        params: {logisticsId},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY]: {
      label: 'shop.receipt.retreatSend',
      opens: ({replaceId}, onRefresh) => ({name: 'ExchangeSendOut', params: {replaceId, onRefresh}}),
    },
    [status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT]: {
      label: 'shop.receipt.back',
      opens: ({replaceId}, onRefresh) => ({name: 'ExchangeConfirmBack', params: {replaceId, onRefresh}}),
    },
    [status.EXCHANGE_INNER_STATUS_NOT_ADDED_REPLACE_STORAGE]: {
      label: 'shop.receipt.add',
      opens: ({replaceDeliveryId, replaceId}, onRefresh) => ({
        name: 'AddExchangeGRN',
        params: {replaceDeliveryId, replaceId, onRefresh},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_UNREVIEWED_REPLACE_STORAGE]: {
      label: 'shop.receipt.audit',
      opens: ({replaceDeliveryId, replaceId}, onRefresh) => ({
        name: 'VerifyExchangeGRN',
        params: {replaceDeliveryId, replaceApplyId: replaceId, onRefresh},
      }),
    },
    [status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REPLACE_RECEIVE]: {
      label: 'shop.receipt.replaceReceipt',
      opens: ({replaceId}, onRefresh) => ({name: 'ExchangeReceived', params: {replaceId, onRefresh}}),
    },
    [status.EXCHANGE_INNER_STATUS_UNCONFIRMED_FINISHED]: {
      label: 'shop.receipt.sure',
      opens: ({replaceId}, onRefresh) => ({name: 'ExchangeSubmitFinished', params: {replaceId, onRefresh}}),
    },
  },
};

const repair: RecordSettings<RepairRecordRow> = {
  ask: query =>
    PublicApi.getAsMobileRepairGoodsPageByConsumer(
      // Repairs take what is searched for under this name as well.
      query.keyword ? {...query, applyAbstract: query.keyword} : query,
    ),
  states: () => PublicApi.getAsMobileRepairGoodsPageItems(),
  tabs: [ALL, {title: 'shop.receiptWait.sure', inner: status.REPAIR_INNER_STATUS_CONFIRMED_ACCEPTABLE}],
  idOf: row => row.applyId,
  opens: ({applyId}) => ({name: 'RepairDetails', params: {repairId: applyId}}),
  steps: {
    [status.REPAIR_INNER_STATUS_UNCOMMITTED]: {
      label: 'shop.btn.sub',
      opens: () => ({name: 'RepairPrSubmit'}),
    },
    [status.REPAIR_INNER_STATUS_UNACCEPTABLE]: revise('RepairPrSubmit'),
    [status.REPAIR_INNER_STATUS_CONFIRMED_UNACCEPTABLE]: revise('RepairPrSubmit'),
    [status.REPAIR_INNER_STATUS_CONFIRMED_ACCEPTABLE]: {
      label: 'shop.receipt.sure',
      opens: ({applyId}, onRefresh) => ({
        name: 'RepairSubmitFinished',
        params: {repairId: applyId, onRefresh},
      }),
    },
  },
};

/** The buyer's applications of each kind: how they are asked for, and what comes next at each state. */
export const RECORDS = {refund, exchange, repair};

export type RecordedApplication = ReturnRecordRow | ReplaceRecordRow | RepairRecordRow;
