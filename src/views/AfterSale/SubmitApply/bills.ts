import {PublicApi} from '@/api';
import type {Attachment} from '@/api/types/afterSale';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {DELIVERY_TYPE_LOGISTICS, DELIVERY_TYPE_SELF_PICKUP} from '@/services/order/constants';
import type {ApiReply} from '@/services/request';
import {actionOn, formatMessage, labelOf, type TextId} from '@/services/text';
import type {CountedGoods} from '../routes';

/** A saved application with the buyer's changes in it. */
export type Bill<Kind extends AfterSaleKind = AfterSaleKind> = {
  id: number;
  application: Applications[Kind];
  files: Attachment[];
  /** The goods of a repair, which the gateway lists apart. */
  goods: CountedGoods[];
};

type Settings<Kind extends AfterSaleKind> = {
  title: TextId;
  tabs: {info: TextId; goods?: TextId};
  /** The list that it waits in. */
  queue: 'RefundPrSubmit' | 'ExchangePrSubmit' | 'RepairPrSubmit';
  save: (bill: Bill<Kind>) => Promise<ApiReply<unknown>>;
};

const pick = <Row extends object, Name extends keyof Row>(row: Row, names: Name[]) =>
  Object.fromEntries(names.map(name => [name, row[name]])) as Pick<Row, Name>;

const supplier = (application: Applications[AfterSaleKind]) => ({
  supplierMemberId: application.parentMemberId,
  supplierRoleId: application.parentMemberRoleId,
});

export const BILLS: {[Kind in AfterSaleKind]: Settings<Kind>} = {
  refund: {
    title: 'shop.receipt.refundBill',
    tabs: {info: 'shop.info.retreat', goods: 'shop.info.commodityRetreat'},
    queue: 'RefundPrSubmit',
    save: ({id, application, files}) =>
      PublicApi.postAsMobileReturnGoodsSaveByConsumer({
        returnId: id,
        ...supplier(application),
        supplierMemberName: application.supplierName,
        ...pick(application, ['taskType', 'applyAbstract', 'returnGoodsAddress']),
        proofFileList: files,
        returnGoodsList: application.goodsDetailList.map(line =>
          pick(line, [
            ...(['orderRecordId', 'orderNo', 'orderId', 'productId', 'productName', 'category'] as const),
            ...(['brand', 'unit', 'returnCount', 'purchasePrice', 'purchaseCount'] as const),
            ...(['returnReason', 'payList'] as const),
          ]),
        ),
      }),
  },
  exchange: {
    title: 'shop.receipt.title',
    tabs: {info: 'shop.info.replace', goods: 'shop.info.commodity'},
    queue: 'ExchangePrSubmit',
    save: ({id, application, files}) =>
      PublicApi.postAsMobileReplaceGoodsSaveByConsumer({
        replaceId: id,
        ...supplier(application),
        supplierMemberName: application.supplierName,
        ...pick(application, ['taskType', 'orderType', 'applyAbstract']),
        ...pick(application, ['returnGoodsAddress', 'replaceGoodsAddress']),
        proofFileList: files,
        replaceGoodsList: application.goodsDetailList.map(line =>
          pick(line, [
            ...(['orderRecordId', 'orderNo', 'productId', 'productName', 'category', 'brand'] as const),
            ...(['unit', 'replaceCount', 'purchasePrice', 'purchaseCount', 'purchaseAmount'] as const),
            ...(['replaceReason', 'isNeedReturn'] as const),
          ]),
        ),
      }),
  },
  repair: {
    title: 'shop.maintain.bill',
    tabs: {info: 'shop.maintain.info'},
    queue: 'RepairPrSubmit',
    save: ({id, application, files, goods}) =>
      PublicApi.postAsMobileRepairGoodsSaveByConsumer({
        repairId: id,
        ...supplier(application),
        ...pick(application, ['supplierName', 'applyAbstract', 'repairAddress']),
        faultFileList: files,
        repairGoodsList: goods.filter(({checked}) => checked),
      }),
  },
};

/** What the address is called from which goods go back, if the way needs one: "退货发货地址", "退货自提地址". */
export function senderLabel(way: number | undefined): string | undefined {
  if (way === DELIVERY_TYPE_LOGISTICS) return labelOf('shop.service.retreat', 'shop.send.address');
  if (way === DELIVERY_TYPE_SELF_PICKUP)
    return labelOf('shop.service.retreat', 'shop.way.bring', 'shop.address.title');
  return undefined;
}

/** What keeps the changes from being saved, nothing when all is there. */
export function faultOf(kind: AfterSaleKind, application: Applications[AfterSaleKind]): string {
  const back = 'returnGoodsAddress' in application ? application.returnGoodsAddress : undefined;
  const forth = 'replaceGoodsAddress' in application ? application.replaceGoodsAddress : undefined;
  const address = senderLabel(back?.deliveryType);
  if (address && !back?.sendId) return actionOn('shop.other.selPle', address);
  return kind === 'exchange' && !forth?.receiveId ? formatMessage({id: 'shop.address.receiptPle'}) : '';
}
