/*
 * Binds the platform attribute calls: the single, list and tree lookups go through get, delete,
 * status update and save through post.
 */
import {get, post} from '../endpoint';

export const getProductPlatformGetAttribute = get('/product/platform/getAttribute');
export const getProductPlatformGetAttributeList = get('/product/platform/getAttributeList');
export const getProductPlatformGetAttributeTree = get('/product/platform/getAttributeTree');
export const postProductPlatformDeleteAttribute = post('/product/platform/deleteAttribute');
export const postProductPlatformUpdateAttributeStatus = post('/product/platform/updateAttributeStatus');
export const postProductPlatformSaveOrUpdateAttribute = post('/product/platform/saveOrUpdateAttribute');
/**
 * A lookup by its path, but sent with post like the changes above.
 */
export const postProductPlatformGetEffectiveAttribute = post('/product/platform/getEffectiveAttribute');
