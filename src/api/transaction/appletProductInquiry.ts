/*
 * Declares the two applet reads for product inquiries, a list and the details.
 */
import {get} from '../endpoint';

export const getTransactionAppletProductInquiryDetails = get('/transaction/applet/product/inquiry/details');
export const getTransactionAppletProductInquiryList = get('/transaction/applet/product/inquiry/list');
