/*
 * Binds the mall report lookups for active merchants, the member backlog and popular shops.
 */
import {get} from '../endpoint';

export const getReportMallGetActiveMerchantList = get('/report/mall/getActiveMerchantList');
export const getReportMallGetMemberMallBacklog = get('/report/mall/getMemberMallBacklog');
export const getReportMallGetPopularShopList = get('/report/mall/getPopularShopList');
