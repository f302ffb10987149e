import {post} from '../endpoint';

export const postOrderProcessSaveBaseProcess = post('/order/process/saveBaseProcess');
export const postOrderProcessDeleteBaseProcess = post('/order/process/deleteBaseProcess');
export const postOrderProcessGetMemberProcess = post('/order/process/getMemberProcess');
