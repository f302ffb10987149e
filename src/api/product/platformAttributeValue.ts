/*
 * Follows platformAttribute.ts for attribute values, with the same single, list and tree lookups,
 * delete, status update and save.
 */
import {get, post} from '../endpoint';

/**
 * Has no counterpart among the attribute calls, and differs from the plain value list below by
 * Sync in the path.
 */
export const getProductPlatformGetSyncAttributeValueList = get('/product/platform/getSyncAttributeValueList');
export const getProductPlatformGetAttributeValue = get('/product/platform/getAttributeValue');
export const getProductPlatformGetAttributeValueList = get('/product/platform/getAttributeValueList');
export const getProductPlatformGetAttributeValueTree = get('/product/platform/getAttributeValueTree');
export const postProductPlatformDeleteAttributeValue = post('/product/platform/deleteAttributeValue');
export const postProductPlatformUpdateAttributeValueStatus = post(
  '/product/platform/updateAttributeValueStatus',
);
export const postProductPlatformSaveOrUpdateAttributeValue = post(
  '/product/platform/saveOrUpdateAttributeValue',
);
