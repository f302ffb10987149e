/*
 * Builds two read calls for the mobile platform inquiry list and its details.
 */
import {get} from '../endpoint';

export const getTransactionMobilePlatformInquiryList = get('/transaction/mobile/platform/inquiry/list');
export const getTransactionMobilePlatformInquiryListDetails = get(
  '/transaction/mobile/platform/inquiry/list/details',
);
