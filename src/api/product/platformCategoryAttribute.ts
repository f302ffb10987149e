/*
 * Binds the calls that list, save, sort and delete the attributes of platform categories.
 */
import {get, post} from '../endpoint';

export const getProductPlatformGetCategoryAttributeList = get('/product/platform/getCategoryAttributeList');
export const getProductPlatformGetMroCategoryAttributeList = get(
  '/product/platform/getMroCategoryAttributeList',
);
export const postProductPlatformSaveCategoryAttribute = post('/product/platform/saveCategoryAttribute');
/**
 * The sort order is saved through a path of its own, apart from saveCategoryAttribute above.
 */
export const postProductPlatformSaveCategoryAttributeSort = post(
  '/product/platform/saveCategoryAttributeSort',
);
export const postProductPlatformDeleteCategoryAttribute = post('/product/platform/deleteCategoryAttribute');
