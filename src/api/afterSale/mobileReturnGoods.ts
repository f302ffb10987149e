import {get, post} from '../endpoint';

export const getAsMobileReturnGoodsGetReasonList = get('/as/mobile/returnGoods/getReasonList');
export const postAsMobileReturnGoodsSaveByConsumer = post('/as/mobile/returnGoods/saveByConsumer');
export const getAsMobileReturnGoodsPageToBeSubmitByConsumer = get(
  '/as/mobile/returnGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileReturnGoodsDeleteByConsumer = post('/as/mobile/returnGoods/deleteByConsumer');
export const getAsMobileReturnGoodsGetDetailByConsumer = get('/as/mobile/returnGoods/getDetailByConsumer');
export const getAsMobileReturnGoodsPageOuterWorkflowRecordByConsumer = get(
  '/as/mobile/returnGoods/pageOuterWorkflowRecordByConsumer',
);
export const getAsMobileReturnGoodsPageInnerWorkflowRecordByConsumer = get(
  '/as/mobile/returnGoods/pageInnerWorkflowRecordByConsumer',
);
export const postAsMobileReturnGoodsSubmitByConsumer = post('/as/mobile/returnGoods/submitByConsumer');
export const getAsMobileReturnGoodsPageToBeAddReturnDeliveryGoods = get(
  '/as/mobile/returnGoods/pageToBeAddReturnDeliveryGoods',
);
export const postAsMobileReturnGoodsAddReturnDeliveryGoods = post(
  '/as/mobile/returnGoods/addReturnDeliveryGoods',
);
export const getAsMobileReturnGoodsGetReturnDeliveryGoodsDetail = get(
  '/as/mobile/returnGoods/getReturnDeliveryGoodsDetail',
);
export const postAsMobileReturnGoodsVerifyReturnDeliveryGoods = post(
  '/as/mobile/returnGoods/verifyReturnDeliveryGoods',
);
export const getAsMobileReturnGoodsPageToBeAddLogisticsByConsumer = get(
  '/as/mobile/returnGoods/pageToBeAddLogisticsByConsumer',
);
export const getAsMobileReturnGoodsPageDetailByLogistics = get(
  '/as/mobile/returnGoods/pageDetailByLogistics',
);
export const getAsMobileReturnGoodsPageCommodityByLogistics = get(
  '/as/mobile/returnGoods/pageCommodityByLogistics',
);
export const getAsMobileReturnGoodsPageToBeReturnDeliveryGoods = get(
  '/as/mobile/returnGoods/pageToBeReturnDeliveryGoods',
);
export const postAsMobileReturnGoodsManualReturnDeliveryGoods = post(
  '/as/mobile/returnGoods/manualReturnDeliveryGoods',
);
export const postAsMobileReturnGoodsConfirmReturnDeliveryGoods = post(
  '/as/mobile/returnGoods/confirmReturnDeliveryGoods',
);
export const getAsMobileReturnGoodsPageToBeConfirmReturnGoodsReceipt = get(
  '/as/mobile/returnGoods/pageToBeConfirmReturnGoodsReceipt',
);
export const postAsMobileReturnGoodsConfirmReturnGoodsReceipt = post(
  '/as/mobile/returnGoods/confirmReturnGoodsReceipt',
);
export const getAsMobileReturnGoodsPageToBeConfirmRefund = get(
  '/as/mobile/returnGoods/pageToBeConfirmRefund',
);
export const postAsMobileReturnGoodsConfirmRefund = post('/as/mobile/returnGoods/confirmRefund');
export const getAsMobileReturnGoodsPageToBeComplete = get('/as/mobile/returnGoods/pageToBeComplete');
export const postAsMobileReturnGoodsConfirmComplete = post('/as/mobile/returnGoods/confirmComplete');
export const getAsMobileReturnGoodsPageItems = get('/as/mobile/returnGoods/pageItems');
export const getAsMobileReturnGoodsPageByConsumer = get('/as/mobile/returnGoods/pageByConsumer');
export const getAsMobileReturnGoodsPageGoodsByConsumer = get('/as/mobile/returnGoods/pageGoodsByConsumer');
export const getAsMobileReturnGoodsPageRefundByConsumer = get('/as/mobile/returnGoods/pageRefundByConsumer');
export const postAsMobileReturnGoodsConfirmAllRefund = post('/as/mobile/returnGoods/confirmAllRefund');
