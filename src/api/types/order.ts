import type {CommodityLogistics} from './commodity';
import type {Digits, Flag, Milliseconds, Paging} from './common';
import type {InvoiceTitle} from './invoice';
import type {WarehouseReceiptForm} from './warehouse';
import type {WorkflowRecord, WorkflowStep} from './workflow';

/** The vendor of goods or of an order: a member in one of its roles. */
export type Vendor = {vendorMemberId: number; vendorRoleId: number};

/** Goods of one vendor that an order is going to hold. */
export type VendorProducts = Vendor & {
  products: {productId: number; skuId: number; freightType?: number; crossBorder: boolean}[];
};

export type PayWay = {
  /** The group: 1 online, 10 points. */
  payType: number;
  payTypeName: string;
  /**
   * 1 Alipay, 2 WeChat, 4 balance, 5 bank transfer, 6 credit, 7, 8, 9 and 18 at the gateway,
   * 11 WeChat mini program, 12 Alipay web page, 13 and 15 with an SMS code, 17 web page.
   */
  payChannel: number;
  payChannelName: string;
  fundMode?: number;
  /** The points that the buyer has left, where he can pay with some. */
  payAll?: number;
};

export type PaymentFindResult = {
  /** The buyer must choose a pay way before the order is sent. */
  required: boolean;
  payTypes: PayWay[];
  /** The instalments; a rate of 0.3 is due at the first of them. */
  payNodes: {payNode: string; payRate: number}[];
};

/** When a vendor delivers. */
export type DeliveryDateRules = {
  /** The buyer may choose a date. */
  appointmentDay: boolean;
  /** How many days ahead it may lie. */
  days: number;
  /** True: a date and one of the ranges; false: a date and a time. */
  deliveryTime: boolean;
  paramList: {startTime: string; endTime: string}[];
};

type Deduction = Vendor & {
  vendorName: string;
  /** 0: the platform's points; else the vendor's member points. */
  relType: number;
  deductionRate: number;
};

export type PointsDeductionRow = Deduction & {
  currentPoint: number;
  enablePoint: number;
  enableDeductionAmount: number;
};

export type OrderProduct = Vendor & {
  vendorMemberName: string;
  supplyMemberId?: number;
  supplyRoleId?: number;
  supplyMemberName?: string;
  productId: number;
  storeId?: number;
  skuId: number;
  name: string;
  brand?: string;
  unit: string;
  logo: string;
  price: number;
  refPrice: number;
  discount?: number;
  quantity: number;
  stock?: number;
  tax: boolean;
  taxRate?: number;
  deliveryType: number;
  priceType: number;
  category?: string;
  spec: string;
  stockId?: number;
  /** The line's id in the purchase list; 0 for goods bought at once. */
  cartId?: number;
  promotions?: {
    recordId: number | '';
    promotionId: number;
    name: string;
    promotionType: number;
    belongType: number;
    startTime: string;
    expireTime: string;
  }[];
  /** 1 and 2 main line and part of a set meal, 3 and 4 of an exchange purchase, 0 anything else. */
  promotionType: number;
  parentSkuId: number | null;
  groupNo: number | string;
  address?: string;
  receiver?: string;
  phone?: string;
  logisticsTemplateId: number | '';
  freightType?: number;
  weight: string;
  addressId: number | '';
  crossBorder: boolean;
};

/** An order to be created. Amounts are texts with two decimals. */
export type OrderCreateRequest = {
  /** Of an order from a quotation; an empty text otherwise, like the vendor. */
  quoteId: number | '';
  quoteNo: string;
  vendorMemberId: number | '';
  vendorRoleId: number | '';
  vendorMemberName: string;
  shopId: number;
  shopType: number;
  shopName: string;
  shopEnvironment: 4;
  /** 0 each when no pay way was chosen. */
  payType: number;
  payChannel: number;
  freight: number | string;
  taxes: number | string;
  promotionAmount: string;
  couponAmount: string;
  totalAmount: string;
  consignee: Consignee | null;
  invoice: OrderInvoiceRequest | null;
  /** Where the buyer fetches the goods. */
  storeId: number | '';
  products: OrderProduct[];
  deliverTimes: (Vendor & {deliverTime: string | null; remark?: string})[];
  coupons: (Vendor & {
    skuId?: number;
    couponId: number;
    name: string;
    couponType: number;
    belongType: number;
    amount: number;
    startTime: string;
    expireTime: string;
  })[];
  deductions: (Deduction & {usedPoint: number; amount: number})[];
};

type Consignee = {
  consigneeId: number;
  consignee: string;
  provinceCode: string;
  cityCode: string;
  districtCode: string;
  streetCode?: string;
  address: string;
  postalCode?: string;
  countryCode: 86;
  phone: string;
  telephone?: string;
  defaultConsignee: Flag;
};

type OrderInvoiceRequest = {
  invoiceId: number;
  invoiceKind: number;
  invoiceType: number;
  title: string;
  taxNo?: string;
  bank?: string;
  account?: string;
  address?: string;
  phone?: string;
  defaultInvoice: Flag;
};

export type OrderCreateResult = {
  orderIds: number[];
  paymentRequired: boolean;
  payType: number;
  payChannel: number;
  payChannelName: string;
  payAmount: number;
  batchNo: number;
  fundMode: number;
  tradeNo: string;
};

/** Pays orders. Some channels send the whole order message along. */
export type BuyerPayRequest = {
  orderIds: number[];
  payType: number;
  payChannel: number;
  batchNo: number;
  fundMode?: number;
  /** Encrypted. */
  payPassword?: string;
  /** Addresses of the bank-transfer vouchers. */
  vouchers?: string[];
  weChatCode?: string;
  [field: string]: unknown;
};

export type BuyerPayResult = {
  /** WeChat parameters as JSON, an Alipay order behind "?", or the address of a payment page. */
  codeUrl: string;
  tradeNo: string;
};

/** An order for goods that are paid with points. */
export type PointsOrderRequest = Vendor & {
  vendorMemberName: string;
  storeId: number | null;
  /** The points mall; its fields are missing when there is none. */
  shopType?: number;
  shopId?: number;
  shopName?: string;
  shopEnvironment: 4;
  hasInvoice: false;
  /** Only for goods that can be sent. */
  consignee?: {
    consigneeId: number;
    consignee: string;
    provinceCode: string;
    cityCode: string;
    districtCode: string;
    address: string;
    /** Spelt so by the gateway. */
    posttalCode?: string;
    phone: string;
    countryCode: '+86';
  } | null;
  product: {
    productId: number;
    skuId: number;
    name: string;
    category?: string;
    brand?: string;
    logo: string;
    spec: string;
    price: number;
    quantity: number;
    unit: string;
    deliveryType: number;
    weight?: number;
    logisticsTemplateId?: number;
    address?: string;
    receiver?: string;
    phone?: string;
  };
};

export type PointsPayRequest = {
  orderIds: number[];
  batchNo: number;
  payChannel: number;
  payType: number;
  /** 1 platform points, 2 the vendor's member points. */
  fundMode: 1 | 2;
  /** Encrypted. */
  payPassword: string;
};

/** Narrows the buyer's order lists; a filter that isn't set is an empty text. */
export type BuyerOrderQuery = Paging & {
  keyword?: string;
  outerStatus?: Digits;
  innerStatus?: Digits;
  startDate?: string;
  endDate?: string;
  dateId?: Digits;
};

export type StatusOption = {id: number; text: string};

type OrderAction =
  | 'Submit'
  | 'Cancel'
  | 'AfterSales'
  | 'Comment'
  | 'GradeOne'
  | 'GradeTwo'
  | 'Pay'
  | 'Reception'
  | 'ConfirmReception'
  | 'Receive'
  | 'Invite'
  | 'ModifyDeliverTime'
  | 'BuyAgain'
  | 'Refund'
  | 'Delete';

/** An order of the buyer. Amounts are texts with two decimals, times are "YYYY-MM-DD hh:mm:ss". */
export type BuyerOrder = Vendor & {
  /** What the buyer can do with the order: `showPay`, `showCancel`, and so on. */
  [action in `show${OrderAction}`]?: boolean;
} & {
  orderId: number;
  orderNo: string;
  quoteNo?: string;
  digest?: string;
  /** 10 and 11: paid with points. */
  orderMode: number;
  /** 1 to submit, 6 and 8 to pay, 11 and 13 to receive, 100 and 101 closed. */
  outerStatus: number;
  outerStatusName: string;
  /** 2 first audit, 4 second audit. */
  innerStatus: number;
  shopId: number;
  shopName: string;
  storeId?: number;
  logo: string;
  vendorMemberName: string;
  /** Above 0: the order belongs to a group purchase. */
  groupId?: number;
  /** 1 and 2 the group is under way, 3 it failed, 4 it succeeded. */
  promotionStatus?: number;
  consignee?: string;
  phone?: string;
  areaName?: string;
  address?: string;
  totalAmount: string;
  productAmount: string;
  taxes: string;
  freight: string;
  promotionAmount: string;
  couponAmount: string;
  deductionAmount: string;
  createTime: string;
  payTime?: string;
  deliverTime?: string;
  receiptTime?: string;
  archiveTime?: string;
  /** The delivery time the buyer wants. */
  deliverDate?: string;
  payChannelName?: string;
  payTimes?: number;
  payTag?: number;
  payments: BuyerOrderPayment[];
  requirement?: {remark?: string; pack?: string};
  invoiceTitle?: string;
  invoice?: OrderInvoice;
  products: BuyerOrderProduct[];
  deliveries: BuyerOrderDelivery[];
  quantities?: number;
};

export type BuyerOrderProduct = {
  orderProductId: number;
  productId: number;
  skuId: number;
  name: string;
  spec: string;
  logo: string;
  price: string;
  refPrice: string;
  unit: string;
  quantity: number;
  priceType: number;
  deliverType: number;
  receiver?: string;
  phone?: string;
  address?: string;
};

export type BuyerOrderPayment = {
  /** This instalment is due now. */
  showPay: boolean;
  payAmount: string;
  batchNo: number;
  payType: number;
  payChannel: number;
  payChannelName: string;
  payNode: string;
  tag: number;
  innerStatusName: string;
  /** In percent. */
  payRate: number;
  payTime?: string;
  vouchers?: string[];
};

/** Goods that were sent together. */
export type BuyerOrderDelivery = {
  batchNo: number;
  /** The buyer can confirm that it has come. */
  showReceive: boolean;
  innerStatusName: string;
  /** The parcel's tracking number. */
  logisticsNo?: string;
  company?: string;
  deliverTime?: string;
  receiptTime?: string;
  /** Opens the locker or counter where the buyer fetches it. */
  selfCode?: string;
  /** Address of the picture of the signed receipt. */
  receiveBill?: string;
  products: {
    deliveryProductId: number;
    logo: string;
    name: string;
    spec: string;
    unit: string;
    delivered: number;
    received: number;
  }[];
};

export type OrderInvoice = {
  invoiceKind: number;
  invoiceKindName: string;
  invoiceTypeName: string;
  title: string;
  taxNo?: string;
  bank?: string;
  account?: string;
  address?: string;
  phone?: string;
};

/** The same order as the workbench's documents read it. */
export type PurchaseOrder = {
  id: number;
  orderNo: string;
  quotationNo?: string;
  /** The order's summary. */
  orderThe: string;
  /** 1 to 8, from a purchase by inquiry to an exchange of channel points. */
  type: number;
  supplyMembersName: string;
  supplyMembersId: number;
  supplyMembersRoleId: number;
  createMemberId?: number;
  createRoleId?: number;
  createTime: Milliseconds | string;
  /** State between buyer and supplier, and the buyer's own. */
  externalState: number;
  interiorState: number;
  processEnum?: number;
  actinityNo?: string;
  actinityName?: string;
  actinityTimeStart?: Milliseconds;
  actinityTimeEnd?: Milliseconds;
  deliveryType: number;
  deliveryTime?: Milliseconds;
  fullAddress?: string;
  deliveryAddresId?: number;
  isDefault?: Flag;
  phone?: string;
  receiverName?: string;
  pickUpAddress?: string;
  needTheInvoice?: Flag;
  theInvoiceInfo?: Partial<InvoiceTitle>;
  theInvoiceId?: number;
  taxNo?: string;
  pageRequire?: string;
  restsRequire?: string;
  sumPrice: number;
  amount: number;
  freight: number;
  preferentialDeduction: number;
  alreadyPay?: number;
  orderProductRequests: PurchaseOrderProduct[];
  paymentInformationResponses: Instalment[];
  electronicContractName?: string;
  electronicContractUrl?: string;
  signatureLogId?: number;
  externalWorkflowFlowRecordLogResponses: WorkflowStep[];
  interiorWorkflowFlowRecordLogResponses: WorkflowStep[];
  externalProcurementOrderLogResponses: WorkflowRecord[];
  interiorProcurementOrderLogResponses: WorkflowRecord[];
  orderDeliveryDetailsResponses?: OrderDeliveryBatch[];
  /** Delivery by hand: shipping address, time, logistics number and company. */
  name?: string;
  deliverTime?: Milliseconds;
  deliverNo?: string;
  logisticsCompany?: string;
} & Partial<
  // What a warehouse receipt of the order starts from.
  Pick<
    WarehouseReceiptForm,
    | 'inventoryId'
    | 'inventoryRole'
    | 'invoicesAbstract'
    | 'invoicesDetailsRequests'
    | 'source'
    | 'transactionTime'
  >
>;

export type PurchaseOrderProduct = {
  id: number;
  productId?: number;
  productName: string;
  category?: string;
  brand?: string;
  unit: string;
  price: number;
  purchaseCount: number;
  taxInclusive?: boolean;
  memberPrice?: number;
  money?: number;
  deliveryType?: number;
  logistics?: CommodityLogistics;
  imgUrl?: string;
};

/** One payment of a purchase order's plan. */
export type Instalment = {
  id: number;
  orderId: number;
  payNode: string;
  payCount: number;
  /** In percent. */
  payRatio: number;
  payPrice: number;
  /** 1 online, 2 bank transfer, 3 credit, 4 cash on delivery. */
  payWay: number;
  payWayName?: string;
  /** 1 Alipay, 2 WeChat, 3 UnionPay, 4 balance, 5 bank transfer, 6 credit, 7 cash on delivery. */
  channel: number;
  /** 1 to pay, 2 to confirm, 3 received, 4 not received. */
  externalState: number;
  /** 1: the platform collects the money. */
  ruleConfigurationId?: number;
  /** JSON list of the vouchers' addresses. */
  payOrderUrls?: string;
};

/** Goods of a purchase order that were sent together. */
export type OrderDeliveryBatch = {
  id: number;
  deliveryBatch: number;
  /** Delivery note: 1 to add, 2 to confirm. 3 receipt to add, 4 goods to confirm, 5 and 6 return slip. */
  interiorState: number;
  orderDeliveryProducts: {
    productName: string;
    purchaseCount: number;
    deliverGoodsCount: number;
    differenceCount: number;
    storageCount: number;
  }[];
  deliveryNo?: string;
  deliveryTime?: Milliseconds;
  logisticsNo?: string;
  logisticsCompanyName?: string;
  storageNo?: string;
  storageTime?: Milliseconds;
};

/** A purchase order as a row of the workbench's lists. */
export type PurchaseOrderRow = {
  id: number;
  logoUrl?: string;
  supplyMembersName: string;
  interiorState: number | null;
  externalState: number | null;
  type: number;
  /** Spelt so by the gateway. */
  productDateilss: PurchaseOrderProduct[];
  sumPrice: number;
  signatureLogId?: number;
  /** Payments made, and payments planned. */
  currentPayments?: number;
  sum?: number;
  /** The delivery whose warehouse receipt waits for its audit. */
  orderDeliveryDetailsId?: number;
  receivingTimes?: number;
};

/** An order with the goods that can still be repaired, returned or exchanged. */
export type AfterSaleOrder = Vendor & {
  orderId: number;
  orderNo: string;
  orderType: number;
  contractId?: number;
  contractNo?: string;
  vendorMemberName: string;
  shopId: number;
  logo: string;
  products: {
    /** The order line. */
    productId: number;
    productNo: string;
    name: string;
    category: string;
    brand: string;
    unit: string;
    price: number;
    quantity: number;
    logo: string;
    processKey: string;
    tax: boolean;
    taxRate?: number;
    skuId: number;
    /** How many pieces have been sent back, and repaired, already; nothing where none were. */
    returnCount?: number;
    maintainCount?: number;
    quotedProductNo?: string;
    quotedName?: string;
    quotedSpec?: string;
    quotedCategory?: string;
    quotedBrand?: string;
  }[];
};

/** A payment of an order that goods are returned from. */
export type OrderPayment = PayWay & {
  paymentId: number;
  batchNo: number;
  payNode: string;
  /** As a fraction. */
  payRate: number;
  payAmount: number;
  payTime?: string;
  fundMode: number;
  tradeNo: string;
};

/** A sale of the same goods. */
export type Transaction = {
  logo?: string;
  buyerMemberName: string;
  createTime: string;
  quantity: number;
  unit: string;
};

/** A purchase order that is made from a quotation. */
export type PurchaseOrderForm = {
  shopId?: number;
  orderModel: 6;
  orderThe: string;
  quotationNo: string;
  memberName: string;
  supplyMembersName: string;
  supplyMembersId: number;
  supplyMembersRoleId: number;
  fullAddress?: string;
  fullAddressId?: number;
  receiverName?: string;
  phone?: string;
  isDefault?: Flag;
  theInvoiceInfo?: Partial<InvoiceTitle>;
  theInvoiceId?: number;
  needTheInvoice?: Flag;
  deliveryTime?: Milliseconds;
  pageRequire?: string;
  restsRequire?: string;
  orderProductRequests: PurchaseOrderProduct[];
  paymentInformationResponses: Partial<Instalment>[];
};
