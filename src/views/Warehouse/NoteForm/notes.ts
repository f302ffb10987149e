import {PublicApi} from '@/api';
import type {NoteDetail, NoteGoods} from '@/api/types/afterSale';
import {AFTER_SALE_KINDS} from '@/services/afterSale';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {TextId} from '@/services/text';
import type {WarehouseParams} from '../routes';

export type NoteLine = NoteGoods & {
  /** The line of the application that this one answers. */
  detailId: number;
  picture?: string;
  price: number;
  /** How many the other side has told: received so far, or sent. */
  known: number;
  /** As typed. */
  count: string;
};

/** What is entered for a note. */
export type NoteEntry = {
  invoicesAbstract: string;
  transactionTime: number;
  inventoryName: string;
  inventoryRole: string;
  lines: NoteLine[];
};

type Settings<Params> = {
  title: TextId;
  /** "退货" or "换货", "发货" or "收货": together what is counted. */
  words: [TextId, TextId];
  knownLabel: TextId;
  noCount: TextId;
  load: (params: Params) => Promise<ApiReply<NoteLine[]>>;
  send: (params: Params, entry: NoteEntry) => Promise<ApiReply<unknown>>;
};

export type NoteFormCode = 'AddReturnInvoice' | 'AddExchangeReturnInvoice' | 'AddExchangeGRN';

const goodsOf = ({orderNo, productId, productName, category, brand, unit}: NoteGoods): NoteGoods => ({
  ...{orderNo, productId, productName, category, brand, unit},
});

const figure = (count: number | undefined) => String(count ?? '');

async function linesOf<Data>(answer: Promise<ApiReply<Data>>, read: (data: Data) => NoteLine[]) {
  const reply = await answer;
  return {...reply, data: reply.code === CODE_SUCCESS && reply.data ? read(reply.data) : []};
}

const headOf = ({invoicesAbstract, inventoryName, inventoryRole}: NoteEntry) => ({
  orderAbstract: invoicesAbstract,
  remark: '' as const,
  inventoryName,
  inventoryRole,
});

const detailsOf = <Id extends string>({lines}: NoteEntry, idName: Id) =>
  lines.map(line => ({
    ...goodsOf(line),
    count: Number(line.count),
    ...({[idName]: line.detailId} as Record<Id, number>),
  }));

const receivedLines = ({goodsDetailDeliveryList}: NoteDetail): NoteLine[] =>
  (goodsDetailDeliveryList ?? []).map(line => ({
    ...goodsOf(line),
    detailId: line.replaceDetailId ?? 0,
    picture: line.skuPic,
    price: line.purchasePrice,
    known: line.replaceDeliveryCount ?? 0,
    count: figure(line.replaceDeliveryCount),
  }));

/** The notes that the buyer writes for an application, by the page that makes them. */
export const NOTE_FORMS: {[Code in NoteFormCode]: Settings<WarehouseParams[Code]>} = {
  AddReturnInvoice: {
    title: 'shop.receipt.addBack',
    words: ['stockSellStorage.tuihuo', 'stockSellStorage.fahuo'],
    knownLabel: 'stockSellStorage.yituihuoshouhuo',
    noCount: 'shop.ple.WriteNum',
    load: ({returnId}) =>
      linesOf(AFTER_SALE_KINDS.refund.load(returnId), ({goodsDetailList}) =>
        (goodsDetailList ?? []).map(line => ({
          ...goodsOf(line),
          detailId: line.returnDetailId,
          picture: line.skuPic,
          price: line.purchasePrice,
          known: line.receiveCount ?? 0,
          count: figure(line.returnCount),
        })),
      ),
    send: ({returnId}, entry) =>
      PublicApi.postAsMobileReturnGoodsAddReturnDeliveryGoods({
        ...headOf(entry),
        returnId,
        deliveryTime: entry.transactionTime,
        detailList: detailsOf(entry, 'returnDetailId'),
      }),
  },
  AddExchangeReturnInvoice: {
    title: 'shop.receipt.addBack',
    words: ['stockSellStorage.huanhuo', 'stockSellStorage.fahuo'],
    knownLabel: 'stockSellStorage.yituihuoshouhuo',
    noCount: 'shop.write.num',
    load: ({replaceId}) =>
      linesOf(AFTER_SALE_KINDS.exchange.load(replaceId), ({goodsDetailList}) =>
        (goodsDetailList ?? []).map(line => ({
          ...goodsOf(line),
          detailId: line.detailId,
          picture: line.skuPic,
          price: line.purchasePrice,
          known: line.receiveCount ?? 0,
          count: figure(line.replaceCount),
        })),
      ),
    send: ({replaceId}, entry) =>
      PublicApi.postAsMobileReplaceGoodsAddReturnDeliveryGoods({
        ...headOf(entry),
        replaceId,
        deliveryTime: entry.transactionTime,
        detailList: detailsOf(entry, 'replaceDetailId'),
      }),
  },
  AddExchangeGRN: {
    title: 'shop.receipt.add',
    words: ['stockSellStorage.huanhuo', 'stockSellStorage.shouhuo'],
    knownLabel: 'shop.service.send',
    noCount: 'shop.write.num',
    load: ({replaceDeliveryId}) => {
      const query = {replaceDeliveryId: String(replaceDeliveryId)};
      return linesOf(PublicApi.getAsMobileReplaceGoodsGetReplaceGoodsStorageDetail(query), receivedLines);
    },
    send: ({replaceId}, entry) =>
      PublicApi.postAsMobileReplaceGoodsAddReplaceGoodsStorage({
        ...headOf(entry),
        replaceId,
        storageTime: entry.transactionTime,
        detailList: detailsOf(entry, 'replaceDetailId'),
      }),
  },
};
