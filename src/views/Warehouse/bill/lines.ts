import type {CatalogueGoods} from '@/api/types/commodity';
import type {WarehouseReceiptLine} from '@/api/types/warehouse';
import {multiplyMoney, roundMoney} from '@/services/money';
import type {BillableGoods, BillLine} from '../routes';

const NO_GOODS: BillableGoods = {
  productId: 0,
  productName: '',
  productPrice: 0,
  purchaseCount: 0,
  productRecordId: 0,
  orderNo: '',
};

/** A new line for goods of the buyer's own catalogue. It doesn't stand for goods of the order yet. */
export const lineOf = (goods: CatalogueGoods, billId: number): BillLine => ({
  billId,
  goodId: goods.id,
  goodName: goods.name,
  goodCode: goods.code,
  goodSpecifications: goods.type,
  goodCategory: goods.customerCategory?.name ?? '',
  goodBrand: goods.brand?.name ?? '',
  goodUnit: goods.unitName,
  goodCostPrice: goods.costPrice,
  ...NO_GOODS,
  count: 1,
  amount: 0,
});

export const withCount = (line: BillLine, count: number): BillLine => ({
  ...line,
  count,
  amount: roundMoney(multiplyMoney(count, line.productPrice)),
});

/** The line stands for these goods of the order from now on, and for no more of them than were bought. */
export const standFor = (line: BillLine, goods: BillableGoods, count = line.count): BillLine =>
  withCount({...line, ...goods}, Math.min(count, goods.purchaseCount));

/** One kind of stock can stand for one line of the order only once. */
export const isRepeated = (lines: BillLine[], {goodId}: BillLine, {productRecordId}: BillableGoods) =>
  lines.some(line => line.goodId === goodId && line.productRecordId === productRecordId);

/** A line as the receipt of a purchase order has it. */
export const receiptLineOf = (line: BillLine): WarehouseReceiptLine => ({
  brand: line.goodBrand,
  category: line.goodCategory,
  costPrice: line.goodCostPrice,
  goodsId: line.goodId,
  goodsName: line.goodName,
  itemNo: line.goodCode,
  specifications: line.goodSpecifications,
  storageCount: line.count,
  unit: line.goodUnit,
  relationInvoicesId: line.productRecordId,
  productId: Number(line.productId),
  productName: line.productName || null,
  productCount: line.purchaseCount,
  price: line.productPrice,
});

export const billLineOf = (line: WarehouseReceiptLine, index: number): BillLine =>
  withCount(
    {
      billId: index + 1,
      goodId: line.goodsId,
      goodName: line.goodsName,
      goodCode: line.itemNo,
      goodSpecifications: line.specifications,
      goodCategory: line.category,
      goodBrand: line.brand,
      goodUnit: line.unit,
      goodCostPrice: line.costPrice,
      productId: line.productId,
      productName: line.productName ?? '',
      productPrice: line.price,
      purchaseCount: line.productCount,
      productRecordId: line.relationInvoicesId,
      orderNo: '',
      count: 0,
      amount: 0,
    },
    line.storageCount,
  );
