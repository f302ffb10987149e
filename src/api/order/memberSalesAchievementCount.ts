/*
 * Defines the member sales achievement endpoints as four reports, each with two forms. The post
 * form's path ends in the report name, and the get form puts export before the same ending. A
 * report whose ending changes therefore has two paths to update.
 */
import {get, post} from '../endpoint';

/**
 * memberSales is one segment here, while the member information report uses member alone; the two
 * names differ only by Sales.
 */
export const getOrderMemberSalesAchievementCountExportMemberSalesInformation = get(
  '/order/member/sales/achievement/count/export/memberSales/information',
);
export const getOrderMemberSalesAchievementCountExportOrderDetails = get(
  '/order/member/sales/achievement/count/export/order/details',
);
export const getOrderMemberSalesAchievementCountExportMemberInformation = get(
  '/order/member/sales/achievement/count/export/member/information',
);
export const getOrderMemberSalesAchievementCountExportCommodityInformation = get(
  '/order/member/sales/achievement/count/export/commodity/information',
);
export const postOrderMemberSalesAchievementCountMemberSalesInformation = post(
  '/order/member/sales/achievement/count/memberSales/information',
);
export const postOrderMemberSalesAchievementCountMemberInformation = post(
  '/order/member/sales/achievement/count/member/information',
);
export const postOrderMemberSalesAchievementCountCommodityInformation = post(
  '/order/member/sales/achievement/count/commodity/information',
);
export const postOrderMemberSalesAchievementCountOrderDetails = post(
  '/order/member/sales/achievement/count/order/details',
);
