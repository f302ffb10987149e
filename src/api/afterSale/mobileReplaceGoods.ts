import {get, post} from '../endpoint';

export const getAsMobileReplaceGoodsGetReasonList = get('/as/mobile/replaceGoods/getReasonList');
export const postAsMobileReplaceGoodsSaveByConsumer = post('/as/mobile/replaceGoods/saveByConsumer');
export const getAsMobileReplaceGoodsPageToBeSubmitByConsumer = get(
  '/as/mobile/replaceGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileReplaceGoodsDeleteByConsumer = post('/as/mobile/replaceGoods/deleteByConsumer');
export const getAsMobileReplaceGoodsGetDetailByConsumer = get('/as/mobile/replaceGoods/getDetailByConsumer');
export const getAsMobileReplaceGoodsPageOuterWorkflowRecordByConsumer = get(
  '/as/mobile/replaceGoods/pageOuterWorkflowRecordByConsumer',
);
export const getAsMobileReplaceGoodsPageInnerWorkflowRecordByConsumer = get(
  '/as/mobile/replaceGoods/pageInnerWorkflowRecordByConsumer',
);
export const postAsMobileReplaceGoodsSubmitByConsumer = post('/as/mobile/replaceGoods/submitByConsumer');
export const getAsMobileReplaceGoodsPageToBeAddReturnDeliveryGoods = get(
  '/as/mobile/replaceGoods/pageToBeAddReturnDeliveryGoods',
);
export const postAsMobileReplaceGoodsAddReturnDeliveryGoods = post(
  '/as/mobile/replaceGoods/addReturnDeliveryGoods',
);
export const getAsMobileReplaceGoodsGetReturnDeliveryGoodsDetail = get(
  '/as/mobile/replaceGoods/getReturnDeliveryGoodsDetail',
);
export const postAsMobileReplaceGoodsVerifyReturnDeliveryGoods = post(
  '/as/mobile/replaceGoods/verifyReturnDeliveryGoods',
);
export const getAsMobileReplaceGoodsPageToBeAddLogisticsByConsumer = get(
  '/as/mobile/replaceGoods/pageToBeAddLogisticsByConsumer',
);
export const getAsMobileReplaceGoodsPageReturnDetailByLogistics = get(
  '/as/mobile/replaceGoods/pageReturnDetailByLogistics',
);
export const getAsMobileReplaceGoodsPageReturnCommodityByLogistics = get(
  '/as/mobile/replaceGoods/pageReturnCommodityByLogistics',
);
export const getAsMobileReplaceGoodsPageToBeReturnDeliveryGoods = get(
  '/as/mobile/replaceGoods/pageToBeReturnDeliveryGoods',
);
export const postAsMobileReplaceGoodsManualReturnDeliveryGoods = post(
  '/as/mobile/replaceGoods/manualReturnDeliveryGoods',
);
export const postAsMobileReplaceGoodsConfirmReturnDeliveryGoods = post(
  '/as/mobile/replaceGoods/confirmReturnDeliveryGoods',
);
export const getAsMobileReplaceGoodsPageToBeConfirmReturnGoodsReceipt = get(
  '/as/mobile/replaceGoods/pageToBeConfirmReturnGoodsReceipt',
);
export const postAsMobileReplaceGoodsConfirmReturnGoodsReceipt = post(
  '/as/mobile/replaceGoods/confirmReturnGoodsReceipt',
);
export const getAsMobileReplaceGoodsPageToBeAddReplaceGoodsStorage = get(
  '/as/mobile/replaceGoods/pageToBeAddReplaceGoodsStorage',
);
export const postAsMobileReplaceGoodsAddReplaceGoodsStorage = post(
  '/as/mobile/replaceGoods/addReplaceGoodsStorage',
);
export const getAsMobileReplaceGoodsGetReplaceGoodsStorageDetail = get(
  '/as/mobile/replaceGoods/getReplaceGoodsStorageDetail',
);
export const postAsMobileReplaceGoodsVerifyReplaceGoodsStorage = post(
  '/as/mobile/replaceGoods/verifyReplaceGoodsStorage',
);
export const getAsMobileReplaceGoodsPageToBeReplaceReceiveGoods = get(
  '/as/mobile/replaceGoods/pageToBeReplaceReceiveGoods',
);
export const postAsMobileReplaceGoodsConfirmReplaceReceiveGoods = post(
  '/as/mobile/replaceGoods/confirmReplaceReceiveGoods',
);
export const getAsMobileReplaceGoodsPageToBeComplete = get('/as/mobile/replaceGoods/pageToBeComplete');
export const postAsMobileReplaceGoodsConfirmComplete = post('/as/mobile/replaceGoods/confirmComplete');
export const getAsMobileReplaceGoodsPageItems = get('/as/mobile/replaceGoods/pageItems');
export const getAsMobileReplaceGoodsPageByConsumer = get('/as/mobile/replaceGoods/pageByConsumer');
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
