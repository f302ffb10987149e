import type {OperationRecord, RepairGoods} from '@/api/types/afterSale';
import type {AsGoodsLine} from '@/components/AsProducts';
import {type AfterSaleKind, type Applications, REPAIR_OUTER_STATUS_UNACCEPTABLE} from '@/services/afterSale';
import {addMoney} from '@/services/money';
import type {TextId} from '@/services/text';
import {isJSONStr} from '@/services/utilities';
import type {Receiver} from '../../ReceiverCard';

/** Goods of an application, with how many of them it is about. */
export type AppliedGoods = AsGoodsLine & {applyCount: number};

type Contents = {
  /** A repair's goods come with a call of their own. */
  goods?: AppliedGoods[];
  reason: [label: TextId, text: string];
  /** What the vendor has said against it. Only a repair brings its records along. */
  refusal?: OperationRecord;
  /** What comes back in all. */
  refund?: number;
  /** Where other goods, or the repaired ones, come to. */
  receiver?: {title: TextId; address?: Receiver};
};

const lineOf = ({productName, purchasePrice, unit, skuPic}: AsGoodsLine, applyCount: number) => ({
  productName,
  purchasePrice,
  unit,
  skuPic,
  applyCount,
});

export const repairedGoods = (goods: RepairGoods[]) => goods.map(line => lineOf(line, line.repairCount));

/** What sets the kinds apart on the page of an application. */
export function contentsOf(application: Applications[AfterSaleKind]): Contents {
  if ('returnId' in application) {
    const {goodsDetailList, returnReason, refundList} = application;
    return {
      goods: (goodsDetailList ?? []).map(line => lineOf(line, line.returnCount)),
      reason: ['shop.receipt.refundReason', returnReason],
      refund: addMoney(...(refundList ?? []).map(({refundAmount}) => refundAmount)),
    };
  }
  if ('replaceId' in application) {
    const {goodsDetailList, replaceReason, replaceGoodsAddress: to} = application;
    return {
      goods: (goodsDetailList ?? []).map(line => lineOf(line, line.replaceCount)),
      reason: ['shop.receipt.reason', replaceReason],
      receiver: {
        title: 'shop.address.receipt',
        address: to?.receiveId
          ? {
              id: to.receiveId,
              receiverName: to.receiveUserName,
              phone: to.receiveUserTel,
              fullAddress: to.receiveAddress ?? '',
            }
          : undefined,
      },
    };
  }
  const {repaireReason, repairAddress, outerStatus, outerRecordList} = application;
  return {
    reason: ['shop.maintain.reason', repaireReason],
    refusal:
      outerStatus === REPAIR_OUTER_STATUS_UNACCEPTABLE
        ? outerRecordList?.findLast(({opinion}) => opinion)
        : undefined,
    receiver: {
      title: 'shop.address.maintain',
      address: (isJSONStr(repairAddress) as Receiver | null) ?? undefined,
    },
  };
}
