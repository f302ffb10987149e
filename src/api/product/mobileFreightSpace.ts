/*
 * Mirrors most of the calls in freightSpace.ts under /product/mobile and adds two deduct calls.
 * The batch calls, updateInventory and getInventoryPattern have no counterpart here.
 */
import {get, post} from '../endpoint';

export const getProductMobileFreightSpaceList = get('/product/mobile/freight/space/list');
export const getProductMobileFreightSpaceDetails = get('/product/mobile/freight/space/details');
export const getProductMobileFreightSpaceAllotFoldLog = get('/product/mobile/freight/space/allot/fold/log');
export const getProductMobileFreightSpaceAll = get('/product/mobile/freight/space/all');
export const getProductMobileFreightSpaceMamberList = get('/product/mobile/freight/space/mamber/list');
export const getProductMobileFreightSpaceListByProductid = get(
  '/product/mobile/freight/space/list/by/productid',
);
export const postProductMobileFreightSpaceUpdata = post('/product/mobile/freight/space/updata');
export const postProductMobileFreightSpaceStopStart = post('/product/mobile/freight/space/stop/start');
export const postProductMobileFreightSpaceAdd = post('/product/mobile/freight/space/add');
export const postProductMobileFreightSpaceAllotFold = post('/product/mobile/freight/space/allot/fold');
export const postProductMobileFreightSpaceAllotExport = post('/product/mobile/freight/space/allot/export');
/**
 * This call and the next have no twin in freightSpace.ts; their paths sit directly under
 * /product/mobile, outside freight/space.
 */
export const postProductMobileDeductInventory = post('/product/mobile/deduct/inventory');
export const postProductMobileDeductReturn = post('/product/mobile/deduct/return');
export const getProductMobileStockByProductId = get('/product/mobile/stock/byProductId');
export const getProductMobilePositionDeductionRecordList = get(
  '/product/mobile/position/deduction/record/list',
);
/**
 * The mobile segment comes before platform: the twin
 * /product/platform/position/deduction/record/list turns into
 * /product/mobile/platform/position/deduction/record/list.
 */
export const getProductMobilePlatformPositionDeductionRecordList = get(
  '/product/mobile/platform/position/deduction/record/list',
);
