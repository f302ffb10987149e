/*
 * Builds two read calls for platform product quotations, one list, one details.
 */
import {get} from '../endpoint';

export const getTransactionPlatformProductQuotationDetails = get(
  '/transaction/platform/product/quotation/details',
);
export const getTransactionPlatformProductQuotationList = get('/transaction/platform/product/quotation/list');
