import {get, post} from '../endpoint';

export const getAsReplaceGoodsGetDetailByConsumer = get('/as/replaceGoods/getDetailByConsumer');
export const getAsReplaceGoodsGetDetailByPlatform = get('/as/replaceGoods/getDetailByPlatform');
export const getAsReplaceGoodsGetDetailBySupplier = get('/as/replaceGoods/getDetailBySupplier');
export const getAsReplaceGoodsGetReplaceDeliveryGoodsDetail = get(
  '/as/replaceGoods/getReplaceDeliveryGoodsDetail',
);
export const getAsReplaceGoodsGetReplaceGoodsStorageDetail = get(
  '/as/replaceGoods/getReplaceGoodsStorageDetail',
);
export const getAsReplaceGoodsGetReturnDeliveryGoodsDetail = get(
  '/as/replaceGoods/getReturnDeliveryGoodsDetail',
);
export const getAsReplaceGoodsGetReturnGoodsStorageDetail = get(
  '/as/replaceGoods/getReturnGoodsStorageDetail',
);
export const getAsReplaceGoodsPageByConsumer = get('/as/replaceGoods/pageByConsumer');
export const getAsReplaceGoodsPageByIm = get('/as/replaceGoods/pageByIM');
export const getAsReplaceGoodsPageByPlatform = get('/as/replaceGoods/pageByPlatform');
export const getAsReplaceGoodsPageBySupplier = get('/as/replaceGoods/pageBySupplier');
export const getAsReplaceGoodsPageInnerWorkflowRecord = get('/as/replaceGoods/pageInnerWorkflowRecord');
export const getAsReplaceGoodsPageItems = get('/as/replaceGoods/pageItems');
export const getAsReplaceGoodsPageOuterWorkflowRecord = get('/as/replaceGoods/pageOuterWorkflowRecord');
export const getAsReplaceGoodsPageReplaceCommodityByLogistics = get(
  '/as/replaceGoods/pageReplaceCommodityByLogistics',
);
export const getAsReplaceGoodsPageReplaceDetailByLogistics = get(
  '/as/replaceGoods/pageReplaceDetailByLogistics',
);
export const getAsReplaceGoodsPageReturnCommodityByLogistics = get(
  '/as/replaceGoods/pageReturnCommodityByLogistics',
);
export const getAsReplaceGoodsPageReturnDetailByLogistics = get(
  '/as/replaceGoods/pageReturnDetailByLogistics',
);
export const getAsReplaceGoodsPageReturnedGoods = get('/as/replaceGoods/pageReturnedGoods');
export const getAsReplaceGoodsPageToBeAddLogisticsByConsumer = get(
  '/as/replaceGoods/pageToBeAddLogisticsByConsumer',
);
export const getAsReplaceGoodsPageToBeAddLogisticsBySupplier = get(
  '/as/replaceGoods/pageToBeAddLogisticsBySupplier',
);
export const getAsReplaceGoodsPageToBeAddReplaceByLogistics = get(
  '/as/replaceGoods/pageToBeAddReplaceByLogistics',
);
export const getAsReplaceGoodsPageToBeAddReplaceDeliveryByWarehouse = get(
  '/as/replaceGoods/pageToBeAddReplaceDeliveryByWarehouse',
);
export const getAsReplaceGoodsPageToBeAddReplaceDeliveryGoods = get(
  '/as/replaceGoods/pageToBeAddReplaceDeliveryGoods',
);
export const getAsReplaceGoodsPageToBeAddReplaceGoodsStorage = get(
  '/as/replaceGoods/pageToBeAddReplaceGoodsStorage',
);
export const getAsReplaceGoodsPageToBeAddReplaceStorageByWarehouse = get(
  '/as/replaceGoods/pageToBeAddReplaceStorageByWarehouse',
);
export const getAsReplaceGoodsPageToBeAddReturnByLogistics = get(
  '/as/replaceGoods/pageToBeAddReturnByLogistics',
);
export const getAsReplaceGoodsPageToBeAddReturnDeliveryByWarehouse = get(
  '/as/replaceGoods/pageToBeAddReturnDeliveryByWarehouse',
);
export const getAsReplaceGoodsPageToBeAddReturnDeliveryGoods = get(
  '/as/replaceGoods/pageToBeAddReturnDeliveryGoods',
);
export const getAsReplaceGoodsPageToBeAddReturnGoodsStorage = get(
  '/as/replaceGoods/pageToBeAddReturnGoodsStorage',
);
export const getAsReplaceGoodsPageToBeAddReturnStorageByWarehouse = get(
  '/as/replaceGoods/pageToBeAddReturnStorageByWarehouse',
);
export const getAsReplaceGoodsPageToBeComplete = get('/as/replaceGoods/pageToBeComplete');
export const getAsReplaceGoodsPageToBeConfirmReplaceGoodsReceipt = get(
  '/as/replaceGoods/pageToBeConfirmReplaceGoodsReceipt',
);
export const getAsReplaceGoodsPageToBeConfirmReturnGoodsReceipt = get(
  '/as/replaceGoods/pageToBeConfirmReturnGoodsReceipt',
);
export const getAsReplaceGoodsPageToBeConfirmVerify = get('/as/replaceGoods/pageToBeConfirmVerify');
export const getAsReplaceGoodsPageToBeReplaceDeliveryGoods = get(
  '/as/replaceGoods/pageToBeReplaceDeliveryGoods',
);
export const getAsReplaceGoodsPageToBeReplaceReceiveGoods = get(
  '/as/replaceGoods/pageToBeReplaceReceiveGoods',
);
export const getAsReplaceGoodsPageToBeReturnDeliveryGoods = get(
  '/as/replaceGoods/pageToBeReturnDeliveryGoods',
);
export const getAsReplaceGoodsPageToBeReturnReceiveGoods = get('/as/replaceGoods/pageToBeReturnReceiveGoods');
export const getAsReplaceGoodsPageToBeSubmitByConsumer = get('/as/replaceGoods/pageToBeSubmitByConsumer');
export const getAsReplaceGoodsPageToBeSubmitBySupplier = get('/as/replaceGoods/pageToBeSubmitBySupplier');
export const getAsReplaceGoodsPageToBeVerifyStepOne = get('/as/replaceGoods/pageToBeVerifyStepOne');
export const getAsReplaceGoodsPageToBeVerifyStepTwo = get('/as/replaceGoods/pageToBeVerifyStepTwo');
export const postAsReplaceGoodsAddReplaceDeliveryGoods = post('/as/replaceGoods/addReplaceDeliveryGoods');
export const postAsReplaceGoodsAddReplaceGoodsStorage = post('/as/replaceGoods/addReplaceGoodsStorage');
export const postAsReplaceGoodsAddReturnDeliveryGoods = post('/as/replaceGoods/addReturnDeliveryGoods');
export const postAsReplaceGoodsAddReturnGoodsStorage = post('/as/replaceGoods/addReturnGoodsStorage');
export const postAsReplaceGoodsAgentSave = post('/as/replaceGoods/agent/save');
export const postAsReplaceGoodsConfirmComplete = post('/as/replaceGoods/confirmComplete');
export const postAsReplaceGoodsConfirmReplaceDeliveryGoods = post(
  '/as/replaceGoods/confirmReplaceDeliveryGoods',
);
export const postAsReplaceGoodsConfirmReplaceGoodsReceipt = post(
  '/as/replaceGoods/confirmReplaceGoodsReceipt',
);
export const postAsReplaceGoodsConfirmReplaceReceiveGoods = post(
  '/as/replaceGoods/confirmReplaceReceiveGoods',
);
export const postAsReplaceGoodsConfirmReturnDeliveryGoods = post(
  '/as/replaceGoods/confirmReturnDeliveryGoods',
);
export const postAsReplaceGoodsConfirmReturnGoodsReceipt = post('/as/replaceGoods/confirmReturnGoodsReceipt');
export const postAsReplaceGoodsConfirmReturnReceiveGoods = post('/as/replaceGoods/confirmReturnReceiveGoods');
export const postAsReplaceGoodsConfirmVerify = post('/as/replaceGoods/confirmVerify');
export const postAsReplaceGoodsDelete = post('/as/replaceGoods/delete');
export const postAsReplaceGoodsManualReplaceDeliveryGoods = post(
  '/as/replaceGoods/manualReplaceDeliveryGoods',
);
export const postAsReplaceGoodsManualReturnDeliveryGoods = post('/as/replaceGoods/manualReturnDeliveryGoods');
export const postAsReplaceGoodsSave = post('/as/replaceGoods/save');
export const postAsReplaceGoodsSetNeedReturnGoods = post('/as/replaceGoods/setNeedReturnGoods');
export const postAsReplaceGoodsStopReturnGoods = post('/as/replaceGoods/stopReturnGoods');
export const postAsReplaceGoodsSubmit = post('/as/replaceGoods/submit');
export const postAsReplaceGoodsSubmitVerify = post('/as/replaceGoods/submitVerify');
export const postAsReplaceGoodsVerifyReplaceDeliveryGoods = post(
  '/as/replaceGoods/verifyReplaceDeliveryGoods',
);
export const postAsReplaceGoodsVerifyReplaceGoodsStorage = post('/as/replaceGoods/verifyReplaceGoodsStorage');
export const postAsReplaceGoodsVerifyReturnDeliveryGoods = post('/as/replaceGoods/verifyReturnDeliveryGoods');
export const postAsReplaceGoodsVerifyReturnGoodsStorage = post('/as/replaceGoods/verifyReturnGoodsStorage');
export const postAsReplaceGoodsVerifyStepOne = post('/as/replaceGoods/verifyStepOne');
export const postAsReplaceGoodsVerifyStepTwo = post('/as/replaceGoods/verifyStepTwo');
