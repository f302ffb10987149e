import {PublicApi} from '@/api';
import type {DeliveryBatch, ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import * as status from '@/services/afterSale';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {AfterSaleBatchesParams} from './routes';

/** What the buyer says of one delivery. */
export type Confirmation = {
  /** The application's step and the delivery's state at which it is due. */
  step: number;
  due: number;
  label: TextId;
  question: TextId;
  send: (deliveryId: number) => Promise<ApiReply<unknown>>;
  /** The delivery's state afterwards, and its name. */
  done: number;
  doneName: TextId;
};

export type BatchPage = {
  kind: 'refund' | 'exchange';
  title: TextId;
  /** The goods that the vendor sends in place of others; else those that go back to him. */
  isReplacement?: boolean;
  /** The buyer receives the goods; else he looks at the sender's side. */
  isReceiver?: boolean;
  confirmation?: Confirmation;
  /** The kind of task in which the buyer ships by himself, without batches that were prepared before. */
  byHand?: number;
};

const SENDING = {
  due: status.MAIL_INNER_STATUS_UNCONFIRMED_DELIVER,
  label: 'shop.receipt.retreatSendToSure',
  question: 'shop.receipt.retreatSendIsSure',
  done: status.MAIL_INNER_STATUS_CONFIRMED_DELIVER,
  doneName: 'shop.receipt.retreatSendSure',
} as const;
const RECEIPT = {
  due: status.MAIL_INNER_STATUS_CONFIRMED_RECEIVING,
  label: 'shop.receipt.back',
  question: 'shop.receiptWait.toBack',
  done: status.MAIL_INNER_STATUS_CONFIRMED_BACK,
  doneName: 'shop.receiptWait.backed',
} as const;

/** The pages about deliveries: three to look at, the others for one step each. */
export const BATCH_PAGES: Record<keyof AfterSaleBatchesParams, BatchPage> = {
  RefundDeliveryDetails: {kind: 'refund', title: 'shop.receipt.retreatSend'},
  ExchangeRefundDeliveryDetails: {kind: 'exchange', title: 'shop.receipt.retreatSend'},
  ExchangeReceivedDetails: {kind: 'exchange', title: 'shop.receipt.replaceReceipt', isReplacement: true},
  RefundSendOut: {
    kind: 'refund',
    title: 'shop.receiptWait.retreatSend',
    byHand: status.REFUND_GOODS_MANUAL_DELIVERY,
    confirmation: {
      ...SENDING,
      step: status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY,
      send: dataId => PublicApi.postAsMobileReturnGoodsConfirmReturnDeliveryGoods({dataId}),
    },
  },
  ExchangeSendOut: {
    kind: 'exchange',
    title: 'shop.receipt.retreatSend',
    byHand: status.EXCHANGE_GOODS_MANUAL_DELIVERY,
    confirmation: {
      ...SENDING,
      step: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_DELIVERY,
      send: dataId => PublicApi.postAsMobileReplaceGoodsConfirmReturnDeliveryGoods({dataId}),
    },
  },
  RefundConfirmBack: {
    kind: 'refund',
    title: 'shop.receiptWait.sureBack',
    confirmation: {
      ...RECEIPT,
      step: status.REFUND_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT,
      send: dataId => PublicApi.postAsMobileReturnGoodsConfirmReturnGoodsReceipt({dataId}),
    },
  },
  ExchangeConfirmBack: {
    kind: 'exchange',
    title: 'shop.receiptWait.sureBack',
    confirmation: {
      ...RECEIPT,
      step: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REFUND_RECEIPT,
      send: dataId => PublicApi.postAsMobileReplaceGoodsConfirmReturnGoodsReceipt({dataId}),
    },
  },
  ExchangeReceived: {
    kind: 'exchange',
    title: 'shop.receiptWait.replaceReceipt',
    isReplacement: true,
    isReceiver: true,
    confirmation: {
      step: status.EXCHANGE_INNER_STATUS_UNCONFIRMED_REPLACE_RECEIVE,
      due: status.MAIL_INNER_STATUS_CONFIRMED_DELIVER,
      label: 'shop.receipt.replaceReceiptToSure',
      question: 'shop.receipt.replaceReceiptIsSure',
      send: dataId => PublicApi.postAsMobileReplaceGoodsConfirmReplaceReceiveGoods({dataId}),
      done: status.MAIL_INNER_STATUS_CONFIRMED_RECEIVING,
      doneName: 'shop.receipt.replaceReceiptSure',
    },
  },
};

/** The deliveries of an application that a page is about. */
export function batchesOf(
  {isReplacement}: BatchPage,
  application?: ReturnApplication | ReplaceApplication | null,
): DeliveryBatch[] {
  if (!application) return [];
  if (!isReplacement) return application.returnDeliveryGoodsList ?? [];
  return ('replaceDeliveryGoodsList' in application && application.replaceDeliveryGoodsList) || [];
}
