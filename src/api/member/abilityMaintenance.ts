/*
 * Binds the upkeep of members: paged lists, a detail in many parts, classification, and the
 * actions that freeze, eliminate or blacklist. Its appraisal, basic, credit, level, rectify and
 * right paths have the same endings as in the member information group, but under `maintenance`,
 * so the two sets are easy to mix up. Deposit history, inspection and records are found in this
 * group and not in that one. No call names its types.
 */
import {get, post} from '../endpoint';

export const getMemberAbilityMaintenanceDetail = get('/member/ability/maintenance/detail');
export const getMemberAbilityMaintenanceDetailAppraisalPage = get(
  '/member/ability/maintenance/detail/appraisal/page',
);
export const getMemberAbilityMaintenanceDetailBasic = get('/member/ability/maintenance/detail/basic');
/**
 * As with complain and trade below, the paged history and the summary are separate calls, so a
 * view that shows both needs two.
 */
export const getMemberAbilityMaintenanceDetailCreditAftersaleHistoryPage = get(
  '/member/ability/maintenance/detail/credit/aftersale/history/page',
);
export const getMemberAbilityMaintenanceDetailCreditAftersaleSummary = get(
  '/member/ability/maintenance/detail/credit/aftersale/summary',
);
/**
 * Stands beside the three pairs of history and summary and is not paged by its path.
 */
export const getMemberAbilityMaintenanceDetailCreditBasic = get(
  '/member/ability/maintenance/detail/credit/basic',
);
export const getMemberAbilityMaintenanceDetailCreditComplainHistoryPage = get(
  '/member/ability/maintenance/detail/credit/complain/history/page',
);
export const getMemberAbilityMaintenanceDetailCreditComplainSummary = get(
  '/member/ability/maintenance/detail/credit/complain/summary',
);
export const getMemberAbilityMaintenanceDetailCreditTradeHistoryPage = get(
  '/member/ability/maintenance/detail/credit/trade/history/page',
);
export const getMemberAbilityMaintenanceDetailCreditTradeSummary = get(
  '/member/ability/maintenance/detail/credit/trade/summary',
);
/**
 * Deposit appears here as a history only; the current deposit detail is read in the member
 * information group.
 */
export const getMemberAbilityMaintenanceDetailDepositHistoryPage = get(
  '/member/ability/maintenance/detail/deposit/history/page',
);
export const getMemberAbilityMaintenanceDetailInspectPage = get(
  '/member/ability/maintenance/detail/inspect/page',
);
export const getMemberAbilityMaintenanceDetailLevelBasic = get(
  '/member/ability/maintenance/detail/level/basic',
);
export const getMemberAbilityMaintenanceDetailLevelHistoryPage = get(
  '/member/ability/maintenance/detail/level/history/page',
);
export const getMemberAbilityMaintenanceDetailRecord = get('/member/ability/maintenance/detail/record');
/**
 * Reads the classification that the update call below writes. The category, city and province
 * paths beneath it are separate reads.
 */
export const getMemberAbilityMaintenanceDetailRecordClassify = get(
  '/member/ability/maintenance/detail/record/classify',
);
export const getMemberAbilityMaintenanceDetailRecordClassifyCategoryItems = get(
  '/member/ability/maintenance/detail/record/classify/category/items',
);
/**
 * City and province are two calls, so filling both choices takes two requests.
 */
export const getMemberAbilityMaintenanceDetailRecordClassifyCity = get(
  '/member/ability/maintenance/detail/record/classify/city',
);
export const getMemberAbilityMaintenanceDetailRecordClassifyProvince = get(
  '/member/ability/maintenance/detail/record/classify/province',
);
export const getMemberAbilityMaintenanceDetailRectifyPage = get(
  '/member/ability/maintenance/detail/rectify/page',
);
export const getMemberAbilityMaintenanceDetailRightBasic = get(
  '/member/ability/maintenance/detail/right/basic',
);
/**
 * Right history and right spend history are different lists, each with its own pages.
 */
export const getMemberAbilityMaintenanceDetailRightHistoryPage = get(
  '/member/ability/maintenance/detail/right/history/page',
);
export const getMemberAbilityMaintenanceDetailRightSpendHistoryPage = get(
  '/member/ability/maintenance/detail/right/spend/history/page',
);
export const getMemberAbilityMaintenancePageitems = get('/member/ability/maintenance/pageitems');
/**
 * Read with `get`, while the plain maintenance page at the end goes through `post`.
 */
export const getMemberAbilityMaintenancePlatformPage = get('/member/ability/maintenance/platform/page');
export const getMemberAbilityMaintenancePlatformQueryByCategory = get(
  '/member/ability/maintenance/platform/queryByCategory',
);
/**
 * The last segment is one camel case word in the path, so it must not be split by slashes.
 */
export const getMemberAbilityMaintenanceRegisterDetailByAllowSelect = get(
  '/member/ability/maintenance/registerDetailByAllowSelect',
);
/**
 * Sits under `statistic`, away from the member details above.
 */
export const getMemberAbilityMaintenanceStatisticLifecycleCount = get(
  '/member/ability/maintenance/statistic/lifecycle/count',
);
export const getMemberAbilityMaintenanceSubOrdinateMemberList = get(
  '/member/ability/maintenance/subOrdinate/member/list',
);
export const postMemberAbilityMaintenanceBlacklist = post('/member/ability/maintenance/blacklist');
/**
 * Has the path of the classification read plus `update`, so a screen that edits should reload from
 * that read.
 */
export const postMemberAbilityMaintenanceDetailRecordClassifyUpdate = post(
  '/member/ability/maintenance/detail/record/classify/update',
);
/**
 * Eliminate, freeze and blacklist are three paths, so the action is picked by the constant and not
 * by a status field.
 */
export const postMemberAbilityMaintenanceEliminate = post('/member/ability/maintenance/eliminate');
export const postMemberAbilityMaintenanceFreeze = post('/member/ability/maintenance/freeze');
/**
 * A list read through `post`; swapping it for `get` would no longer match the method bound here.
 */
export const postMemberAbilityMaintenancePage = post('/member/ability/maintenance/page');
