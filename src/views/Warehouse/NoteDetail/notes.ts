import {PublicApi} from '@/api';
import type {NoteDetail} from '@/api/types/afterSale';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {WarehouseParams} from '../routes';

type Settings<Params> = {
  title: TextId;
  /** "退货" or "换货". */
  word: TextId;
  load: (params: Params) => Promise<ApiReply<NoteDetail>>;
  /** What the buyer can do with it. It is done to the application, not to the note. */
  confirm?: {label: TextId; send: (params: Params) => Promise<ApiReply<unknown>>};
};

export type NoteDetailCode =
  | 'VerifyReturnInvoice'
  | 'VerifyExchangeInvoice'
  | 'VerifyExchangeGRN'
  | 'ReturnInvoiceDetail'
  | 'ExchangeInvoiceDetail';

type Returned = Pick<WarehouseParams['ReturnInvoiceDetail'], 'returnDeliveryId'>;

const loadReturn = ({returnDeliveryId}: Returned) =>
  PublicApi.getAsMobileReturnGoodsGetReturnDeliveryGoodsDetail({returnDeliveryId: String(returnDeliveryId)});
const loadExchange = ({returnDeliveryId}: Returned) =>
  PublicApi.getAsMobileReplaceGoodsGetReturnDeliveryGoodsDetail({returnDeliveryId: String(returnDeliveryId)});

/** The pages that show a note. */
export const NOTE_DETAILS: {[Code in NoteDetailCode]: Settings<WarehouseParams[Code]>} = {
  VerifyReturnInvoice: {
    title: 'shop.status.taken',
    word: 'stockSellStorage.tuihuo',
    load: loadReturn,
    confirm: {
      label: 'shop.retreat.sendSure',
      send: ({returnApplyId: dataId}) => PublicApi.postAsMobileReturnGoodsVerifyReturnDeliveryGoods({dataId}),
    },
  },
  VerifyExchangeInvoice: {
    title: 'shop.status.taken',
    word: 'stockSellStorage.huanhuo',
    load: loadExchange,
    confirm: {
      label: 'shop.retreat.sendSure',
      send: ({replaceApplyId: dataId}) =>
        PublicApi.postAsMobileReplaceGoodsVerifyReturnDeliveryGoods({dataId}),
    },
  },
  VerifyExchangeGRN: {
    title: 'shop.status.taken',
    word: 'stockSellStorage.huanhuo',
    load: ({replaceDeliveryId}) =>
      PublicApi.getAsMobileReplaceGoodsGetReplaceGoodsStorageDetail({
        replaceDeliveryId: String(replaceDeliveryId),
      }),
    confirm: {
      label: 'shop.receipt.replaceSure',
      send: ({replaceApplyId: dataId}) =>
        PublicApi.postAsMobileReplaceGoodsVerifyReplaceGoodsStorage({dataId}),
    },
  },
  ReturnInvoiceDetail: {title: 'shop.retreat.send', word: 'stockSellStorage.tuihuo', load: loadReturn},
  ExchangeInvoiceDetail: {title: 'shop.retreat.send', word: 'stockSellStorage.huanhuo', load: loadExchange},
};

/** Counts of one line; returns and exchanges name them differently. */
export function countsOf(line: NoteDetail['goodsDetailDeliveryList'][number]) {
  return {
    applied: line.returnCount ?? line.replaceCount ?? 0,
    sent: line.returnDeliveryCount ?? line.replaceDeliveryCount ?? 0,
    received: line.storageCount ?? 0,
  };
}
