import {get, post} from '../endpoint';

export const getAsMobileRepairGoodsGetReasonList = get('/as/mobile/repairGoods/getReasonList');
export const postAsMobileRepairGoodsSaveByConsumer = post('/as/mobile/repairGoods/saveByConsumer');
export const getAsMobileRepairGoodsPageToBeSubmitByConsumer = get(
  '/as/mobile/repairGoods/pageToBeSubmitByConsumer',
);
export const postAsMobileRepairGoodsDeleteByConsumer = post('/as/mobile/repairGoods/deleteByConsumer');
export const getAsMobileRepairGoodsGetDetailByConsumer = get('/as/mobile/repairGoods/getDetailByConsumer');
export const getAsMobileRepairGoodsPageRepairGoods = get('/as/mobile/repairGoods/pageRepairGoods');
export const postAsMobileRepairGoodsSubmitByConsumer = post('/as/mobile/repairGoods/submitByConsumer');
export const getAsMobileRepairGoodsPageToBeConfirmComplete = get(
  '/as/mobile/repairGoods/pageToBeConfirmComplete',
);
export const postAsMobileRepairGoodsConfirmComplete = post('/as/mobile/repairGoods/confirmComplete');
export const getAsMobileRepairGoodsPageItems = get('/as/mobile/repairGoods/pageItems');
export const getAsMobileRepairGoodsPageByConsumer = get('/as/mobile/repairGoods/pageByConsumer');
