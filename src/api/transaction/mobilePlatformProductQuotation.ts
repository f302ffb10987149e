/*
 * Builds two read calls for mobile platform quotations; here details and list are sibling paths.
 */
import {get} from '../endpoint';

export const getTransactionMobilePlatformProductQuotationDetails = get(
  '/transaction/mobile/platform/product/quotation/details',
);
export const getTransactionMobilePlatformProductQuotationList = get(
  '/transaction/mobile/platform/product/quotation/list',
);
