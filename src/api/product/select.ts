/*
 * Binds the lookups under /product/select, for units, invoices, brands, categories and warehouses.
 * They go through get and carry no type arguments, so nothing here tells a caller the shape of a
 * reply.
 */
import {get} from '../endpoint';

/**
 * The name does not copy the path exactly: CNUnit turns into CnUnit, while the string keeps its
 * capitals.
 */
export const getProductSelectGetSelectCnUnit = get('/product/select/getSelectCNUnit');
export const getProductSelectGetInvoicesPlus = get('/product/select/getInvoicesPlus');
export const getProductSelectGetInvoicesReduce = get('/product/select/getInvoicesReduce');
export const getProductSelectGetMemberBrand = get('/product/select/getMemberBrand');
export const getProductSelectGetSelectPlatformBrand = get('/product/select/getSelectPlatformBrand');
export const getProductSelectGetSelectBrand = get('/product/select/getSelectBrand');
export const getProductSelectGetMemberCategory = get('/product/select/getMemberCategory');
export const getProductSelectGetSelectCategory = get('/product/select/getSelectCategory');
export const getProductSelectGetSelectCustomerCategory = get('/product/select/getSelectCustomerCategory');
export const getProductSelectGetMaxCategory = get('/product/select/getMaxCategory');
export const getProductSelectGetMaxCustomerCategory = get('/product/select/getMaxCustomerCategory');
export const getProductSelectGetWarehouse = get('/product/select/getWarehouse');
/**
 * Categories by parent have a path for the plain kind here and one for customer categories next,
 * just as getMaxCategory and getMaxCustomerCategory do above.
 */
export const getProductSelectGetCategoryByParentId = get('/product/select/getCategoryByParentId');
export const getProductSelectGetCustomerCategoryByParentId = get(
  '/product/select/getCustomerCategoryByParentId',
);
