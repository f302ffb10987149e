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
  ReplaceApplication,
  ReplaceForm,
  ReplaceQueueRow,
  ReplaceRecordRow,
  ReturnJourney,
  ShippableGoods,
  ShippableGoodsQuery,
  StatusLists,
  StepQueueQuery,
} from '../types/afterSale';
import type {Digits, Page, Paging} from '../types/common';

export const getAsMobileReplaceGoodsGetReasonList = get<NoArgument, Reason[]>(
  '/as/mobile/replaceGoods/getReasonList',
);
export const postAsMobileReplaceGoodsSaveByConsumer = post<ReplaceForm>(
  '/as/mobile/replaceGoods/saveByConsumer',
);
export const getAsMobileReplaceGoodsPageToBeSubmitByConsumer = get<StepQueueQuery, Page<ReplaceQueueRow>>(
  '/as/mobile/replaceGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileReplaceGoodsDeleteByConsumer = post<DataId>(
  '/as/mobile/replaceGoods/deleteByConsumer',
);
export const getAsMobileReplaceGoodsGetDetailByConsumer = get<{replaceId: Digits}, ReplaceApplication>(
  '/as/mobile/replaceGoods/getDetailByConsumer',
);
export const getAsMobileReplaceGoodsPageOuterWorkflowRecordByConsumer = get<
  Paging & DataId,
  Page<OperationRecord>
>('/as/mobile/replaceGoods/pageOuterWorkflowRecordByConsumer');
export const getAsMobileReplaceGoodsPageInnerWorkflowRecordByConsumer = get<
  Paging & DataId,
  Page<OperationRecord>
>('/as/mobile/replaceGoods/pageInnerWorkflowRecordByConsumer');
export const postAsMobileReplaceGoodsSubmitByConsumer = post<DataId>(
  '/as/mobile/replaceGoods/submitByConsumer',
);
export const getAsMobileReplaceGoodsPageToBeAddReturnDeliveryGoods = get<
  StepQueueQuery,
  Page<ReplaceQueueRow>
>('/as/mobile/replaceGoods/pageToBeAddReturnDeliveryGoods');
export const postAsMobileReplaceGoodsAddReturnDeliveryGoods = post<
  NoteForm<{replaceDetailId: number}> & {replaceId: Digits; deliveryTime: number}
>('/as/mobile/replaceGoods/addReturnDeliveryGoods');
export const getAsMobileReplaceGoodsGetReturnDeliveryGoodsDetail = get<
  {returnDeliveryId: Digits},
  NoteDetail
>('/as/mobile/replaceGoods/getReturnDeliveryGoodsDetail');
/** Names the application, not the note. */
export const postAsMobileReplaceGoodsVerifyReturnDeliveryGoods = post<DataId>(
  '/as/mobile/replaceGoods/verifyReturnDeliveryGoods',
);
export const getAsMobileReplaceGoodsPageToBeAddLogisticsByConsumer = get<
  StepQueueQuery,
  Page<ReplaceQueueRow>
>('/as/mobile/replaceGoods/pageToBeAddLogisticsByConsumer');
/** One record, whatever its name says. */
export const getAsMobileReplaceGoodsPageReturnDetailByLogistics = get<{replaceId: Digits}, ReturnJourney>(
  '/as/mobile/replaceGoods/pageReturnDetailByLogistics',
);
export const getAsMobileReplaceGoodsPageReturnCommodityByLogistics = get<
  ShippableGoodsQuery,
  Page<ShippableGoods>
>('/as/mobile/replaceGoods/pageReturnCommodityByLogistics');
export const getAsMobileReplaceGoodsPageToBeReturnDeliveryGoods = get<StepQueueQuery, Page<ReplaceQueueRow>>(
  '/as/mobile/replaceGoods/pageToBeReturnDeliveryGoods',
);
/** Takes the application's id as `dataId`, unlike its twin for returns. */
export const postAsMobileReplaceGoodsManualReturnDeliveryGoods = post<
  ManualShipment<{replaceDetailId: number}> & DataId
>('/as/mobile/replaceGoods/manualReturnDeliveryGoods');
/** Names one delivery batch. */
export const postAsMobileReplaceGoodsConfirmReturnDeliveryGoods = post<DataId>(
  '/as/mobile/replaceGoods/confirmReturnDeliveryGoods',
);
export const getAsMobileReplaceGoodsPageToBeConfirmReturnGoodsReceipt = get<
  StepQueueQuery,
  Page<ReplaceQueueRow>
>('/as/mobile/replaceGoods/pageToBeConfirmReturnGoodsReceipt');
/** Names one delivery batch. */
export const postAsMobileReplaceGoodsConfirmReturnGoodsReceipt = post<DataId>(
  '/as/mobile/replaceGoods/confirmReturnGoodsReceipt',
);
export const getAsMobileReplaceGoodsPageToBeAddReplaceGoodsStorage = get<
  StepQueueQuery,
  Page<ReplaceQueueRow>
>('/as/mobile/replaceGoods/pageToBeAddReplaceGoodsStorage');
export const postAsMobileReplaceGoodsAddReplaceGoodsStorage = post<
  NoteForm<{replaceDetailId: number}> & {replaceId: Digits; storageTime: number}
>('/as/mobile/replaceGoods/addReplaceGoodsStorage');
export const getAsMobileReplaceGoodsGetReplaceGoodsStorageDetail = get<
  {replaceDeliveryId: Digits},
  NoteDetail
>('/as/mobile/replaceGoods/getReplaceGoodsStorageDetail');
/** Names the application, not the note. */
export const postAsMobileReplaceGoodsVerifyReplaceGoodsStorage = post<DataId>(
  '/as/mobile/replaceGoods/verifyReplaceGoodsStorage',
);
export const getAsMobileReplaceGoodsPageToBeReplaceReceiveGoods = get<StepQueueQuery, Page<ReplaceQueueRow>>(
  '/as/mobile/replaceGoods/pageToBeReplaceReceiveGoods',
);
/** Names one delivery batch. */
export const postAsMobileReplaceGoodsConfirmReplaceReceiveGoods = post<DataId>(
  '/as/mobile/replaceGoods/confirmReplaceReceiveGoods',
);
export const getAsMobileReplaceGoodsPageToBeComplete = get<StepQueueQuery, Page<ReplaceQueueRow>>(
  '/as/mobile/replaceGoods/pageToBeComplete',
);
export const postAsMobileReplaceGoodsConfirmComplete = post<{replaceId: Digits; evaluate: Evaluation}>(
  '/as/mobile/replaceGoods/confirmComplete',
);
export const getAsMobileReplaceGoodsPageItems = get<NoArgument, StatusLists>(
  '/as/mobile/replaceGoods/pageItems',
);
export const getAsMobileReplaceGoodsPageByConsumer = get<RecordsQuery, Page<ReplaceRecordRow>>(
  '/as/mobile/replaceGoods/pageByConsumer',
);
export const getAsMobileReplaceGoodsPageGoodsByConsumer = get('/as/mobile/replaceGoods/pageGoodsByConsumer');
export const getAsMobileReplaceGoodsPageReplaceCommodityByLogistics = get(
  '/as/mobile/replaceGoods/pageReplaceCommodityByLogistics',
);
export const getAsMobileReplaceGoodsPageReplaceDetailByLogistics = get(
  '/as/mobile/replaceGoods/pageReplaceDetailByLogistics',
);
export const postAsMobileReplaceGoodsConfirmAllReturnGoodsReceipt = post(
  '/as/mobile/replaceGoods/confirmAllReturnGoodsReceipt',
);
export const postAsMobileReplaceGoodsConfirmManualReplaceReceiveGoods = post(
  '/as/mobile/replaceGoods/confirmManualReplaceReceiveGoods',
);
export const postAsMobileReplaceGoodsContinueReturnDeliveryGoods = post(
  '/as/mobile/replaceGoods/continueReturnDeliveryGoods',
);
