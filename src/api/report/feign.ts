/*
 * Binds the report calls under the feign path: settlement and receipt figures, shop and purchase
 * portal lookups, and the adding of notices, orders and members. The prefix follows the helper,
 * since several lookups go through post. The index of this folder exports these names again, so
 * they have to stay distinct from those of its neighbours.
 */
import {get, post} from '../endpoint';

export const getReportFeignGetActiveMerchantList = get('/report/feign/getActiveMerchantList');
export const getReportFeignMemberReceiptInvoiceNotice = get('/report/feign/memberReceiptInvoiceNotice');
export const getReportFeignMemberReceiptInvoiceReport = get('/report/feign/memberReceiptInvoiceReport');
export const getReportFeignMemberSettlement = get('/report/feign/memberSettlement');
export const getReportFeignPlatformSettlement = get('/report/feign/platformSettlement');
export const getReportFeignStatisticsTally = get('/report/feign/statisticsTally');
/**
 * Notices and orders come in two forms, a single one and a List one, each with its own path.
 */
export const postReportFeignAddOperateNotice = post('/report/feign/addOperateNotice');
export const postReportFeignAddOperateNoticeList = post('/report/feign/addOperateNoticeList');
export const postReportFeignAddOrder = post('/report/feign/addOrder');
export const postReportFeignAddOrderList = post('/report/feign/addOrderList');
export const postReportFeignAddSubMember = post('/report/feign/addSubMember');
/**
 * Differs from the next path by Id alone, so the two are easily mistaken for each other.
 */
export const postReportFeignGetPopularShopIdList = post('/report/feign/getPopularShopIdList');
export const postReportFeignGetPopularShopList = post('/report/feign/getPopularShopList');
export const postReportFeignGetPurchasePortalStatisticsInfo = post(
  '/report/feign/getPurchasePortalStatisticsInfo',
);
export const postReportFeignGetPurchasePortalStatisticsInfoList = post(
  '/report/feign/getPurchasePortalStatisticsInfoList',
);
/**
 * The day and month reports on member registration have separate calls; sending one does not send
 * the other.
 */
export const postReportFeignUpdateMemberRegisterDayReport = post(
  '/report/feign/updateMemberRegisterDayReport',
);
export const postReportFeignUpdateMemberRegisterMonthReport = post(
  '/report/feign/updateMemberRegisterMonthReport',
);
export const postReportFeignUpdateNewlyAddedDayReport = post('/report/feign/updateNewlyAddedDayReport');
