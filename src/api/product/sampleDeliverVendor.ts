/*
 * Binds the vendor's side of sample delivery: two paged lists and a detail through get, and the
 * confirmation of sending through post.
 */
import {get, post} from '../endpoint';

export const getProductSampleDeliverVendorPageToConfirm = get('/product/sampleDeliver/vendor/pageToConfirm');
export const getProductSampleDeliverVendorPage = get('/product/sampleDeliver/vendor/page');
export const getProductSampleDeliverVendorDetail = get('/product/sampleDeliver/vendor/detail');
export const postProductSampleDeliverVendorConfirmSend = post('/product/sampleDeliver/vendor/confirmSend');
