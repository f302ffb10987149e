import {PublicApi} from '@/api';
import type {StepQueueQuery} from '@/api/types/afterSale';
import type {Page} from '@/api/types/common';
import type {RowButton, WorklistSettings} from '@/components/Worklist';
import * as status from '@/services/afterSale';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import {kindOfPage} from '../kindOfPage';
import {opens, pageOf, step, submitButtons} from './buttons';
import {QueueCard} from './QueueCard';
import type {QueueCode} from './routes';
import type {QueuedApplication} from './types';

type Line = (row: QueuedApplication) => {label: TextId; text: string | number | undefined};

type Queue = {
  title: TextId;
  ask: (query: StepQueueQuery) => Promise<ApiReply<Page<QueuedApplication>>>;
  line: Line;
  buttons: RowButton<QueuedApplication>[];
};

const PAGE_SIZE = 8;

const appliedAt: Line = ({applyTime}) => ({label: 'shop.sub.time', text: applyTime});
const batch =
  (label: TextId): Line =>
  ({returnBatch}) => ({
    label,
    text: returnBatch ? formatMessage({id: 'shop.other.batch', number: returnBatch}) : '',
  });
const replaceBatch: Line = row => ({label: 'shop.title.batch', text: row.replaceBatch});

const at =
  (innerStatus: number) =>
  (row: QueuedApplication): boolean =>
    row.innerStatus === innerStatus;
const add = (innerStatus: number) => ({label: 'shop.btn.add', isMain: true, when: at(innerStatus)}) as const;
const audit = (innerStatus: number) => ({label: 'shop.btn.audit', when: at(innerStatus)}) as const;
const editLogistics = (innerStatus: number) =>
  opens({label: 'shop.logistics.edit', when: at(innerStatus)}, 'AddLogisticsBill', row => ({
    logisticsId: row.returnLogisticsId,
  }));

/** The steps that the buyer takes, in their order. */
const QUEUES: Record<QueueCode, Queue> = {
  RefundPrSubmit: {
    title: 'shop.retreatWait.sub',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeSubmitByConsumer(query),
    line: appliedAt,
    buttons: submitButtons('RefundSubmitApply'),
  },
  RefundPrAddReturnInvoice: {
    title: 'shop.receiptWait.add',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeAddReturnDeliveryGoods(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [
      opens(add(status.REFUND_INNER_STATUS_NOT_ADDED_REFUND_DELIVERY), 'AddBill', row => ({
        batch: row.returnBatch,
        no: row.returnDeliveryNo,
        invoicesTypeId: 5 as const,
        relevanceInvoices: 3 as const,
        relevanceInvoicesId: Number(row.returnId),
      })),
      opens(audit(status.REFUND_INNER_STATUS_UNREVIEWED_REFUND_DELIVERY), 'VerifyReturnInvoice', row => ({
        returnDeliveryId: row.returnDeliveryId,
        returnApplyId: Number(row.returnId),
      })),
    ],
  },
  RefundPrAddLogistics: {
    title: 'shop.logisticsWait.add',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeAddLogisticsByConsumer(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [
      opens(add(status.REFUND_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS), 'AddLogisticsBill', row => ({
        createType: 6,
        invoicesId: Number(row.returnId),
      })),
      editLogistics(status.REFUND_INNER_STATUS_UNACCEPTED_LOGISTICS),
      {
        label: 'shop.logistics.view',
        when: at(status.REFUND_INNER_STATUS_CONSUMER_UNCONFIRMED_LOGISTICS),
        opens: row => ({name: 'RefundLogisticsDetails', params: {logisticsId: row.returnLogisticsId}}),
      },
    ],
  },
  RefundPrSendOut: {
    title: 'shop.receiptWait.retreatSend',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeReturnDeliveryGoods(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [step('shop.receipt.retreatSend', 'RefundSendOut')],
  },
  RefundPrConfirmBack: {
    title: 'shop.receiptWait.sureBack',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeConfirmReturnGoodsReceipt(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [step('shop.receipt.back', 'RefundConfirmBack')],
  },
  RefundPrConfirmResult: {
    title: 'shop.receiptWait.refund',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeConfirmRefund(query),
    line: appliedAt,
    buttons: [step('shop.receipt.refund', 'RefundConfirmResult')],
  },
  RefundPrFinished: {
    title: 'shop.receiptWait.sure',
    ask: query => PublicApi.getAsMobileReturnGoodsPageToBeComplete(query),
    line: appliedAt,
    buttons: [step('shop.receipt.sure', 'RefundSubmitFinished')],
  },

  ExchangePrSubmit: {
    title: 'shop.receiptWait.sub',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeSubmitByConsumer(query),
    line: appliedAt,
    buttons: submitButtons('ExchangeSubmitApply'),
  },
  ExchangePrAddReturnInvoice: {
    title: 'shop.receiptWait.add',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeAddReturnDeliveryGoods(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [
      opens(add(status.EXCHANGE_INNER_STATUS_NOT_ADDED_REFUND_DELIVERY), 'AddBill', row => ({
        batch: row.returnBatch,
        no: row.returnDeliveryNo,
        invoicesTypeId: 11 as const,
        relevanceInvoices: 2 as const,
        relevanceInvoicesId: Number(row.replaceId),
      })),
      opens(audit(status.EXCHANGE_INNER_STATUS_UNREVIEWED_REFUND_DELIVERY), 'VerifyExchangeInvoice', row => ({
        returnDeliveryId: row.returnDeliveryId,
        replaceApplyId: Number(row.replaceId),
      })),
    ],
  },
  ExchangePrAddLogistics: {
    title: 'shop.logisticsWait.add',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeAddLogisticsByConsumer(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [
      opens(add(status.EXCHANGE_INNER_STATUS_CONSUMER_NOT_ADDED_LOGISTICS), 'AddLogisticsBill', row => ({
        createType: 4,
        invoicesId: Number(row.replaceId),
      })),
      editLogistics(status.EXCHANGE_INNER_STATUS_UNACCEPTED_REFUND_LOGISTICS),
      {
        label: 'shop.logistics.view',
        when: at(status.EXCHANGE_INNER_STATUS_CONSUMER_UNCONFIRMED_LOGISTICS),
        opens: row => ({name: 'ExchangeLogisticsDetails', params: {logisticsId: row.returnLogisticsId}}),
      },
    ],
  },
  ExchangePrSendOut: {
    title: 'shop.receiptWait.retreatSend',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeReturnDeliveryGoods(query),
    line: batch('shop.title.retreaBbatch'),
    buttons: [step('shop.receipt.retreatSend', 'ExchangeSendOut')],
  },
  ExchangePrConfirmBack: {
    title: 'shop.receiptWait.sureBack',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeConfirmReturnGoodsReceipt(query),
    line: batch('shop.title.batch'),
    buttons: [step('shop.receipt.back', 'ExchangeConfirmBack')],
  },
  ExchangePrAddGRN: {
    title: 'shop.receiptWait.entrant',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeAddReplaceGoodsStorage(query),
    line: replaceBatch,
    buttons: [
      opens(add(status.EXCHANGE_INNER_STATUS_NOT_ADDED_REPLACE_STORAGE), 'AddBill', row => ({
        batch: row.replaceBatch,
        no: row.replaceStorageNo,
        invoicesTypeId: 8 as const,
        relevanceInvoices: 2 as const,
        relevanceInvoicesId: Number(row.replaceId),
      })),
      opens(audit(status.EXCHANGE_INNER_STATUS_UNREVIEWED_REPLACE_STORAGE), 'VerifyExchangeGRN', row => ({
        replaceDeliveryId: row.replaceDeliveryId,
        replaceApplyId: Number(row.replaceId),
      })),
    ],
  },
  ExchangePrReceived: {
    title: 'shop.receiptWait.replaceReceipt',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeReplaceReceiveGoods(query),
    line: replaceBatch,
    buttons: [step('shop.receipt.replaceReceipt', 'ExchangeReceived')],
  },
  ExchangePrFinished: {
    title: 'shop.receiptWait.sure',
    ask: query => PublicApi.getAsMobileReplaceGoodsPageToBeComplete(query),
    line: appliedAt,
    buttons: [step('shop.receipt.sure', 'ExchangeSubmitFinished')],
  },

  RepairPrSubmit: {
    title: 'shop.maintainWait.sub',
    ask: query => PublicApi.getAsMobileRepairGoodsPageToBeSubmitByConsumer(query),
    line: appliedAt,
    buttons: submitButtons('RepairSubmitApply'),
  },
  RepairPrFinished: {
    title: 'shop.receiptWait.sure',
    ask: query => PublicApi.getAsMobileRepairGoodsPageToBeConfirmComplete(query),
    line: appliedAt,
    buttons: [step('shop.receipt.sure', 'RepairSubmitFinished')],
  },
};

const codes = Object.keys(QUEUES) as QueueCode[];

const DETAILS = {refund: 'RefundDetails', exchange: 'ExchangeDetails', repair: 'RepairDetails'};
const AMOUNTS: Partial<Record<QueueCode, 'refunded'>> = {RefundPrConfirmResult: 'refunded'};

function settingsOf(code: QueueCode): WorklistSettings<QueuedApplication> {
  const {title, ask, line, buttons} = QUEUES[code];
  const kind = kindOfPage(code);
  const amount = kind === 'refund' ? (AMOUNTS[code] ?? 'refundAmount') : undefined;
  return {
    code,
    title,
    siblings: codes.filter(path => kindOfPage(path) === kind).map(path => ({path, name: QUEUES[path].title})),
    searchHint: 'shop.application.searchHint',
    pageSize: PAGE_SIZE,
    ask: (current, applyAbstract) =>
      ask({
        ...{applyNo: '', applyAbstract, startTime: '', endTime: ''},
        ...{innerStatus: '0', outerStatus: '0', supplierName: ''},
        ...(kind !== 'repair' && {consumerName: ''}),
        current: String(current),
        pageSize: String(PAGE_SIZE),
      }),
    card: row => <QueueCard row={row} line={line(row)} amount={amount} />,
    badge: row => ({
      color: status.AFTER_SALE_KINDS[kind].badges[row.innerStatus] ?? 'gray',
      text: row.innerStatusName,
    }),
    opens: row => pageOf(kind, DETAILS[kind], row),
    buttons,
  };
}

/** The applications that wait for each step. */
export const AFTER_SALE_QUEUES = Object.fromEntries(codes.map(code => [code, settingsOf(code)])) as Record<
  QueueCode,
  WorklistSettings<QueuedApplication>
>;
