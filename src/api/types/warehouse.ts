import type {Flag, Milliseconds} from './common';

export type Warehouse = {
  id: number;
  name: string;
  /** Who is in charge. */
  principal: string;
  address?: string;
};

type StockBillBase = {
  invoicesAbstract: string;
  inventoryId: number;
  inventoryRole: string;
  transactionTime: Milliseconds;
  /** The kind: 5 return delivery, 8 receipt of an exchange, 11 return delivery of an exchange. */
  invoicesTypeId: number;
  /** The document behind it: 1 purchase order, 2 exchange, 3 return. */
  relevanceInvoices: number;
  orderNo: string;
  memberName: string;
  supplyMembersName: string;
  supplyMembersId: number;
  supplyMembersRoleId: number;
  deliveryType: number;
  /** Spelt so by the gateway. */
  deliveryAddresId: number;
  receiverName: string;
  fullAddress: string;
  phone: string;
};

type StockBillGoods = {
  itemNo: string;
  orderNo: string;
  goodsId: number;
  specifications: string;
  category: string;
  brand: string;
  unit: string;
  costPrice: number;
  productName: string;
  productId: number;
  price: number;
  productCount: number;
  /** What comes into the warehouse, and what leaves it. */
  storageCount: number;
  shipmentQuantity: number;
};

export type StockBillForm = StockBillBase & {
  /** The code of the kind, as in "S005". */
  invoicesTypeCode: string;
  source: number;
  relevanceInvoicesId: number;
  invoicesDetailsRequests: (StockBillGoods & {
    goodsName: string;
    productModel: string;
    relationInvoicesId: number;
  })[];
};

export type StockBill = StockBillBase & {
  inventoryName: string;
  invoicesDetailsList?: (StockBillGoods & {id: number; itemName: string; invoicesId: number})[];
};

/** A warehouse receipt, as the purchase order shows it. */
export type WarehouseReceipt = Omit<StockBillBase, 'orderNo' | 'memberName'> & {
  invoicesDetailsOrderResponses: {
    id: number;
    itemName: string;
    productName: string;
    productCount: number;
    price: number;
  }[];
};

/** A line that has no product of the order yet has product 0. */
export type WarehouseReceiptLine = Omit<StockBillGoods, 'orderNo' | 'shipmentQuantity' | 'productName'> & {
  goodsName: string;
  productName: string | null;
  /** The order's line. */
  relationInvoicesId: number;
};

/** A warehouse receipt, as the buyer writes it. What the order doesn't tell goes out empty. */
export type WarehouseReceiptForm = Partial<Omit<StockBillBase, 'invoicesTypeId' | 'memberName'>> & {
  inventoryName: string;
  isDefault?: Flag;
  relevanceInvoicesId: number;
  source: number;
  invoicesDetailsRequests: WarehouseReceiptLine[];
};
