import {post} from '../endpoint';

export const postMemberFeignLrcCalcByorder = post('/member/feign/lrc/calc/byorder');
export const postMemberFeignLrcCreditAftersale = post('/member/feign/lrc/credit/aftersale');
export const postMemberFeignLrcGet = post('/member/feign/lrc/get');
export const postMemberFeignLrcLevelConfigGetBatch = post('/member/feign/lrc/level/config/getBatch');
export const postMemberFeignLrcPlatformGet = post('/member/feign/lrc/platform/get');
export const postMemberFeignLrcPlatformGetBatch = post('/member/feign/lrc/platform/getBatch');
export const postMemberFeignLrcRightBatchForOrder = post('/member/feign/lrc/right/batch/for/order');
export const postMemberFeignLrcRightDeduction = post('/member/feign/lrc/right/deduction');
export const postMemberFeignLrcRightPriceBatch = post('/member/feign/lrc/right/price/batch');
export const postMemberFeignLrcRightPriceGet = post('/member/feign/lrc/right/price/get');
export const postMemberFeignLrcRightPriceList = post('/member/feign/lrc/right/price/list');
export const postMemberFeignLrcRightReturn = post('/member/feign/lrc/right/return');
export const postMemberFeignLrcRightReturnFind = post('/member/feign/lrc/right/return/find');
export const postMemberFeignLrcRightReturnGet = post('/member/feign/lrc/right/return/get');
export const postMemberFeignLrcRightSpend = post('/member/feign/lrc/right/spend');
export const postMemberFeignLrcSubLevelFind = post('/member/feign/lrc/sub/level/find');
export const postMemberFeignLrcUpperCreditParamGet = post('/member/feign/lrc/upper/credit/param/get');
