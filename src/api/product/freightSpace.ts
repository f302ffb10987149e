/*
 * Ties freight space, stock and deduction record paths to endpoints. The helpers run once, while
 * the module loads, and callers use the exported results. A name is the helper followed by the
 * path in camel case: post with /product/freight/space/add gives postProductFreightSpaceAdd, so
 * the prefix tells how a call is sent.
 */
import {get, post} from '../endpoint';

export const getProductFreightSpaceList = get('/product/freight/space/list');
export const getProductFreightSpaceDetails = get('/product/freight/space/details');
export const getProductFreightSpaceAllotFoldLog = get('/product/freight/space/allot/fold/log');
export const getProductFreightSpaceAll = get('/product/freight/space/all');
export const getProductFreightSpaceMamberList = get('/product/freight/space/mamber/list');
export const getProductFreightSpaceListByProductid = get('/product/freight/space/list/by/productid');
/**
 * The string has to match the server's path letter for letter, so updata stays as spelt here.
 */
export const postProductFreightSpaceUpdata = post('/product/freight/space/updata');
export const postProductFreightSpaceUpdateBatch = post('/product/freight/space/updateBatch');
export const postProductFreightSpaceStopStart = post('/product/freight/space/stop/start');
export const postProductFreightSpaceUpdateInventory = post('/product/freight/space/updateInventory');
export const postProductFreightSpaceAddBatch = post('/product/freight/space/addBatch');
export const postProductFreightSpaceAdd = post('/product/freight/space/add');
export const postProductFreightSpaceAllotFold = post('/product/freight/space/allot/fold');
export const postProductFreightSpaceAllotExport = post('/product/freight/space/allot/export');
/**
 * From here on the paths leave /product/freight/space: this one drops the space segment, and the
 * next three go on with stock, position and platform.
 */
export const postProductFreightGetInventoryPattern = post('/product/freight/getInventoryPattern');
export const getProductStockByProductId = get('/product/stock/byProductId');
export const getProductPositionDeductionRecordList = get('/product/position/deduction/record/list');
export const getProductPlatformPositionDeductionRecordList = get(
  '/product/platform/position/deduction/record/list',
);
