/*
 * Binds the buyer's side of sample delivery. The paged lists, the detail and
 * qualityCreateBySampleDelivery go through get, while the steps from creation to receiving or
 * returning a sample go through post. The vendor's side is in sampleDeliverVendor.ts.
 */
import {get, post} from '../endpoint';

export const getProductSampleDeliverBuyerQualityCreateBySampleDelivery = get(
  '/product/sampleDeliver/buyer/qualityCreateBySampleDelivery',
);
export const getProductSampleDeliverBuyerPageToReceive = get('/product/sampleDeliver/buyer/pageToReceive');
export const getProductSampleDeliverBuyerPage = get('/product/sampleDeliver/buyer/page');
/**
 * B2B and SRM management have paged lists of their own beside the general page, so the choice
 * between them is made by endpoint.
 */
export const getProductSampleDeliverBuyerPageByB2bManage = get(
  '/product/sampleDeliver/buyer/pageByB2bManage',
);
export const getProductSampleDeliverBuyerPageBySrmManage = get(
  '/product/sampleDeliver/buyer/pageBySrmManage',
);
export const getProductSampleDeliverBuyerDetail = get('/product/sampleDeliver/buyer/detail');
export const postProductSampleDeliverBuyerDelete = post('/product/sampleDeliver/buyer/delete');
export const postProductSampleDeliverBuyerCancel = post('/product/sampleDeliver/buyer/cancel');
export const postProductSampleDeliverBuyerSubmit = post('/product/sampleDeliver/buyer/submit');
/**
 * Creation is split in the same way into b2b/create and srm/create, while update, submit and
 * cancel have a single path each.
 */
export const postProductSampleDeliverBuyerB2bCreate = post('/product/sampleDeliver/buyer/b2b/create');
export const postProductSampleDeliverBuyerSrmCreate = post('/product/sampleDeliver/buyer/srm/create');
export const postProductSampleDeliverBuyerUpdate = post('/product/sampleDeliver/buyer/update');
export const postProductSampleDeliverBuyerReceiveSample = post('/product/sampleDeliver/buyer/receiveSample');
export const postProductSampleDeliverBuyerReturnSample = post('/product/sampleDeliver/buyer/returnSample');
