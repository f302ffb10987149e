import {get, post} from '../endpoint';

export const getMarketingCouponPlatformGetWayList = get('/marketing/coupon/platform/getWayList');
export const getMarketingCouponPlatformMemberTypeList = get('/marketing/coupon/platform/memberTypeList');
export const getMarketingCouponPlatformPageCondition = get('/marketing/coupon/platform/page/condition');
export const getMarketingCouponPlatformStatusList = get('/marketing/coupon/platform/statusList');
export const getMarketingCouponPlatformSuitableMemberTypeList = get(
  '/marketing/coupon/platform/suitableMemberTypeList',
);
export const getMarketingCouponPlatformSummaryGet = get('/marketing/coupon/platform/summary/get');
export const getMarketingCouponPlatformSummaryPage = get('/marketing/coupon/platform/summary/page');
export const getMarketingCouponPlatformTypeList = get('/marketing/coupon/platform/typeList');
export const getMarketingCouponPlatformWaitAuditGet = get('/marketing/coupon/platform/waitAudit/get');
export const getMarketingCouponPlatformWaitAuditPage = get('/marketing/coupon/platform/waitAudit/page');
export const getMarketingCouponPlatformWaitAuditOneGet = get('/marketing/coupon/platform/waitAuditOne/get');
export const getMarketingCouponPlatformWaitAuditOnePage = get('/marketing/coupon/platform/waitAuditOne/page');
export const getMarketingCouponPlatformWaitAuditTwoGet = get('/marketing/coupon/platform/waitAuditTwo/get');
export const getMarketingCouponPlatformWaitAuditTwoPage = get('/marketing/coupon/platform/waitAuditTwo/page');
export const getMarketingCouponPlatformWaitSubmitGet = get('/marketing/coupon/platform/waitSubmit/get');
export const getMarketingCouponPlatformWaitSubmitPage = get('/marketing/coupon/platform/waitSubmit/page');
export const getMarketingCouponPlatformWaiteExecuteDetailPage = get(
  '/marketing/coupon/platform/waiteExecute/detail/page',
);
export const getMarketingCouponPlatformWaiteExecuteDetailPageCondition = get(
  '/marketing/coupon/platform/waiteExecute/detail/page/condition',
);
export const getMarketingCouponPlatformWaiteExecuteGet = get('/marketing/coupon/platform/waiteExecute/get');
export const getMarketingCouponPlatformWaiteExecuteGrantGet = get(
  '/marketing/coupon/platform/waiteExecute/grant/get',
);
export const getMarketingCouponPlatformWaiteExecutePage = get('/marketing/coupon/platform/waiteExecute/page');
export const postMarketingCouponPlatformSummaryCancel = post('/marketing/coupon/platform/summary/cancel');
export const postMarketingCouponPlatformSummaryRestart = post('/marketing/coupon/platform/summary/restart');
export const postMarketingCouponPlatformSummaryStop = post('/marketing/coupon/platform/summary/stop');
export const postMarketingCouponPlatformWaitAuditAdd = post('/marketing/coupon/platform/waitAudit/add');
export const postMarketingCouponPlatformWaitAuditDelete = post('/marketing/coupon/platform/waitAudit/delete');
export const postMarketingCouponPlatformWaitAuditModification = post(
  '/marketing/coupon/platform/waitAudit/modification',
);
export const postMarketingCouponPlatformWaitAuditSubmitBatch = post(
  '/marketing/coupon/platform/waitAudit/submitBatch',
);
export const postMarketingCouponPlatformWaitAuditUpdate = post('/marketing/coupon/platform/waitAudit/update');
export const postMarketingCouponPlatformWaitAuditOneAudit = post(
  '/marketing/coupon/platform/waitAuditOne/audit',
);
export const postMarketingCouponPlatformWaitAuditOneAuditBatch = post(
  '/marketing/coupon/platform/waitAuditOne/auditBatch',
);
export const postMarketingCouponPlatformWaitAuditTwoAudit = post(
  '/marketing/coupon/platform/waitAuditTwo/audit',
);
export const postMarketingCouponPlatformWaitAuditTwoAuditBatch = post(
  '/marketing/coupon/platform/waitAuditTwo/auditBatch',
);
export const postMarketingCouponPlatformWaitSubmitSubmitBatch = post(
  '/marketing/coupon/platform/waitSubmit/submitBatch',
);
export const postMarketingCouponPlatformWaiteExecuteGrant = post(
  '/marketing/coupon/platform/waiteExecute/grant',
);
