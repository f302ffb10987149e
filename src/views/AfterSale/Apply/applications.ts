import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {PaymentNode} from '@/api/types/afterSale';
import type {OrderPayment} from '@/api/types/order';
import type {UploadItem} from '@/components/Upload';
import {type AfterSaleKind, attachmentsOf} from '@/services/afterSale';
import {multiplyMoney, roundMoney} from '@/services/money';
import {DELIVERY_TYPE_NO_DELIVERY, type DeliveryType} from '@/services/order/constants';
import type {ApiReply} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import {limitByte, omit} from '@/services/utilities';
import {placeText} from '../placeText';
import type {ApplicableGoods, ApplicationOrder} from '../routes';

/** Goods with the count that is applied for, and for a return the payments of their order. */
export type AppliedGoods = ApplicableGoods & {
  asCount: number;
  payList?: PaymentNode[];
  refundAmount?: number;
};

export type ChosenAddress = AddressRecord & {fullAddress: string};

/** What the buyer has entered so far. */
export type Draft = {
  goods: AppliedGoods[];
  reason: string;
  /** Typed in place of a listed reason. */
  otherReason: string;
  /** How the goods go back, and from where. */
  way?: Exclude<DeliveryType, 4>;
  shipper?: ChosenAddress;
  /** Where other goods, or the repaired ones, come to. */
  receiver?: ChosenAddress;
  files: UploadItem[];
};

type Order = ApplicationOrder & {processKey?: string};

type Settings = {
  goods: TextId;
  all: TextId;
  count: TextId;
  /** Where the counts of several goods are set, and the field that they have there. */
  countPage: 'RefundEditProducts' | 'ExchangeEditProducts' | 'RepairEditProducts';
  countName: 'returnCount' | 'replaceCount' | 'repairCount';
  reason: TextId;
  /** The card that asks how the goods go back; a repair has none. */
  way?: TextId;
  /** The card that asks where other goods, or the repaired ones, come to. */
  receiver?: TextId;
  submit: TextId;
  success: TextId;
  /** Said when something is not filled in. */
  missing: {count: TextId; reason: TextId; shipper?: TextId; receiver?: TextId};
  /** Turned off, the switch for all goods takes their counts away. */
  clearsCounts?: true;
  /** All that were made before. */
  records: 'RefundRecords' | 'ExchangeRecords' | 'RepairRecords';
  /** Where a saved one waits to be submitted. */
  queue: 'RefundPrSubmit' | 'ExchangePrSubmit' | 'RepairPrSubmit';
  save: (draft: Draft, order: Order) => Promise<ApiReply<unknown>>;
};

export const otherReason = () => formatMessage({id: 'shop.other.reasonOther'});

const reasonOf = ({reason, otherReason: typed}: Draft) => (reason === otherReason() ? typed : reason);

const supplier = ({supplierMemberId, supplierRoleId}: Order) => ({supplierMemberId, supplierRoleId});
const shop = ({shopId, logo: shopLogo, supplierName: shopName, orderType}: Order) => ({
  ...{shopId, shopLogo, shopName, orderType},
});

const wayBack = ({way, shipper}: Draft) => ({
  deliveryType: way,
  sendId: shipper?.id ?? 0,
  sendAddress: shipper?.fullAddress ?? '',
  sendUserName: shipper?.shipperName ?? '',
  sendUserTel: shipper?.phone ?? '',
});

export const APPLICATIONS: Record<AfterSaleKind, Settings> = {
  refund: {
    goods: 'shop.info.commodityRetreat',
    all: 'shop.retreat.all',
    count: 'shop.num.retreat',
    countPage: 'RefundEditProducts',
    countName: 'returnCount',
    reason: 'shop.receipt.refundReason',
    way: 'shop.retreat.way',
    submit: 'shop.retreat.sub',
    success: 'shop.retreat.success',
    missing: {
      count: 'shop.write.retreat',
      reason: 'shop.receipt.retreatPle',
      shipper: 'shop.receipt.retreatAddress',
    },
    records: 'RefundRecords',
    queue: 'RefundPrSubmit',
    save: (draft, order) =>
      PublicApi.postAsMobileReturnGoodsSaveByConsumer({
        returnId: 0,
        ...supplier(order),
        ...shop(order),
        supplierMemberName: order.supplierName,
        applyAbstract: formatMessage({id: 'shop.sales.appRetreat'}),
        returnGoodsAddress: wayBack(draft),
        proofFileList: attachmentsOf(draft.files),
        returnGoodsList: draft.goods.map(goods => ({
          ...omit(goods, ['payList', 'refundAmount', 'asCount', 'processKey', 'remaining']),
          returnCount: goods.asCount,
        })),
        taskTypeKey: order.processKey,
        returnReason: reasonOf(draft),
      }),
  },
  exchange: {
    goods: 'shop.info.commodity',
    all: 'shop.receipt.all',
    count: 'shop.num.replace',
    countPage: 'ExchangeEditProducts',
    countName: 'replaceCount',
    reason: 'shop.receipt.reason',
    way: 'shop.receipt.way',
    receiver: 'shop.address.receipt',
    submit: 'shop.receipt.sub',
    success: 'shop.receipt.success',
    missing: {
      count: 'shop.receipt.numPle',
      reason: 'shop.receipt.reasonPle',
      shipper: 'shop.receipt.retreatAddress',
      receiver: 'shop.receipt.replaceAddress',
    },
    clearsCounts: true,
    records: 'ExchangeRecords',
    queue: 'ExchangePrSubmit',
    save: (draft, order) =>
      PublicApi.postAsMobileReplaceGoodsSaveByConsumer({
        replaceId: 0,
        ...supplier(order),
        ...shop(order),
        supplierMemberName: order.supplierName,
        applyAbstract: formatMessage({id: 'shop.sales.app'}),
        returnGoodsAddress: wayBack(draft),
        replaceGoodsAddress: receiverFields(draft.receiver),
        proofFileList: attachmentsOf(draft.files),
        replaceGoodsList: draft.goods.map(goods => ({
          ...omit(goods, ['asCount', 'remaining']),
          checked: true,
          replaceCount: goods.asCount,
          isNeedReturn: 1,
          purchaseAmount: roundMoney(multiplyMoney(goods.asCount, goods.purchasePrice)),
        })),
        taskTypeKey: order.processKey,
        replaceReason: reasonOf(draft),
      }),
  },
  repair: {
    goods: 'shop.maintain.commodity',
    all: 'shop.maintain.all',
    count: 'shop.maintain.num',
    countPage: 'RepairEditProducts',
    countName: 'repairCount',
    reason: 'shop.maintain.reason',
    receiver: 'shop.address.maintain',
    submit: 'shop.maintain.sub',
    success: 'shop.maintain.success',
    missing: {
      count: 'shop.write.maintain',
      reason: 'shop.receipt.maintain',
      receiver: 'shop.address.maintainPle',
    },
    records: 'RepairRecords',
    queue: 'RepairPrSubmit',
    save: (draft, order) =>
      PublicApi.postAsMobileRepairGoodsSaveByConsumer({
        repairId: 0,
        ...supplier(order),
        ...shop(order),
        supplierName: order.supplierName,
        applyAbstract: formatMessage({id: 'shop.sales.appMaintain'}),
        repairAddress: JSON.stringify(draft.receiver),
        faultFileList: attachmentsOf(draft.files),
        repairGoodsList: draft.goods.map(goods => ({
          ...omit(goods, ['purchasePrice', 'asCount', 'remaining']),
          checked: true,
          repairCount: goods.asCount,
        })),
        repaireReason: reasonOf(draft),
      }),
  },
};

/** Where other goods come to, with whom to call behind the place. */
export const receiverFields = (address?: ChosenAddress) => ({
  receiveId: address?.id ?? 0,
  receiveAddress: address ? placeText(address.fullAddress, address.receiverName, address.phone) : '',
  receiveUserName: address?.receiverName ?? '',
  receiveUserTel: address?.phone ?? '',
});

const MAX_REASON = 1000;

/** What keeps an application from going out, nothing when all is there. */
export function faultOf(kind: AfterSaleKind, draft: Draft): string {
  const {missing} = APPLICATIONS[kind];
  const {goods, reason, otherReason: typed, way, shipper, receiver} = draft;
  const isOther = reason === otherReason();
  if (!goods.length || goods.some(({asCount}) => !asCount)) return formatMessage({id: missing.count});
  if (!reason) return formatMessage({id: missing.reason});
  if (isOther && !typed) return formatMessage({id: 'shop.receipt.otherPle'});
  const tooLong = isOther && limitByte(typed, {maxByte: MAX_REASON});
  if (tooLong) return tooLong;
  if (missing.shipper && way !== DELIVERY_TYPE_NO_DELIVERY && !shipper?.id)
    return formatMessage({id: missing.shipper});
  return missing.receiver && !receiver?.id ? formatMessage({id: missing.receiver}) : '';
}

/** The payments of an order as the goods of a return carry them, still without a refund. */
export const paymentNodes = (payments: OrderPayment[]): PaymentNode[] =>
  payments.map(payment => ({
    payId: payment.paymentId,
    payCount: payment.batchNo,
    payNode: payment.payNode,
    payRatio: multiplyMoney(payment.payRate, 100),
    payAmount: payment.payAmount,
    payWay: payment.payType,
    payWayName: payment.payTypeName,
    channel: payment.payChannel,
    channelName: payment.payChannelName,
    refundAmount: 0,
    payTime: payment.payTime,
    payRuleId: payment.fundMode,
    externalState: 3,
    transactionPayId: payment.tradeNo,
  }));
