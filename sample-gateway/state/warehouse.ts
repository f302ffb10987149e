/**
 * What comes into the buyers' warehouses and leaves them. A return or an exchange has a note for each delivery, with
 * the delivery's id (7601 …); a purchase order has a receipt for each delivery. What the samples have no words for is
 * told from the application or the order behind it.
 */
import type {DeliveryBatch, NoteDetail} from '../../src/api/types/afterSale';
import type {CatalogueGoods} from '../../src/api/types/commodity';
import type {StockBill, WarehouseReceipt} from '../../src/api/types/warehouse';
import {goods} from '../data/goods';
import type {HeldOrder} from '../data/orderStages';
import {shops} from '../data/shops';
import {warehouses} from '../data/warehouse';
import {type Call, kept, Refusal} from '../route';
import {applicationsOf} from './afterSale';
import {categoryName, type HeldApplication, type HeldLine} from './afterSaleRecords';
import {orderOf} from './orders';

/** The kinds whose goods go back. */
export type ReturnKind = 'refund' | 'exchange';

/** The buyer's own catalogue: what he keeps in stock. */
export const stockGoods: CatalogueGoods[] = goods.map(entry => ({
  id: entry.id + 4000,
  name: entry.name,
  code: `HP${entry.id}`,
  type: entry.slogan,
  customerCategory: {name: categoryName(entry.categoryIds)},
  brand: {name: shops.find(({brandId}) => brandId === entry.brandId)?.brand ?? ''},
  unitName: entry.unitName,
  costPrice: Math.round(entry.price * 70) / 100,
  storageCount: entry.stockCount,
}));

/** What the buyer has written on a note, and for a bill the stock that its lines name. */
type Written = Pick<NoteDetail, 'orderAbstract' | 'orderTime' | 'inventoryName' | 'inventoryRole'> & {
  lines?: StockBill['invoicesDetailsList'];
};

const notes = kept(() => new WeakMap<DeliveryBatch, Written>());
const receipts = kept(() => new WeakMap<HeldOrder, Omit<WarehouseReceipt, 'invoicesTypeId'>>());

export const keepNote = (batch: DeliveryBatch, written: Written, call: Call) =>
  void notes(call).set(batch, written);

const writtenOn = (held: HeldApplication, batch: DeliveryBatch, call: Call): Written =>
  notes(call).get(batch) ?? {
    orderAbstract: `${held.applyAbstract}第${batch.batch}批`,
    orderTime: new Date(held.applyTime).getTime(),
    inventoryName: warehouses[0].name,
    inventoryRole: warehouses[0].principal,
  };

/** A delivery of the caller's returns or exchanges: of goods that go back, or of those that come for them. */
export function findDelivery(kind: ReturnKind, side: 'returns' | 'replacements', id: number, call: Call) {
  for (const held of applicationsOf(kind, call)) {
    const batch = held[side].find(({deliveryId}) => deliveryId === id);
    if (batch) return {held, batch};
  }
  throw new Refusal('单据不存在');
}

const lineOf = ({lines}: HeldApplication, productId: number) =>
  lines.find(line => Number(line.productId) === productId) as HeldLine;

/** The note of one delivery. */
export function noteOf({held, batch}: ReturnType<typeof findDelivery>, call: Call): NoteDetail {
  const {lines: _, ...written} = writtenOn(held, batch, call);
  const isRefund = held.kind === 'refund';
  return {
    ...written,
    goodsDetailDeliveryList: batch.detailList.map(({productId, count, storageCount}) => {
      const {orderNo, productName, category, brand, unit, skuPic, purchasePrice, detailId, ...line} = lineOf(
        held,
        productId,
      );
      return {
        ...{orderNo, productId, productName, category, brand, unit, skuPic, purchasePrice, storageCount},
        ...(isRefund
          ? {returnGoodsId: detailId, returnCount: line.count, returnDeliveryCount: count}
          : {
              replaceGoodsId: detailId,
              replaceDetailId: detailId,
              replaceCount: line.count,
              replaceDeliveryCount: count,
            }),
      };
    }),
  };
}

const RETURN = {invoicesTypeId: 5, relevanceInvoices: 3};
const EXCHANGE = {invoicesTypeId: 11, relevanceInvoices: 2};

/** The note of a delivery that goes back, as the warehouse has it. */
export function billOf({held, batch}: ReturnType<typeof findDelivery>, call: Call): StockBill {
  const {orderAbstract, orderTime, inventoryName, inventoryRole, lines} = writtenOn(held, batch, call);
  const {back, applyNo, supplierName, parentMemberId, parentMemberRoleId} = held;
  return {
    ...(held.kind === 'refund' ? RETURN : EXCHANGE),
    invoicesAbstract: orderAbstract,
    transactionTime: orderTime,
    inventoryId: warehouses.find(({name}) => name === inventoryName)?.id ?? 0,
    inventoryName,
    inventoryRole,
    orderNo: applyNo,
    memberName: supplierName,
    supplyMembersName: supplierName,
    supplyMembersId: parentMemberId,
    supplyMembersRoleId: parentMemberRoleId,
    deliveryType: back.deliveryType ?? 0,
    deliveryAddresId: back.receiveId ?? 0,
    receiverName: back.receiveUserName ?? '',
    fullAddress: back.receiveAddress ?? '',
    phone: back.receiveUserTel ?? '',
    invoicesDetailsList:
      lines ??
      batch.detailList.map(({productId, productName, count}, index) => {
        const {orderNo, category, brand, unit, purchasePrice, purchaseCount, orderRecordId} = lineOf(
          held,
          productId,
        );
        return {
          ...{id: batch.deliveryId * 10 + index, itemNo: `HP${productId}`, itemName: productName},
          ...{orderNo, category, brand, unit, productName, productId},
          goodsId: productId + 4000,
          specifications: category,
          costPrice: Math.round(purchasePrice * 70) / 100,
          price: purchasePrice,
          productCount: purchaseCount,
          storageCount: 0,
          shipmentQuantity: count,
          invoicesId: orderRecordId,
        };
      }),
  };
}

export const keepReceipt = (
  order: HeldOrder,
  receipt: Omit<WarehouseReceipt, 'invoicesTypeId'>,
  call: Call,
) => void receipts(call).set(order, receipt);

const PURCHASE_RECEIPT = 1;

/** The receipt of one delivery of a purchase order, whose id is the order's and one digit. */
export function receiptOf(deliveryId: number, call: Call): WarehouseReceipt {
  const order = orderOf(Math.floor(deliveryId / 10), call);
  const delivery = order.deliveries.find(({batchNo}) => batchNo === deliveryId % 10);
  if (!delivery) throw new Refusal('入库单不存在');
  const written = receipts(call).get(order);
  if (written) return {...written, invoicesTypeId: PURCHASE_RECEIPT};
  const sent = delivery.products as {delivered: number}[];
  return {
    invoicesTypeId: PURCHASE_RECEIPT,
    relevanceInvoices: 1,
    invoicesAbstract: `${order.digest ?? order.orderNo}入库`,
    transactionTime: new Date(String(delivery.deliverTime)).getTime(),
    inventoryId: warehouses[0].id,
    inventoryRole: warehouses[0].principal,
    supplyMembersName: order.vendorMemberName,
    supplyMembersId: order.vendorMemberId,
    supplyMembersRoleId: order.vendorRoleId,
    deliveryType: 1,
    deliveryAddresId: 0,
    receiverName: order.consignee ?? '',
    fullAddress: [order.areaName, order.address].filter(Boolean).join(''),
    phone: order.phone ?? '',
    invoicesDetailsOrderResponses: order.products.map(({orderProductId, name, refPrice}, index) => ({
      id: orderProductId,
      itemName: name,
      productName: name,
      productCount: sent[index]?.delivered ?? 0,
      price: Math.round(Number(refPrice) * (sent[index]?.delivered ?? 0) * 100) / 100,
    })),
  };
}
