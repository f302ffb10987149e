import {PublicApi} from '@/api';
import type {
  Evaluation,
  Reason,
  RepairApplication,
  ReplaceApplication,
  ReturnApplication,
} from '@/api/types/afterSale';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import {
  EXCHANGE_INNER_STATUS_BADGE_MAP,
  EXCHANGE_INNER_STATUS_COLOR_MAP,
  EXCHANGE_OUTER_STATUS_COLOR_MAP,
} from './exchangeStatus';
import {
  REPAIR_INNER_STATUS_BADGE_MAP,
  REPAIR_INNER_STATUS_COLOR_MAP,
  REPAIR_OUTER_STATUS_COLOR_MAP,
} from './repairStatus';
import {
  REFUND_INNER_STATUS_BADGE_MAP,
  REFUND_INNER_STATUS_COLOR_MAP,
  REFUND_OUTER_STATUS_COLOR_MAP,
} from './returnStatus';
import type {ByStatus, StatusColor} from './statusColors';

/** What becomes of goods: they go back for their money, go back for others, or are repaired. */
export type AfterSaleKind = 'refund' | 'exchange' | 'repair';

/** An application as the gateway tells it, by its kind. */
export type Applications = {
  refund: ReturnApplication;
  exchange: ReplaceApplication;
  repair: RepairApplication;
};

type Settings<Kind extends AfterSaleKind> = {
  /** "退货", "换货", "维修". */
  name: TextId;
  /** `afterSalesType`: asks for the goods of an order that this can be applied for. */
  salesType: 2 | 3 | 4;
  /** The field that names an application, in queries, bodies, rows and page parameters. */
  idName: 'returnId' | 'replaceId' | 'repairId';
  /** Colours of `innerStatus` as a badge, and of both states as chips: text and ground. */
  badges: ByStatus<StatusColor>;
  innerChips: ByStatus<[string, string]>;
  outerChips: ByStatus<[string, string]>;

  load: (id: number) => Promise<ApiReply<Applications[Kind]>>;
  reasons: () => Promise<ApiReply<Reason[]>>;
  submit: (id: number) => Promise<ApiReply<unknown>>;
  remove: (id: number) => Promise<ApiReply<unknown>>;
  complete: (id: number, evaluate: Evaluation) => Promise<ApiReply<unknown>>;
};

/** The settings in which the three kinds differ. What only some pages need stands in their own tables. */
export const AFTER_SALE_KINDS: {[Kind in AfterSaleKind]: Settings<Kind>} = {
  refund: {
    name: 'shop.service.retreat',
    salesType: 3,
    idName: 'returnId',
    badges: REFUND_INNER_STATUS_BADGE_MAP,
    innerChips: REFUND_INNER_STATUS_COLOR_MAP,
    outerChips: REFUND_OUTER_STATUS_COLOR_MAP,
    // The gateway takes the return's id under the name of the exchange's.
    load: id => PublicApi.getAsMobileReturnGoodsGetDetailByConsumer({replaceId: String(id)}),
    reasons: () => PublicApi.getAsMobileReturnGoodsGetReasonList(),
    submit: dataId => PublicApi.postAsMobileReturnGoodsSubmitByConsumer({dataId}),
    remove: dataId => PublicApi.postAsMobileReturnGoodsDeleteByConsumer({dataId}),
    complete: (returnId, evaluate) => PublicApi.postAsMobileReturnGoodsConfirmComplete({returnId, evaluate}),
  },
  exchange: {
    name: 'shop.service.replace',
    salesType: 2,
    idName: 'replaceId',
    badges: EXCHANGE_INNER_STATUS_BADGE_MAP,
    innerChips: EXCHANGE_INNER_STATUS_COLOR_MAP,
    outerChips: EXCHANGE_OUTER_STATUS_COLOR_MAP,
    load: id => PublicApi.getAsMobileReplaceGoodsGetDetailByConsumer({replaceId: String(id)}),
    reasons: () => PublicApi.getAsMobileReplaceGoodsGetReasonList(),
    submit: dataId => PublicApi.postAsMobileReplaceGoodsSubmitByConsumer({dataId}),
    remove: dataId => PublicApi.postAsMobileReplaceGoodsDeleteByConsumer({dataId}),
    complete: (replaceId, evaluate) =>
      PublicApi.postAsMobileReplaceGoodsConfirmComplete({replaceId, evaluate}),
  },
  repair: {
    name: 'shop.service.maintain',
    salesType: 4,
    idName: 'repairId',
    badges: REPAIR_INNER_STATUS_BADGE_MAP,
    innerChips: REPAIR_INNER_STATUS_COLOR_MAP,
    outerChips: REPAIR_OUTER_STATUS_COLOR_MAP,
    load: id => PublicApi.getAsMobileRepairGoodsGetDetailByConsumer({repairId: String(id)}),
    reasons: () => PublicApi.getAsMobileRepairGoodsGetReasonList(),
    submit: dataId => PublicApi.postAsMobileRepairGoodsSubmitByConsumer({dataId}),
    remove: dataId => PublicApi.postAsMobileRepairGoodsDeleteByConsumer({dataId}),
    complete: (repairId, evaluate) => PublicApi.postAsMobileRepairGoodsConfirmComplete({repairId, evaluate}),
  },
};
