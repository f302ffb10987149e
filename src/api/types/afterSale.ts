import type {Digits, Milliseconds, Paging} from './common';

/** Asks for the applications that wait for one step. A status of "0" stands for all. */
export type StepQueueQuery = Paging & {
  applyNo?: string;
  applyAbstract?: string;
  startTime?: string;
  endTime?: string;
  supplierName?: string;
  consumerName?: string;
  innerStatus?: Digits;
  outerStatus?: Digits;
};

/** Asks for the buyer's applications; times are "YYYY-MM-DD HH:mm:ss". */
export type RecordsQuery = Paging & {
  keyword?: string;
  applyAbstract?: string;
  startTime?: string;
  endTime?: string;
  innerStatus?: Digits;
  outerStatus?: Digits;
};

export type StatusLists = Record<'innerStatusList' | 'outerStatusList', {status: number; name: string}[]>;

export type Reason = {id: number; text: string};

/** Names an application, or one delivery of it. */
export type DataId = {dataId: Digits};

export type Evaluation = {
  /** 1 to 5. */
  level: number;
  content: string;
};

export type Attachment = {fileName: string; filePath: string};

type Supplier = {supplierMemberId: number; supplierRoleId: number};

/** The shop that a new application belongs to. */
type ApplicationShop = {shopId?: number; shopLogo?: string; shopName?: string};

type Application = {
  applyNo: string;
  applyAbstract: string;
  applyTime: string;
  supplierName: string;
  /** The supplier's member and role. */
  parentMemberId: number;
  parentMemberRoleId: number;
  shopName: string;
  orderType: number;
  taskType: number;
  /** The buyer's own step. */
  innerStatus: number;
  innerStatusName: string;
  /** The state between buyer and supplier. */
  outerStatus: number;
  outerStatusName: string;
  outerTaskList: {taskName: string; roleName: string; isExecute: boolean}[];
  faultFileList: Attachment[];
  evaluate?: Evaluation;
};

export type RepairApplication = Application & {
  applyId: number;
  /** Spelt so by the gateway. */
  repaireReason: string;
  /** An address record as JSON text. */
  repairAddress: string;
  outerRecordList?: OperationRecord[];
};

/** How goods travel, and between which addresses. */
export type Journey = {
  /** 1 logistics, 2 self pickup, 3 no delivery. */
  deliveryType?: number;
  sendId?: number;
  sendAddress?: string;
  sendUserName?: string;
  sendUserTel?: string;
  receiveId?: number;
  receiveAddress?: string;
  receiveUserName?: string;
  receiveUserTel?: string;
};

type GoodsLine = {
  orderRecordId: number;
  orderId?: number;
  orderNo: string;
  productId: number | string;
  productName: string;
  category: string;
  brand: string;
  unit: string;
  skuPic?: string;
  purchasePrice: number;
  purchaseCount: number;
  purchaseAmount?: number;
  receiveCount?: number;
  /** 1: the goods must go back. */
  isNeedReturn?: number;
  noDeliveryCount?: number;
};

/** A payment of the order, with what of it is refunded for one goods line. */
export type PaymentNode = {
  payId: number;
  payCount: number;
  payNode: string;
  /** In percent. */
  payRatio: number;
  payAmount: number;
  payWay: number;
  payWayName?: string;
  channel: number;
  channelName?: string;
  refundAmount: number;
  payTime?: string;
  payRuleId: number;
  externalState: number;
  transactionPayId: string;
};

export type ReturnGoodsLine = GoodsLine & {
  returnDetailId: number;
  returnCount: number;
  returnReason?: string;
  refundAmount?: number;
  payList?: PaymentNode[];
};

export type ReplaceGoodsLine = GoodsLine & {
  detailId: number;
  replaceCount: number;
  replaceReason?: string;
};

/** Goods of an application that travel together. */
export type DeliveryBatch = {
  batch: number;
  deliveryId: number;
  deliveryNo?: string;
  deliveryNoId?: number;
  deliveryTime?: string;
  shipperFullAddress?: string;
  logisticsId?: number;
  logisticsOrderNo?: string;
  logisticsName?: string;
  storageNo?: string;
  storageId?: number;
  storageTime?: string;
  /** 1 to ship, 2 shipped, 3 received, 4 receipt confirmed. */
  innerStatus: number;
  innerStatusName: string;
  detailList: {
    productId: number;
    productName: string;
    unit: string;
    skuPic?: string;
    count: number;
    deliveryCount: number;
    storageCount: number;
  }[];
};

/** One refund of a goods line. */
export type RefundBatch = {
  refundId: number;
  payCount: number;
  payNode: string;
  payWayName: string;
  /** 5: paid offline. */
  channel: number;
  payAmount: number;
  /** As a fraction. */
  payRatio: number;
  refundAmount: number;
  refundTime?: string;
  /** 1 not refunded, 2 to confirm, 3 not received, 4 received, 5 nothing to refund. */
  outerStatus: number;
  outerStatusName: string;
  payProve?: {fileList: {proveUrl: string}[]};
};

export type RefundLine = Omit<GoodsLine, 'orderRecordId'> & {
  payAmount: number;
  purchaseAmount: number;
  refundAmount: number;
  returnCount: number;
  detailList: RefundBatch[];
};

export type ReturnApplication = Application & {
  returnId: number;
  returnReason: string;
  returnGoodsAddress: Journey;
  goodsDetailList: ReturnGoodsLine[];
  returnDeliveryGoodsList: DeliveryBatch[];
  refundList: RefundLine[];
};

export type ReplaceApplication = Application & {
  replaceId: number;
  replaceReason: string;
  /** The way of the goods that go back, and of those that come in their place. */
  returnGoodsAddress: Journey;
  replaceGoodsAddress: Journey;
  goodsDetailList: ReplaceGoodsLine[];
  returnDeliveryGoodsList: DeliveryBatch[];
  replaceDeliveryGoodsList: DeliveryBatch[];
};

/** Something that was done with an application. */
export type OperationRecord = {
  operate: string;
  operateTime: string;
  opinion?: string;
  roleName?: string;
  operator?: string;
};

/** Goods lines go back as the order gave them, with the count applied for. */
type AppliedGoods = Record<string, unknown>;

/** A `repairId` of 0 makes a new application; so do the other kinds' ids. */
export type RepairForm = Supplier &
  ApplicationShop & {
    repairId: Digits;
    supplierName: string;
    applyAbstract: string;
    repairAddress: string;
    faultFileList: Attachment[];
    repairGoodsList: AppliedGoods[];
    orderType?: number;
    repaireReason?: string;
  };

export type ReturnForm = Supplier &
  ApplicationShop & {
    returnId: Digits;
    supplierMemberName: string;
    applyAbstract: string;
    returnGoodsAddress: Journey;
    proofFileList: Attachment[];
    returnGoodsList: AppliedGoods[];
    taskTypeKey?: string;
    taskType?: number;
    orderType?: number;
    returnReason?: string;
  };

export type ReplaceForm = Supplier &
  ApplicationShop & {
    replaceId: Digits;
    supplierMemberName: string;
    applyAbstract: string;
    returnGoodsAddress: Journey;
    replaceGoodsAddress: Journey;
    proofFileList: Attachment[];
    replaceGoodsList: AppliedGoods[];
    taskTypeKey?: string;
    taskType?: number;
    orderType?: number;
    replaceReason?: string;
  };

/** An application as a row of a step's queue; which ids it has depends on the step. */
export type QueueRow = Pick<
  Application,
  | 'applyAbstract'
  | 'applyTime'
  | 'supplierName'
  | 'innerStatus'
  | 'innerStatusName'
  | 'outerStatus'
  | 'outerStatusName'
> & {
  returnBatch?: number;
  returnDeliveryNo?: string;
  returnDeliveryId?: number;
  returnLogisticsId?: number;
};

export type RepairQueueRow = QueueRow & {applyId: number};
export type ReturnQueueRow = QueueRow & {returnId: number; refundAmount: number; refunded?: number};
export type ReplaceQueueRow = QueueRow & {
  replaceId: number;
  replaceBatch?: number;
  replaceStorageId?: number;
  replaceDeliveryId?: number;
  replaceStorageNo?: string;
};

type RecordRow = {
  shopId: number;
  shopName: string;
  shopLogo: string;
  innerStatus: number;
  outerStatusName: string;
  orderType?: number;
  returnDeliveryId?: number;
  returnLogisticsId?: number;
};

type RecordProduct = Pick<
  GoodsLine,
  'brand' | 'category' | 'productId' | 'productName' | 'skuPic' | 'purchaseCount' | 'purchasePrice' | 'unit'
>;

export type RepairRecordRow = RecordRow & {
  applyId: number;
  productList: (RecordProduct & {repairCount: number})[];
};
export type ReturnRecordRow = RecordRow & {
  returnId: number;
  refundAmount: number;
  productList: (RecordProduct & {returnCount: number})[];
};
export type ReplaceRecordRow = RecordRow & {
  replaceId: number;
  replaceDeliveryId?: number;
  productList: (RecordProduct & {replaceCount: number})[];
};

export type RepairGoods = {
  orderRecordId: number;
  productName: string;
  unit: string;
  skuPic?: string;
  repairCount: number;
};

export type NoteGoods = Pick<
  GoodsLine,
  'orderNo' | 'productId' | 'productName' | 'category' | 'brand' | 'unit'
>;

/** What a delivery note or a warehouse receipt says, as the buyer writes it. */
export type NoteForm<Line> = {
  orderAbstract: string;
  remark: '';
  inventoryName: string;
  inventoryRole: string;
  detailList: (NoteGoods & {count: number} & Line)[];
};

/** A delivery note or a warehouse receipt. */
export type NoteDetail = {
  orderAbstract: string;
  orderTime: Milliseconds;
  inventoryName: string;
  inventoryRole: string;
  goodsDetailDeliveryList: (NoteGoods & {
    skuPic?: string;
    purchasePrice: number;
    storageCount: number;
    returnGoodsId?: number;
    returnCount?: number;
    returnDeliveryCount?: number;
    replaceGoodsId?: number;
    replaceDetailId?: number;
    replaceCount?: number;
    replaceDeliveryCount?: number;
  })[];
};

/** Goods that the buyer has sent off without the supplier's delivery batches. */
export type ManualShipment<Line> = {
  deliveryAddress: string;
  deliveryTime: Milliseconds;
  logisticsOrderNo: string;
  logisticsName: string;
  otherLogisticsName?: string;
  productList: ({productId: number | string; returnCount: number} & Line)[];
};

/** What a logistics order for returned goods starts from. */
export type ReturnJourney = Journey & {
  deliveryNo: string;
  deliveryId: number;
  applyNo: string;
  applyId: number;
  receiveMemberId: number;
  receiveRoleId: number;
  supplierName: string;
};

/** Asks for the goods of an application that a logistics order can carry. */
export type ShippableGoodsQuery = Paging & DataId & {category?: string; brand?: string; productName?: string};

export type ShippableGoods = {id: number; productName: string; category: string; brand: string; unit: string};
