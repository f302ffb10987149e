import {get, post} from '../endpoint';

export const getAsReturnGoodsGetDetailByConsumer = get('/as/returnGoods/getDetailByConsumer');
export const getAsReturnGoodsGetDetailBySupplier = get('/as/returnGoods/getDetailBySupplier');
export const getAsReturnGoodsGetDetailPlatform = get('/as/returnGoods/getDetailPlatform');
export const getAsReturnGoodsGetReturnDeliveryGoodsDetail = get(
  '/as/returnGoods/getReturnDeliveryGoodsDetail',
);
export const getAsReturnGoodsGetReturnGoodsStorageDetail = get('/as/returnGoods/getReturnGoodsStorageDetail');
export const getAsReturnGoodsPageByConsumer = get('/as/returnGoods/pageByConsumer');
export const getAsReturnGoodsPageByIm = get('/as/returnGoods/pageByIM');
export const getAsReturnGoodsPageByLogistics = get('/as/returnGoods/pageByLogistics');
export const getAsReturnGoodsPageByPlatform = get('/as/returnGoods/pageByPlatform');
export const getAsReturnGoodsPageBySupplier = get('/as/returnGoods/pageBySupplier');
export const getAsReturnGoodsPageCommodityByLogistics = get('/as/returnGoods/pageCommodityByLogistics');
export const getAsReturnGoodsPageDeliveryGoods = get('/as/returnGoods/pageDeliveryGoods');
export const getAsReturnGoodsPageDetailByLogistics = get('/as/returnGoods/pageDetailByLogistics');
export const getAsReturnGoodsPageInnerWorkflowRecord = get('/as/returnGoods/pageInnerWorkflowRecord');
export const getAsReturnGoodsPageItems = get('/as/returnGoods/pageItems');
export const getAsReturnGoodsPageOuterWorkflowRecord = get('/as/returnGoods/pageOuterWorkflowRecord');
export const getAsReturnGoodsPageReceiveGoods = get('/as/returnGoods/pageReceiveGoods');
export const getAsReturnGoodsPageRefundByConsumer = get('/as/returnGoods/pageRefundByConsumer');
export const getAsReturnGoodsPageRefundByPlatform = get('/as/returnGoods/pageRefundByPlatform');
export const getAsReturnGoodsPageRefundBySupplier = get('/as/returnGoods/pageRefundBySupplier');
export const getAsReturnGoodsPageReturnedGoods = get('/as/returnGoods/pageReturnedGoods');
export const getAsReturnGoodsPageStatisticsByConsumer = get('/as/returnGoods/pageStatisticsByConsumer');
export const getAsReturnGoodsPageStatisticsBySupplier = get('/as/returnGoods/pageStatisticsBySupplier');
export const getAsReturnGoodsPageToBeAddLogisticsByConsumer = get(
  '/as/returnGoods/pageToBeAddLogisticsByConsumer',
);
export const getAsReturnGoodsPageToBeAddReturnDeliveryByWarehouse = get(
  '/as/returnGoods/pageToBeAddReturnDeliveryByWarehouse',
);
export const getAsReturnGoodsPageToBeAddReturnDeliveryGoods = get(
  '/as/returnGoods/pageToBeAddReturnDeliveryGoods',
);
export const getAsReturnGoodsPageToBeAddReturnGoodsStorage = get(
  '/as/returnGoods/pageToBeAddReturnGoodsStorage',
);
export const getAsReturnGoodsPageToBeAddReturnStorageByWarehouse = get(
  '/as/returnGoods/pageToBeAddReturnStorageByWarehouse',
);
export const getAsReturnGoodsPageToBeComplete = get('/as/returnGoods/pageToBeComplete');
export const getAsReturnGoodsPageToBeConfirmRefund = get('/as/returnGoods/pageToBeConfirmRefund');
export const getAsReturnGoodsPageToBeConfirmReturnGoodsReceipt = get(
  '/as/returnGoods/pageToBeConfirmReturnGoodsReceipt',
);
export const getAsReturnGoodsPageToBeConfirmVerify = get('/as/returnGoods/pageToBeConfirmVerify');
export const getAsReturnGoodsPageToBeRefund = get('/as/returnGoods/pageToBeRefund');
export const getAsReturnGoodsPageToBeReturnDeliveryGoods = get('/as/returnGoods/pageToBeReturnDeliveryGoods');
export const getAsReturnGoodsPageToBeReturnReceiveGoods = get('/as/returnGoods/pageToBeReturnReceiveGoods');
export const getAsReturnGoodsPageToBeSubmitByConsumer = get('/as/returnGoods/pageToBeSubmitByConsumer');
export const getAsReturnGoodsPageToBeSubmitBySupplier = get('/as/returnGoods/pageToBeSubmitBySupplier');
export const getAsReturnGoodsPageToBeVerifyStepOne = get('/as/returnGoods/pageToBeVerifyStepOne');
export const getAsReturnGoodsPageToBeVerifyStepTwo = get('/as/returnGoods/pageToBeVerifyStepTwo');
export const postAsReturnGoodsAddReturnDeliveryGoods = post('/as/returnGoods/addReturnDeliveryGoods');
export const postAsReturnGoodsAddReturnGoodsStorage = post('/as/returnGoods/addReturnGoodsStorage');
export const postAsReturnGoodsAgentSave = post('/as/returnGoods/agent/save');
export const postAsReturnGoodsCompleteRefund = post('/as/returnGoods/completeRefund');
export const postAsReturnGoodsConfirmAllRefund = post('/as/returnGoods/confirmAllRefund');
export const postAsReturnGoodsConfirmComplete = post('/as/returnGoods/confirmComplete');
export const postAsReturnGoodsConfirmRefund = post('/as/returnGoods/confirmRefund');
export const postAsReturnGoodsConfirmReturnDeliveryGoods = post('/as/returnGoods/confirmReturnDeliveryGoods');
export const postAsReturnGoodsConfirmReturnGoodsReceipt = post('/as/returnGoods/confirmReturnGoodsReceipt');
export const postAsReturnGoodsConfirmReturnReceiveGoods = post('/as/returnGoods/confirmReturnReceiveGoods');
export const postAsReturnGoodsConfirmVerify = post('/as/returnGoods/confirmVerify');
export const postAsReturnGoodsDelete = post('/as/returnGoods/delete');
export const postAsReturnGoodsManualReturnDeliveryGoods = post('/as/returnGoods/manualReturnDeliveryGoods');
export const postAsReturnGoodsRefund = post('/as/returnGoods/refund');
export const postAsReturnGoodsSave = post('/as/returnGoods/save');
export const postAsReturnGoodsSetNeedReturnGoods = post('/as/returnGoods/setNeedReturnGoods');
export const postAsReturnGoodsStopReturnGoods = post('/as/returnGoods/stopReturnGoods');
export const postAsReturnGoodsSubmit = post('/as/returnGoods/submit');
export const postAsReturnGoodsSubmitVerify = post('/as/returnGoods/submitVerify');
export const postAsReturnGoodsVerifyReturnDeliveryGoods = post('/as/returnGoods/verifyReturnDeliveryGoods');
export const postAsReturnGoodsVerifyReturnGoodsStorage = post('/as/returnGoods/verifyReturnGoodsStorage');
export const postAsReturnGoodsVerifyStepOne = post('/as/returnGoods/verifyStepOne');
export const postAsReturnGoodsVerifyStepTwo = post('/as/returnGoods/verifyStepTwo');
