/*
 * Binds the platform category lookups to get, and delete and save to post.
 */
import {get, post} from '../endpoint';

/**
 * getCategory and getCategoryById are separate paths, so a caller chooses between them by
 * endpoint.
 */
export const getProductPlatformGetCategory = get('/product/platform/getCategory');
export const getProductPlatformGetCategoryById = get('/product/platform/getCategoryById');
export const getProductPlatformGetCategoryList = get('/product/platform/getCategoryList');
export const getProductPlatformGetCategoryTree = get('/product/platform/getCategoryTree');
export const postProductPlatformDeleteCategory = post('/product/platform/deleteCategory');
export const postProductPlatformSaveOrUpdateCategory = post('/product/platform/saveOrUpdateCategory');
