import type {Journey, ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import type {StockBillForm} from '@/api/types/warehouse';
import type {BillEntry} from '../bill/BillForm';
import type {BillOriginRecord} from '../bill/BillOrigin';
import {BILL_TYPE, BILL_TYPE_EXCHANGE_RECEIPT} from '../bill/types';
import type {BillableGoods, BillLine, WarehouseParams} from '../routes';

/** Made by the buyer, not by the platform. */
const OWN_SOURCE = 2;

type Params = WarehouseParams['AddBill'];

export type Application = ReturnApplication | ReplaceApplication;

/** Goods that come in are on their way from the supplier, those that leave on the way to him. */
export function originOf(application: Application, {invoicesTypeId, relevanceInvoices}: Params) {
  const isReceipt = invoicesTypeId === BILL_TYPE_EXCHANGE_RECEIPT && 'replaceGoodsAddress' in application;
  const way: Journey = (isReceipt ? application.replaceGoodsAddress : application.returnGoodsAddress) ?? {};
  const {applyNo, supplierName, parentMemberId, parentMemberRoleId} = application;
  return {
    relevanceInvoices,
    invoicesTypeId,
    orderNo: applyNo,
    memberName: supplierName,
    supplyMembersName: supplierName,
    supplyMembersId: parentMemberId,
    supplyMembersRoleId: parentMemberRoleId,
    deliveryType: way.deliveryType ?? 0,
    fullAddress: (isReceipt ? way.sendAddress : way.receiveAddress) ?? '',
    receiverName: (isReceipt ? way.sendUserName : way.receiveUserName) ?? '',
    phone: (isReceipt ? way.sendUserTel : way.receiveUserTel) ?? '',
    deliveryAddresId: (isReceipt ? way.sendId : way.receiveId) ?? 0,
  } satisfies BillOriginRecord & Partial<StockBillForm>;
}

export const billableOf = ({goodsDetailList}: Application): BillableGoods[] =>
  (goodsDetailList ?? []).map(
    ({productId, productName, purchasePrice, purchaseCount, orderRecordId, orderNo}) => ({
      productId,
      productName,
      productPrice: purchasePrice,
      purchaseCount,
      productRecordId: orderRecordId,
      orderNo,
    }),
  );

const goodsOf = (line: BillLine, direction: '+' | '-'): StockBillForm['invoicesDetailsRequests'][number] => ({
  itemNo: line.goodCode,
  orderNo: line.orderNo,
  goodsId: line.goodId,
  goodsName: line.goodName,
  specifications: line.goodSpecifications,
  productModel: line.goodSpecifications,
  category: line.goodCategory,
  brand: line.goodBrand,
  unit: line.goodUnit,
  costPrice: line.goodCostPrice,
  productName: line.productName,
  productId: Number(line.productId),
  price: line.productPrice,
  productCount: line.purchaseCount,
  storageCount: direction === '+' ? line.count : 0,
  shipmentQuantity: direction === '-' ? line.count : 0,
  relationInvoicesId: line.productRecordId,
});

/** The bill as it is sent. */
export function stockBillOf(
  {invoicesTypeId, relevanceInvoicesId, source = OWN_SOURCE}: Params,
  origin: ReturnType<typeof originOf>,
  {lines, inventoryName: _, transactionTime = Date.now(), ...entry}: BillEntry,
): StockBillForm {
  const {code, direction} = BILL_TYPE[invoicesTypeId]!;
  return {
    ...origin,
    ...entry,
    transactionTime,
    invoicesTypeCode: code,
    source,
    relevanceInvoicesId,
    invoicesDetailsRequests: lines.map(line => goodsOf(line, direction)),
  };
}
