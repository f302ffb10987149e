/*
 * Binds the mobile lookup of the customer category tree.
 */
import {get} from '../endpoint';

export const getProductMobileGetCustomerCategoryTree = get('/product/mobile/getCustomerCategoryTree');
