import {post} from '../endpoint';

export const postOrderQualityProcessSaveBaseProcess = post('/order/quality/process/saveBaseProcess');
export const postOrderQualityProcessGetMemberProcess = post('/order/quality/process/getMemberProcess');
