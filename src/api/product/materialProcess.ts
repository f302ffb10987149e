/*
 * Binds the material process calls for pages, lists, single entries, an existence check and
 * saving. Two of the lookups, those with rel in the path, relate processes to materials or
 * material groups.
 */
import {get, post} from '../endpoint';

export const getProductMaterialProcessPage = get('/product/material/process/page');
export const getProductMaterialProcessPageRelMaterial = get('/product/material/process/page/rel/material');
export const getProductMaterialProcessDelete = get('/product/material/process/delete');
export const getProductMaterialProcessBaseList = get('/product/material/process/base/list');
export const getProductMaterialProcessIsExistMaterialProcess = get(
  '/product/material/process/is/exist/material/process',
);
export const getProductMaterialProcessList = get('/product/material/process/list');
export const getProductMaterialProcessGet = get('/product/material/process/get');
export const getProductMaterialProcessTreeRelMaterialGroup = get(
  '/product/material/process/tree/rel/material/group',
);
/**
 * The status has a path of its own, one segment longer than the general update on the next line,
 * so a shortened string here would reach the other endpoint.
 */
export const postProductMaterialProcessUpdateStatus = post('/product/material/process/update/status');
export const postProductMaterialProcessUpdate = post('/product/material/process/update');
export const postProductMaterialProcessSave = post('/product/material/process/save');
export const postProductMaterialProcessSaveDefault = post('/product/material/process/saveDefault');
