/*
 * Binds the platform side of the material process calls, close to materialProcess.ts but not the
 * same set. It adds a member page and has neither the existence check nor the two lookups with rel
 * in the path.
 */
import {get, post} from '../endpoint';

export const getProductPlatformMaterialProcessMemberPage = get(
  '/product/platform/material/process/member/page',
);
export const getProductPlatformMaterialProcessPage = get('/product/platform/material/process/page');
export const getProductPlatformMaterialProcessDelete = get('/product/platform/material/process/delete');
export const getProductPlatformMaterialProcessBaseList = get('/product/platform/material/process/base/list');
export const getProductPlatformMaterialProcessList = get('/product/platform/material/process/list');
export const getProductPlatformMaterialProcessGet = get('/product/platform/material/process/get');
export const postProductPlatformMaterialProcessUpdate = post('/product/platform/material/process/update');
/**
 * The segments run status/update here but update/status in materialProcess.ts, so inserting
 * platform into that path does not give this one.
 */
export const postProductPlatformMaterialProcessStatusUpdate = post(
  '/product/platform/material/process/status/update',
);
export const postProductPlatformMaterialProcessSave = post('/product/platform/material/process/save');
export const postProductPlatformMaterialProcessSaveDefault = post(
  '/product/platform/material/process/saveDefault',
);
