import {PublicApi} from '@/api';
import type {ManualShipment, ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import type {TravellingGoods} from './BatchGoods';

/** Goods that can still be sent back. */
export type UnsentGoods = TravellingGoods & {
  orderRecordId: number;
  productId: number | string;
  /** Names the line within its application. */
  detailId: number;
  count: number;
};

/** What of an application has to go back and hasn't yet; all of it is sent unless the buyer says less. */
export function unsentGoods(application: ReturnApplication | ReplaceApplication): UnsentGoods[] {
  const lines =
    'returnId' in application
      ? (application.goodsDetailList ?? []).map(line => ({
          ...line,
          applyCount: line.returnCount,
          detailId: line.returnDetailId,
        }))
      : (application.goodsDetailList ?? []).map(line => ({...line, applyCount: line.replaceCount}));
  return lines
    .filter(({isNeedReturn, noDeliveryCount = 0}) => isNeedReturn === 1 && noDeliveryCount > 0)
    .map(line => ({...line, count: line.noDeliveryCount ?? 0}));
}

/** The chosen day as the gateway counts it: from midnight in Greenwich, wherever the phone is. */
export function dayOf(moment: number): number {
  const day = new Date(moment);
  return Date.UTC(day.getFullYear(), day.getMonth(), day.getDate());
}

type Sending = Omit<ManualShipment<unknown>, 'productList'>;

/** Tells the gateway what the buyer has sent. Returns and exchanges name the application and its lines differently. */
export function sendShipment(
  application: ReturnApplication | ReplaceApplication,
  sending: Sending,
  goods: UnsentGoods[],
) {
  const sent = ({productId, count}: UnsentGoods) => ({productId, returnCount: count});
  if ('returnId' in application)
    return PublicApi.postAsMobileReturnGoodsManualReturnDeliveryGoods({
      returnId: application.returnId,
      ...sending,
      productList: goods.map(line => ({...sent(line), returnDetailId: line.detailId})),
    });
  return PublicApi.postAsMobileReplaceGoodsManualReturnDeliveryGoods({
    dataId: application.replaceId,
    ...sending,
    productList: goods.map(line => ({...sent(line), replaceDetailId: line.detailId})),
  });
}
