import {get, type NoArgument, post} from '../endpoint';
import type {
  DataId,
  Evaluation,
  ManualShipment,
  NoteDetail,
  NoteForm,
  OperationRecord,
  Reason,
  RecordsQuery,
  ReturnApplication,
  ReturnForm,
  ReturnJourney,
  ReturnQueueRow,
  ReturnRecordRow,
  ShippableGoods,
  ShippableGoodsQuery,
  StatusLists,
  StepQueueQuery,
} from '../types/afterSale';
import type {Digits, Flag, Page, Paging} from '../types/common';

export const getAsMobileReturnGoodsGetReasonList = get<NoArgument, Reason[]>(
  '/as/mobile/returnGoods/getReasonList',
);
export const postAsMobileReturnGoodsSaveByConsumer = post<ReturnForm>(
  '/as/mobile/returnGoods/saveByConsumer',
);
export const getAsMobileReturnGoodsPageToBeSubmitByConsumer = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileReturnGoodsDeleteByConsumer = post<DataId>(
  '/as/mobile/returnGoods/deleteByConsumer',
);
/** The gateway takes the return's id under the name `replaceId`. */
export const getAsMobileReturnGoodsGetDetailByConsumer = get<{replaceId: Digits}, ReturnApplication>(
  '/as/mobile/returnGoods/getDetailByConsumer',
);
export const getAsMobileReturnGoodsPageOuterWorkflowRecordByConsumer = get<
  Paging & DataId,
  Page<OperationRecord>
>('/as/mobile/returnGoods/pageOuterWorkflowRecordByConsumer');
export const getAsMobileReturnGoodsPageInnerWorkflowRecordByConsumer = get<
  Paging & DataId,
  Page<OperationRecord>
>('/as/mobile/returnGoods/pageInnerWorkflowRecordByConsumer');
export const postAsMobileReturnGoodsSubmitByConsumer = post<DataId>(
  '/as/mobile/returnGoods/submitByConsumer',
);
export const getAsMobileReturnGoodsPageToBeAddReturnDeliveryGoods = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeAddReturnDeliveryGoods',
);
export const postAsMobileReturnGoodsAddReturnDeliveryGoods = post<
  NoteForm<{returnDetailId: number}> & {returnId: Digits; deliveryTime: number}
>('/as/mobile/returnGoods/addReturnDeliveryGoods');
export const getAsMobileReturnGoodsGetReturnDeliveryGoodsDetail = get<{returnDeliveryId: Digits}, NoteDetail>(
  '/as/mobile/returnGoods/getReturnDeliveryGoodsDetail',
);
/** Names the application, not the note. */
export const postAsMobileReturnGoodsVerifyReturnDeliveryGoods = post<DataId>(
  '/as/mobile/returnGoods/verifyReturnDeliveryGoods',
);
export const getAsMobileReturnGoodsPageToBeAddLogisticsByConsumer = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeAddLogisticsByConsumer',
);
/** One record, whatever its name says. */
export const getAsMobileReturnGoodsPageDetailByLogistics = get<{returnId: Digits}, ReturnJourney>(
  '/as/mobile/returnGoods/pageDetailByLogistics',
);
export const getAsMobileReturnGoodsPageCommodityByLogistics = get<ShippableGoodsQuery, Page<ShippableGoods>>(
  '/as/mobile/returnGoods/pageCommodityByLogistics',
);
export const getAsMobileReturnGoodsPageToBeReturnDeliveryGoods = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeReturnDeliveryGoods',
);
export const postAsMobileReturnGoodsManualReturnDeliveryGoods = post<
  ManualShipment<{returnDetailId: number}> & {returnId: Digits}
>('/as/mobile/returnGoods/manualReturnDeliveryGoods');
/** Names one delivery batch. */
export const postAsMobileReturnGoodsConfirmReturnDeliveryGoods = post<DataId>(
  '/as/mobile/returnGoods/confirmReturnDeliveryGoods',
);
export const getAsMobileReturnGoodsPageToBeConfirmReturnGoodsReceipt = get<
  StepQueueQuery,
  Page<ReturnQueueRow>
>('/as/mobile/returnGoods/pageToBeConfirmReturnGoodsReceipt');
/** Names one delivery batch. */
export const postAsMobileReturnGoodsConfirmReturnGoodsReceipt = post<DataId>(
  '/as/mobile/returnGoods/confirmReturnGoodsReceipt',
);
export const getAsMobileReturnGoodsPageToBeConfirmRefund = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeConfirmRefund',
);
/** Tells whether the refund has arrived. */
export const postAsMobileReturnGoodsConfirmRefund = post<{refundId: number; isReceipt: Flag}>(
  '/as/mobile/returnGoods/confirmRefund',
);
export const getAsMobileReturnGoodsPageToBeComplete = get<StepQueueQuery, Page<ReturnQueueRow>>(
  '/as/mobile/returnGoods/pageToBeComplete',
);
export const postAsMobileReturnGoodsConfirmComplete = post<{returnId: Digits; evaluate: Evaluation}>(
  '/as/mobile/returnGoods/confirmComplete',
);
export const getAsMobileReturnGoodsPageItems = get<NoArgument, StatusLists>(
  '/as/mobile/returnGoods/pageItems',
);
export const getAsMobileReturnGoodsPageByConsumer = get<RecordsQuery, Page<ReturnRecordRow>>(
  '/as/mobile/returnGoods/pageByConsumer',
);
export const getAsMobileReturnGoodsPageGoodsByConsumer = get('/as/mobile/returnGoods/pageGoodsByConsumer');
export const getAsMobileReturnGoodsPageRefundByConsumer = get('/as/mobile/returnGoods/pageRefundByConsumer');
export const postAsMobileReturnGoodsConfirmAllRefund = post('/as/mobile/returnGoods/confirmAllRefund');
