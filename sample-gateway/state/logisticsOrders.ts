/**
 * Orders to logistics companies (7701 …): one for each delivery that goes back to a supplier, and for each parcel of a
 * purchase order, which is known by its number alone.
 */
import type {DeliveryBatch, ReturnJourney} from '../../src/api/types/afterSale';
import type {LogisticsOrder, LogisticsOrderForm, ShipmentGoods} from '../../src/api/types/logistics';
import type {HeldOrder} from '../data/orderStages';
import {carriers} from '../data/warehouse';
import {type Call, kept, Refusal} from '../route';
import {applicationOf, applicationsOf} from './afterSale';
import type {HeldApplication} from './afterSaleRecords';
import {addLogistics} from './afterSaleRoad';
import {ordersOf} from './orders';
import type {ReturnKind} from './warehouse';

const state = kept(() => ({nextId: 7741, written: new Map<number, LogisticsOrderForm>()}));

/** How the goods of the newest delivery go back, and to whom. */
export function journeyOf(held: HeldApplication): ReturnJourney {
  const batch = held.returns.at(-1);
  if (!batch) throw new Refusal('请先新增退货发货单');
  return {
    ...held.back,
    deliveryNo: batch.deliveryNo ?? '',
    deliveryId: batch.deliveryId,
    applyNo: held.applyNo,
    applyId: held.id,
    receiveMemberId: held.parentMemberId,
    receiveRoleId: held.parentMemberRoleId,
    supplierName: held.supplierName,
  };
}

/** What of an application the next logistics order carries. */
export const goodsToShip = ({lines, returns}: HeldApplication) =>
  (returns.at(-1)?.detailList ?? []).map(({productId, productName, unit}) => {
    const {category, brand} = lines.find(line => Number(line.productId) === productId)!;
    return {id: productId, productName, category, brand, unit};
  });

const SHIPMENT = {refund: {relevanceType: 4, createType: 6}, exchange: {relevanceType: 2, createType: 4}};

/** What a sample's order would have said. */
function sampleForm(held: HeldApplication, {logisticsId = 0, detailList}: DeliveryBatch): LogisticsOrderForm {
  const way = journeyOf(held);
  const [{id, name, settlementWay}] = carriers;
  return {
    ...SHIPMENT[held.kind as ReturnKind],
    id: logisticsId,
    digest: `${held.applyAbstract}寄回`,
    companyId: id,
    companyName: name,
    settlementWay,
    shipmentOrderId: way.deliveryId,
    shipmentOrderCode: way.deliveryNo,
    relevanceOrderId: held.id,
    relevanceOrderCode: held.applyNo,
    shipperAddressId: way.sendId ?? 0,
    shipperName: way.sendUserName ?? '',
    shipperPhone: way.sendUserTel ?? '',
    shipperFullAddress: way.sendAddress ?? '',
    receiverMemberId: way.receiveMemberId,
    receiverRoleId: way.receiveRoleId,
    receiverMemberName: way.supplierName,
    receiverAddressId: way.receiveId ?? 0,
    receiverFullAddress: way.receiveAddress ?? '',
    receiverName: way.receiveUserName ?? '',
    receiverPhone: Number((way.receiveUserTel ?? '').replace(/\D/g, '')),
    detailList: goodsToShip(held).map(({id: productId, category, brand, unit, ...goods}, index) => ({
      ...goods,
      productId,
      categoryName: category,
      brandName: brand,
      unitName: unit,
      ...figures(detailList[index].count),
      ...(held.step === 'logisticsRefused' && {weight: 0}),
    })),
  };
}

const figures = (amount: number) => ({
  amount,
  carton: Math.ceil(amount / 6),
  weight: amount * 1.5,
  volume: Math.round(amount * 12) / 1000,
});

const totalOf = (lines: ShipmentGoods[], name: 'carton' | 'weight' | 'volume') =>
  Math.round(lines.reduce((sum, line) => sum + line[name], 0) * 1000) / 1000;

/** The companies send no car for goods of which they don't know how heavy they are. */
const objectionTo = ({detailList}: LogisticsOrderForm) =>
  detailList.every(({weight}) => weight > 0) ? undefined : '请填写重量，以便安排车辆';

/** The order with all that was done with it. */
const recordOf = (
  form: LogisticsOrderForm,
  time: number,
  more: Partial<LogisticsOrder> = {},
): LogisticsOrder => ({
  ...form,
  logisticsOrderNo: `WL${form.id}`,
  freightPrice: 12 + totalOf(form.detailList, 'weight') * 2,
  totalCarton: totalOf(form.detailList, 'carton'),
  totalWeight: totalOf(form.detailList, 'weight'),
  totalVolume: totalOf(form.detailList, 'volume'),
  logisticsOrderLogList: [
    {type: 1, status: '已提交', operatorRoleName: '采购商', operateTime: time, remark: ''},
    {
      type: 2,
      status: objectionTo(form) ? '不接受' : '已确认',
      operatorRoleName: '物流服务商',
      operateTime: time + 3_600_000,
      remark: objectionTo(form) ?? '次日上午上门取件',
    },
  ],
  ...more,
});

/** The parcel in which goods of a purchase order came. */
function parcelRecord(order: HeldOrder, code: string): LogisticsOrder {
  const parcel = order.deliveries.find(({logisticsNo}) => logisticsNo === code)!;
  const sent = parcel.products as {delivered: number}[];
  const time = new Date(String(parcel.deliverTime)).getTime();
  const form: LogisticsOrderForm = {
    id: 0,
    digest: `${order.digest ?? order.orderNo}发货`,
    companyId: carriers[1].id,
    companyName: String(parcel.company),
    settlementWay: carriers[1].settlementWay,
    shipmentOrderId: order.orderId * 10 + Number(parcel.batchNo),
    shipmentOrderCode: `FH${order.orderId}${parcel.batchNo}`,
    relevanceOrderId: order.orderId,
    relevanceOrderCode: order.orderNo,
    shipperAddressId: 0,
    shipperName: order.vendorMemberName,
    shipperPhone: '13605740086',
    shipperFullAddress: '浙江省宁波市鄞州区下应街道下应物流园3号仓',
    receiverMemberId: order.buyerId,
    receiverRoleId: 0,
    receiverMemberName: '',
    receiverAddressId: 0,
    receiverFullAddress: [order.areaName, order.address].filter(Boolean).join(''),
    receiverName: order.consignee ?? '',
    receiverPhone: Number(order.phone ?? 0),
    createType: 2,
    detailList: order.products.map(({productId, name, unit}, index) => ({
      ...{productId, productName: name, categoryName: '', brandName: '', unitName: unit},
      ...figures(sent[index]?.delivered ?? 0),
    })),
  };
  return recordOf(form, time, {logisticsOrderNo: code});
}

function findShipment(id: number, call: Call) {
  for (const held of [...applicationsOf('refund', call), ...applicationsOf('exchange', call)]) {
    const batch = held.returns.find(({logisticsId}) => logisticsId === id);
    if (batch) return {held, batch};
  }
  return undefined;
}

export function logisticsOrderOf(id: number | undefined, code: string, call: Call): LogisticsOrder {
  const order = ordersOf(call).find(({deliveries}) =>
    deliveries.some(({logisticsNo}) => logisticsNo === code),
  );
  if (order) return parcelRecord(order, code);
  const wanted = id || Number(code.replace('WL', ''));
  const found = findShipment(wanted, call);
  if (!found) throw new Refusal('物流单不存在');
  const form = state(call).written.get(wanted) ?? sampleForm(found.held, found.batch);
  return recordOf(form, new Date(found.held.applyTime).getTime());
}

/** A new order, or a better one in place of an order that the company has refused. */
export function saveLogisticsOrder(form: LogisticsOrderForm, call: Call) {
  const kind = form.relevanceType === SHIPMENT.refund.relevanceType ? 'refund' : 'exchange';
  const carrier = carriers.find(({id}) => id === form.companyId);
  if (!carrier) throw new Refusal('物流服务商不存在');
  if (!form.detailList.length) throw new Refusal('请选择物流单明细');
  const short = form.detailList.find(({amount, carton}) => !(amount > 0 && carton > 0));
  if (short) throw new Refusal(`${short.productName} 的数量和箱数必须大于0`);
  const held = applicationOf(kind, form.relevanceOrderId, call);
  const id = form.id || state(call).nextId;
  const carriage = {logisticsId: id, logisticsOrderNo: `WL${id}`, logisticsName: carrier.name};
  addLogistics(held, carriage, objectionTo(form));
  if (!form.id) state(call).nextId++;
  state(call).written.set(id, {...form, id});
}
