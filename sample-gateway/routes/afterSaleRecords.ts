import type {ManualShipment} from '../../src/api/types/afterSale';
import type {AfterSaleKind} from '../../src/services/afterSale/kinds';
import {type Fields, type MemberCall, memberGet, memberPost, page, Refusal, type Route} from '../route';
import {applicationOf, applicationsOf} from '../state/afterSale';
import {type HeldApplication, refundOfLine} from '../state/afterSaleRecords';
import {
  batchOf,
  confirmReceipt,
  confirmRefund,
  receiveReplacement,
  sendBatch,
  sendByHand,
} from '../state/afterSaleRoad';
import {statusOf, stepsOf} from '../state/afterSaleSteps';

const RECORDS = {
  keyword: 'text?',
  applyAbstract: 'text?',
  startTime: 'text?',
  endTime: 'text?',
  innerStatus: 'id?',
  outerStatus: 'id?',
  current: 'id',
  pageSize: 'id',
} satisfies Fields;

const COUNTS = {refund: 'returnCount', exchange: 'replaceCount', repair: 'repairCount'};

/** An application as a row of the buyer's records. */
function recordRow(held: HeldApplication) {
  const {kind, id, step, lines, returns, replacements} = held;
  return {
    ...{refund: {returnId: id}, exchange: {replaceId: id}, repair: {applyId: id}}[kind],
    ...statusOf(kind, step),
    shopId: held.shopId,
    shopName: held.shopName,
    shopLogo: held.shopLogo,
    orderType: held.orderType,
    returnDeliveryId: returns.at(-1)?.deliveryId,
    returnLogisticsId: returns.at(-1)?.logisticsId,
    replaceDeliveryId: replacements.at(-1)?.deliveryId,
    refundAmount: kind === 'refund' ? refundOfLine(lines.flatMap(({payList = []}) => payList)) : undefined,
    productList: lines.map(({count, ...line}) => ({...line, [COUNTS[kind]]: count})),
  };
}

/** Whether a search for one of its numbers, its goods or its summary finds it. */
const isFoundBy = (text: string, {applyNo, applyAbstract, lines}: HeldApplication) =>
  [applyNo, applyAbstract, ...lines.flatMap(({orderNo, productName}) => [orderNo, productName])].some(
    written => written.includes(text),
  );

/** The names of all states that an application of this kind can have, each once. */
function statesOf(kind: AfterSaleKind, side: 'inner' | 'outer') {
  const names = new Map<number, string>();
  for (const step of stepsOf(kind)) {
    const {[`${side}Status` as const]: status, [`${side}StatusName` as const]: name} = statusOf(kind, step);
    if (!names.has(status)) names.set(status, name);
  }
  return [...names].map(([status, name]) => ({status, name}));
}

const SERVICES = {refund: 'returnGoods', exchange: 'replaceGoods', repair: 'repairGoods'};
const pathOf = (kind: AfterSaleKind, call: string) => `/as/mobile/${SERVICES[kind]}/${call}`;

const recordRoutes = (kind: AfterSaleKind): Route[] => [
  memberGet(pathOf(kind, 'pageItems'), {}, () => ({
    innerStatusList: statesOf(kind, 'inner'),
    outerStatusList: statesOf(kind, 'outer'),
  })),
  memberGet(pathOf(kind, 'pageByConsumer'), RECORDS, (query, call) => {
    const {keyword = '', startTime, endTime, innerStatus, outerStatus, ...paging} = query;
    const found = applicationsOf(kind, call).filter(held => {
      const status = statusOf(kind, held.step);
      return (
        isFoundBy(keyword, held) &&
        (!innerStatus || status.innerStatus === innerStatus) &&
        (!outerStatus || status.outerStatus === outerStatus) &&
        (!startTime || held.applyTime >= startTime) &&
        (!endTime || held.applyTime <= endTime)
      );
    });
    return page(found.map(recordRow), paging);
  }),
];

type Way = 'returns' | 'replacements';

/** One delivery of one of the caller's applications. */
function deliveryOf(kind: AfterSaleKind, way: Way, deliveryId: number, call: MemberCall) {
  const held = applicationsOf(kind, call).find(application =>
    application[way].some(batch => batch.deliveryId === deliveryId),
  );
  if (!held) throw new Refusal('发货批次不存在');
  return [held, batchOf(held[way], deliveryId)] as const;
}

const onBatch = (kind: AfterSaleKind, path: string, act: typeof sendBatch, way: Way = 'returns') =>
  memberPost(pathOf(kind, path), {dataId: 'id'}, ({dataId}, call) =>
    act(...deliveryOf(kind, way, dataId, call)),
  );

/** Goods that the buyer has sent off by himself. An exchange names its application and lines in its own way. */
const byHand = (kind: 'refund' | 'exchange') => {
  const idName = kind === 'refund' ? 'returnId' : 'dataId';
  const lineName = kind === 'refund' ? 'returnDetailId' : 'replaceDetailId';
  return memberPost(
    pathOf(kind, 'manualReturnDeliveryGoods'),
    {[idName]: 'id', deliveryAddress: 'text', deliveryTime: 'number', productList: 'list'},
    (_, call) => {
      const held = applicationOf(kind, Number(call.given[idName]), call);
      const shipment = call.given as unknown as ManualShipment<Record<string, unknown>>;
      const {deliveryAddress, logisticsName, otherLogisticsName, logisticsOrderNo} = shipment;
      if (held.back.deliveryType === 1 && !logisticsOrderNo) throw new Refusal('请填写物流单号');
      sendByHand(held, {
        from: deliveryAddress,
        logisticsName: otherLogisticsName || logisticsName,
        logisticsOrderNo,
        goods: shipment.productList.map(({returnCount, [lineName]: detailId}) => {
          const line = held.lines.find(line => line.detailId === detailId);
          if (!line) throw new Refusal('申请单中没有该商品');
          return {line, count: returnCount};
        }),
      });
    },
  );
};

/** The buyer's records of all kinds, and what he does with deliveries and refunds. */
export const afterSaleRecordsRoutes: Route[] = [
  ...(['refund', 'exchange', 'repair'] as const).flatMap(recordRoutes),
  ...(['refund', 'exchange'] as const).flatMap(kind => [
    byHand(kind),
    onBatch(kind, 'confirmReturnDeliveryGoods', sendBatch),
    onBatch(kind, 'confirmReturnGoodsReceipt', confirmReceipt),
  ]),
  onBatch('exchange', 'confirmReplaceReceiveGoods', receiveReplacement, 'replacements'),
  memberPost(
    pathOf('refund', 'confirmRefund'),
    {refundId: 'id', isReceipt: 'number'},
    ({refundId, isReceipt}, call) => {
      for (const held of applicationsOf('refund', call)) {
        const refund = held.refunds
          .flatMap(line => line.detailList)
          .find(other => other.refundId === refundId);
        if (refund) return confirmRefund(held, refund, isReceipt === 1);
      }
      throw new Refusal('退款记录不存在');
    },
  ),
];
