/*
 * Builds two read calls for the platform inquiry list and its details.
 */
import {get} from '../endpoint';

export const getTransactionPlatformInquiryList = get('/transaction/platform/inquiry/list');
export const getTransactionPlatformInquiryListDetails = get('/transaction/platform/inquiry/list/details');
