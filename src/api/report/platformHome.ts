/*
 * Binds the lookups for the platform home: tallies of accounts, commodities, members, purchases
 * and trade, beside lists of orders, purchases and member registrations.
 */
import {get} from '../endpoint';

export const getReportPlatformHomeGetAccountAndSettleAccountTally = get(
  '/report/platform/home/getAccountAndSettleAccountTally',
);
export const getReportPlatformHomeGetCommodityTally = get('/report/platform/home/getCommodityTally');
export const getReportPlatformHomeGetMemberRegisterList = get('/report/platform/home/getMemberRegisterList');
export const getReportPlatformHomeGetMemberTally = get('/report/platform/home/getMemberTally');
/**
 * Fetches the day report; the call that updates it by path, updateNewlyAddedDayReport, is in
 * feign.ts.
 */
export const getReportPlatformHomeGetNewlyAddedDayReport = get(
  '/report/platform/home/getNewlyAddedDayReport',
);
export const getReportPlatformHomeGetOrderList = get('/report/platform/home/getOrderList');
export const getReportPlatformHomeGetPurchaseList = get('/report/platform/home/getPurchaseList');
export const getReportPlatformHomeGetPurchaseTally = get('/report/platform/home/getPurchaseTally');
export const getReportPlatformHomeGetTradeAndAfterSaleTally = get(
  '/report/platform/home/getTradeAndAfterSaleTally',
);
