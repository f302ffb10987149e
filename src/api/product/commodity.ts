import {get, post} from '../endpoint';
import type {SkuRecord} from '../types/commodity';

export const postProductCommodityGetCommodityByCommoditySkuIdList = post<{idList: number[]}, SkuRecord[]>(
  '/product/commodity/getCommodityByCommoditySkuIdList',
);
export const getProductCommodityGoodsUsing = get('/product/commodity/goodsUsing');
export const getProductCommodityExportCommodityTemplate = get('/product/commodity/exportCommodityTemplate');
export const getProductCommodityGetUpperCommodityList = get('/product/commodity/getUpperCommodityList');
export const getProductCommodityGetUnitPriceStrategy = get('/product/commodity/getUnitPriceStrategy');
export const getProductCommodityGetUnitPriceStrategyList = get('/product/commodity/getUnitPriceStrategyList');
export const getProductCommodityGetCommodityUnitPrice = get('/product/commodity/getCommodityUnitPrice');
export const getProductCommodityGetCommodity = get('/product/commodity/getCommodity');
export const getProductCommodityGetCommodityDetailList = get('/product/commodity/getCommodityDetailList');
export const getProductCommodityGetStrategyCommodityList = get('/product/commodity/getStrategyCommodityList');
export const getProductCommodityGetPlatformCommodityList = get('/product/commodity/getPlatformCommodityList');
export const getProductCommodityGetPriceRecord = get('/product/commodity/getPriceRecord');
export const getProductCommodityGetCommodityCheckRecord = get('/product/commodity/getCommodityCheckRecord');
export const getProductCommodityGetCommodityCheckRecordList = get(
  '/product/commodity/getCommodityCheckRecordList',
);
export const getProductCommodityGetCommodityImportBath = get('/product/commodity/getCommodityImportBath');
export const getProductCommodityGetCommodityDraftById = get('/product/commodity/getCommodityDraftById');
export const getProductCommodityGetCommodityDraftList = get('/product/commodity/getCommodityDraftList');
export const getProductCommodityGetOftenBuyCommodityList = get('/product/commodity/getOftenBuyCommodityList');
export const getProductCommodityGetUnCheckCommodityList = get('/product/commodity/getUnCheckCommodityList');
export const getProductCommodityGetPlatformUnCheckCommodityList = get(
  '/product/commodity/getPlatformUnCheckCommodityList',
);
export const getProductCommodityGetCommodityAttributeByUnitPriceAndPicId = get(
  '/product/commodity/getCommodityAttributeByUnitPriceAndPicId',
);
export const getProductCommodityGetShop = get('/product/commodity/getShop');
export const getProductCommodityGetCommodityPrice = get('/product/commodity/getCommodityPrice');
export const getProductCommodityGetStrategyMemberByCommodityId = get(
  '/product/commodity/getStrategyMemberByCommodityId',
);
export const postProductCommodityPublishCommodity = post('/product/commodity/publishCommodity');
export const postProductCommodityOffPublishCommodity = post('/product/commodity/offPublishCommodity');
export const postProductCommoditySaveOrUpdateCommodityDraft = post(
  '/product/commodity/saveOrUpdateCommodityDraft',
);
export const postProductCommodityUpdateCommodityPrice = post('/product/commodity/updateCommodityPrice');
export const postProductCommodityDeleteUnitPriceStrategy = post('/product/commodity/deleteUnitPriceStrategy');
export const postProductCommodityDeleteCommodityDraftBatch = post(
  '/product/commodity/deleteCommodityDraftBatch',
);
export const postProductCommodityUpdateUnitPriceStrategyStatus = post(
  '/product/commodity/updateUnitPriceStrategyStatus',
);
export const postProductCommodityCopyCommodity = post('/product/commodity/copyCommodity');
export const postProductCommodityCheckCommodity = post('/product/commodity/checkCommodity');
export const postProductCommodityImportCommodity = post('/product/commodity/importCommodity');
export const postProductCommodityExportCommoditySkuByCommodityIdList = post(
  '/product/commodity/exportCommoditySkuByCommodityIdList',
);
export const postProductCommodityExportCommodityQrCode = post('/product/commodity/exportCommodityQRCode');
export const postProductCommodityPublishCommodityBatch = post('/product/commodity/publishCommodityBatch');
export const postProductCommodityOffPublishCommodityBatch = post(
  '/product/commodity/offPublishCommodityBatch',
);
export const postProductCommodityDeleteBatchCommodity = post('/product/commodity/deleteBatchCommodity');
export const postProductCommoditySaveUpperCommodity = post('/product/commodity/saveUpperCommodity');
export const postProductCommodityApplyCheckCommodity = post('/product/commodity/applyCheckCommodity');
export const postProductCommoditySaveOrUpdateUnitPriceStrategy = post(
  '/product/commodity/saveOrUpdateUnitPriceStrategy',
);
export const postProductCommoditySaveOrUpdateCommodity = post('/product/commodity/saveOrUpdateCommodity');
export const postProductCommodityGetCommodityList = post('/product/commodity/getCommodityList');
export const postProductCommodityGetCommodityIsExistStock = post(
  '/product/commodity/getCommodityIsExistStock',
);
export const postProductCommodityCheckIsOpenMro = post('/product/commodity/checkIsOpenMro');
export const postProductCommodityGetShopBatch = post('/product/commodity/getShopBatch');
export const postProductCommodityGetCommoditySkuIdList = post('/product/commodity/getCommoditySkuIdList');
export const postProductCommodityDeleteCommodityByImportBath = post(
  '/product/commodity/deleteCommodityByImportBath',
);
export const postProductCommodityGetCommoditySkuListByShopId = post(
  '/product/commodity/getCommoditySkuListByShopId',
);
