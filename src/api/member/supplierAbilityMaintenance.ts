/*
 * Binds the paths under /member/supplier/ability/maintenance to constants for callers to import.
 * Each constant is the result of one call to get or post, made when the module loads, and the
 * constants don't depend on one another. A name is the helper's verb followed by the path's
 * segments in camel case, so either can be found from the other. Most of the reads sit under
 * detail, while the calls built with post come last. No call passes type arguments, so request and
 * answer shapes aren't stated here.
 */
import {get, post} from '../endpoint';

/**
 * This path is an endpoint of its own and also the prefix of those below. Each of them writes its
 * path out in full, so changing this string moves none of the others.
 */
export const getMemberSupplierAbilityMaintenanceDetail = get('/member/supplier/ability/maintenance/detail');
export const getMemberSupplierAbilityMaintenanceDetailAppraisalPage = get(
  '/member/supplier/ability/maintenance/detail/appraisal/page',
);
export const getMemberSupplierAbilityMaintenanceDetailBasic = get(
  '/member/supplier/ability/maintenance/detail/basic',
);
/**
 * Under credit, aftersale, complain and trade repeat one pair: a history/page for the rows and a
 * summary. Code that handles one kind can be carried over to another by swapping that segment in
 * both names.
 */
export const getMemberSupplierAbilityMaintenanceDetailCreditAftersaleHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/credit/aftersale/history/page',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditAftersaleSummary = get(
  '/member/supplier/ability/maintenance/detail/credit/aftersale/summary',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditBasic = get(
  '/member/supplier/ability/maintenance/detail/credit/basic',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditComplainHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/credit/complain/history/page',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditComplainSummary = get(
  '/member/supplier/ability/maintenance/detail/credit/complain/summary',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditTradeHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/credit/trade/history/page',
);
export const getMemberSupplierAbilityMaintenanceDetailCreditTradeSummary = get(
  '/member/supplier/ability/maintenance/detail/credit/trade/summary',
);
export const getMemberSupplierAbilityMaintenanceDetailDepositHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/deposit/history/page',
);
export const getMemberSupplierAbilityMaintenanceDetailInspectPage = get(
  '/member/supplier/ability/maintenance/detail/inspect/page',
);
export const getMemberSupplierAbilityMaintenanceDetailLevelBasic = get(
  '/member/supplier/ability/maintenance/detail/level/basic',
);
export const getMemberSupplierAbilityMaintenanceDetailLevelHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/level/history/page',
);
/**
 * Here record is an endpoint as well as the parent of classify, which is itself an endpoint with
 * category/items, city and province below it. A shorter name is therefore a different call, not a
 * shared base.
 */
export const getMemberSupplierAbilityMaintenanceDetailRecord = get(
  '/member/supplier/ability/maintenance/detail/record',
);
export const getMemberSupplierAbilityMaintenanceDetailRecordClassify = get(
  '/member/supplier/ability/maintenance/detail/record/classify',
);
export const getMemberSupplierAbilityMaintenanceDetailRecordClassifyCategoryItems = get(
  '/member/supplier/ability/maintenance/detail/record/classify/category/items',
);
export const getMemberSupplierAbilityMaintenanceDetailRecordClassifyCity = get(
  '/member/supplier/ability/maintenance/detail/record/classify/city',
);
export const getMemberSupplierAbilityMaintenanceDetailRecordClassifyProvince = get(
  '/member/supplier/ability/maintenance/detail/record/classify/province',
);
export const getMemberSupplierAbilityMaintenanceDetailRectifyPage = get(
  '/member/supplier/ability/maintenance/detail/rectify/page',
);
export const getMemberSupplierAbilityMaintenanceDetailRightBasic = get(
  '/member/supplier/ability/maintenance/detail/right/basic',
);
/**
 * Right has two histories, this one and right/spend/history/page, so the word Spend alone decides
 * which of them a caller gets.
 */
export const getMemberSupplierAbilityMaintenanceDetailRightHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/right/history/page',
);
export const getMemberSupplierAbilityMaintenanceDetailRightSpendHistoryPage = get(
  '/member/supplier/ability/maintenance/detail/right/spend/history/page',
);
/**
 * The small i follows the path, where pageitems is one lower-case word. In supplierLifecycle.ts
 * the segment is pageItems and the name has a capital I.
 */
export const getMemberSupplierAbilityMaintenancePageitems = get(
  '/member/supplier/ability/maintenance/pageitems',
);
export const getMemberSupplierAbilityMaintenancePlatformPage = get(
  '/member/supplier/ability/maintenance/platform/page',
);
export const getMemberSupplierAbilityMaintenancePlatformQueryByCategory = get(
  '/member/supplier/ability/maintenance/platform/queryByCategory',
);
export const getMemberSupplierAbilityMaintenanceRegisterDetailByAllowSelect = get(
  '/member/supplier/ability/maintenance/registerDetailByAllowSelect',
);
export const getMemberSupplierAbilityMaintenanceStatisticLifecycleCount = get(
  '/member/supplier/ability/maintenance/statistic/lifecycle/count',
);
export const getMemberSupplierAbilityMaintenanceSubOrdinateMemberList = get(
  '/member/supplier/ability/maintenance/subOrdinate/member/list',
);
/**
 * Blacklist, eliminate and freeze are separate endpoints rather than one that takes a status, so
 * the caller picks the action by the constant it imports.
 */
export const postMemberSupplierAbilityMaintenanceBlacklist = post(
  '/member/supplier/ability/maintenance/blacklist',
);
export const postMemberSupplierAbilityMaintenanceDetailRecordClassifyUpdate = post(
  '/member/supplier/ability/maintenance/detail/record/classify/update',
);
export const postMemberSupplierAbilityMaintenanceEliminate = post(
  '/member/supplier/ability/maintenance/eliminate',
);
export const postMemberSupplierAbilityMaintenanceFreeze = post('/member/supplier/ability/maintenance/freeze');
/**
 * This page is built with post, while platform/page and the pages under detail use get. The prefix
 * of the name is what tells them apart.
 */
export const postMemberSupplierAbilityMaintenancePage = post('/member/supplier/ability/maintenance/page');
