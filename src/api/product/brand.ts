import {get, post} from '../endpoint';

export const getProductBrandGetBrand = get('/product/brand/getBrand');
export const getProductBrandGetPlatformBrand = get('/product/brand/getPlatformBrand');
export const getProductBrandGetBrandList = get('/product/brand/getBrandList');
export const getProductBrandGetPlatformBrandList = get('/product/brand/getPlatformBrandList');
export const getProductBrandGetBrandCheckRecord = get('/product/brand/getBrandCheckRecord');
export const getProductBrandGetPlatformBrandCheckRecord = get('/product/brand/getPlatformBrandCheckRecord');
export const getProductBrandGetUnCheckBrandList = get('/product/brand/getUnCheckBrandList');
export const getProductBrandGetPlatformUnCheckBrandList = get('/product/brand/getPlatformUnCheckBrandList');
export const getProductBrandGetBrandListByCustomerCategoryId = get(
  '/product/brand/getBrandListByCustomerCategoryId',
);
export const getProductBrandGetBrandListByCategoryId = get('/product/brand/getBrandListByCategoryId');
export const postProductBrandDeleteBrand = post('/product/brand/deleteBrand');
export const postProductBrandUpdateBrandEnable = post('/product/brand/updateBrandEnable');
export const postProductBrandCheckBrand = post('/product/brand/checkBrand');
export const postProductBrandCheckPlatformBrand = post('/product/brand/checkPlatformBrand');
export const postProductBrandApplyCheckBrand = post('/product/brand/applyCheckBrand');
export const postProductBrandSaveOrUpdateBrand = post('/product/brand/saveOrUpdateBrand');
