import {get, post} from '../endpoint';

export const getMarketingCouponGetWayList = get('/marketing/coupon/getWayList');
export const getMarketingCouponPageCondition = get('/marketing/coupon/page/condition');
export const getMarketingCouponStatusList = get('/marketing/coupon/statusList');
export const getMarketingCouponSuitableMemberTypeList = get('/marketing/coupon/suitableMemberTypeList');
export const getMarketingCouponSummaryGet = get('/marketing/coupon/summary/get');
export const getMarketingCouponSummaryPage = get('/marketing/coupon/summary/page');
export const getMarketingCouponTypeList = get('/marketing/coupon/typeList');
export const getMarketingCouponWaitAuditGet = get('/marketing/coupon/waitAudit/get');
export const getMarketingCouponWaitAuditPage = get('/marketing/coupon/waitAudit/page');
export const getMarketingCouponWaitAuditOneGet = get('/marketing/coupon/waitAuditOne/get');
export const getMarketingCouponWaitAuditOnePage = get('/marketing/coupon/waitAuditOne/page');
export const getMarketingCouponWaitAuditTwoGet = get('/marketing/coupon/waitAuditTwo/get');
export const getMarketingCouponWaitAuditTwoPage = get('/marketing/coupon/waitAuditTwo/page');
export const getMarketingCouponWaitSubmitGet = get('/marketing/coupon/waitSubmit/get');
export const getMarketingCouponWaitSubmitPage = get('/marketing/coupon/waitSubmit/page');
export const getMarketingCouponWaiteExecuteDetailPage = get('/marketing/coupon/waiteExecute/detail/page');
export const getMarketingCouponWaiteExecuteDetailPageCondition = get(
  '/marketing/coupon/waiteExecute/detail/page/condition',
);
export const getMarketingCouponWaiteExecuteGet = get('/marketing/coupon/waiteExecute/get');
export const getMarketingCouponWaiteExecuteGrantGet = get('/marketing/coupon/waiteExecute/grant/get');
export const getMarketingCouponWaiteExecutePage = get('/marketing/coupon/waiteExecute/page');
export const postMarketingCouponSummaryCancel = post('/marketing/coupon/summary/cancel');
export const postMarketingCouponSummaryRestart = post('/marketing/coupon/summary/restart');
export const postMarketingCouponSummaryStop = post('/marketing/coupon/summary/stop');
export const postMarketingCouponWaitAuditAdd = post('/marketing/coupon/waitAudit/add');
export const postMarketingCouponWaitAuditDelete = post('/marketing/coupon/waitAudit/delete');
export const postMarketingCouponWaitAuditModification = post('/marketing/coupon/waitAudit/modification');
export const postMarketingCouponWaitAuditSubmitBatch = post('/marketing/coupon/waitAudit/submitBatch');
export const postMarketingCouponWaitAuditUpdate = post('/marketing/coupon/waitAudit/update');
export const postMarketingCouponWaitAuditOneAudit = post('/marketing/coupon/waitAuditOne/audit');
export const postMarketingCouponWaitAuditOneAuditBatch = post('/marketing/coupon/waitAuditOne/auditBatch');
export const postMarketingCouponWaitAuditTwoAudit = post('/marketing/coupon/waitAuditTwo/audit');
export const postMarketingCouponWaitAuditTwoAuditBatch = post('/marketing/coupon/waitAuditTwo/auditBatch');
export const postMarketingCouponWaitSubmitSubmitBatch = post('/marketing/coupon/waitSubmit/submitBatch');
export const postMarketingCouponWaiteExecuteGrant = post('/marketing/coupon/waiteExecute/grant');
