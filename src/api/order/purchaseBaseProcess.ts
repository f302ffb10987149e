import {post} from '../endpoint';

export const postOrderPurchaseProcessSaveBaseProcess = post('/order/purchase/process/saveBaseProcess');
export const postOrderPurchaseProcessDeleteBaseProcess = post('/order/purchase/process/deleteBaseProcess');
export const postOrderPurchaseProcessGetMemberProcess = post('/order/purchase/process/getMemberProcess');
