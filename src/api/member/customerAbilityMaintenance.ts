import {get, post} from '../endpoint';

export const getMemberCustomerAbilityMaintenanceDetail = get('/member/customer/ability/maintenance/detail');
export const getMemberCustomerAbilityMaintenanceDetailAppraisalPage = get(
  '/member/customer/ability/maintenance/detail/appraisal/page',
);
export const getMemberCustomerAbilityMaintenanceDetailBasic = get(
  '/member/customer/ability/maintenance/detail/basic',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditAftersaleHistoryPage = get(
  '/member/customer/ability/maintenance/detail/credit/aftersale/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditAftersaleSummary = get(
  '/member/customer/ability/maintenance/detail/credit/aftersale/summary',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditBasic = get(
  '/member/customer/ability/maintenance/detail/credit/basic',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditComplainHistoryPage = get(
  '/member/customer/ability/maintenance/detail/credit/complain/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditComplainSummary = get(
  '/member/customer/ability/maintenance/detail/credit/complain/summary',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditTradeHistoryPage = get(
  '/member/customer/ability/maintenance/detail/credit/trade/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailCreditTradeSummary = get(
  '/member/customer/ability/maintenance/detail/credit/trade/summary',
);
export const getMemberCustomerAbilityMaintenanceDetailDepositHistoryPage = get(
  '/member/customer/ability/maintenance/detail/deposit/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailInspectPage = get(
  '/member/customer/ability/maintenance/detail/inspect/page',
);
export const getMemberCustomerAbilityMaintenanceDetailLevelBasic = get(
  '/member/customer/ability/maintenance/detail/level/basic',
);
export const getMemberCustomerAbilityMaintenanceDetailLevelHistoryPage = get(
  '/member/customer/ability/maintenance/detail/level/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailRecord = get(
  '/member/customer/ability/maintenance/detail/record',
);
export const getMemberCustomerAbilityMaintenanceDetailRecordClassify = get(
  '/member/customer/ability/maintenance/detail/record/classify',
);
export const getMemberCustomerAbilityMaintenanceDetailRecordClassifyCategoryItems = get(
  '/member/customer/ability/maintenance/detail/record/classify/category/items',
);
export const getMemberCustomerAbilityMaintenanceDetailRecordClassifyCity = get(
  '/member/customer/ability/maintenance/detail/record/classify/city',
);
export const getMemberCustomerAbilityMaintenanceDetailRecordClassifyProvince = get(
  '/member/customer/ability/maintenance/detail/record/classify/province',
);
export const getMemberCustomerAbilityMaintenanceDetailRectifyPage = get(
  '/member/customer/ability/maintenance/detail/rectify/page',
);
export const getMemberCustomerAbilityMaintenanceDetailRightBasic = get(
  '/member/customer/ability/maintenance/detail/right/basic',
);
export const getMemberCustomerAbilityMaintenanceDetailRightHistoryPage = get(
  '/member/customer/ability/maintenance/detail/right/history/page',
);
export const getMemberCustomerAbilityMaintenanceDetailRightSpendHistoryPage = get(
  '/member/customer/ability/maintenance/detail/right/spend/history/page',
);
export const getMemberCustomerAbilityMaintenancePageitems = get(
  '/member/customer/ability/maintenance/pageitems',
);
export const getMemberCustomerAbilityMaintenancePlatformPage = get(
  '/member/customer/ability/maintenance/platform/page',
);
export const getMemberCustomerAbilityMaintenancePlatformQueryByCategory = get(
  '/member/customer/ability/maintenance/platform/queryByCategory',
);
export const getMemberCustomerAbilityMaintenanceRegisterDetailByAllowSelect = get(
  '/member/customer/ability/maintenance/registerDetailByAllowSelect',
);
export const getMemberCustomerAbilityMaintenanceStatisticLifecycleCount = get(
  '/member/customer/ability/maintenance/statistic/lifecycle/count',
);
export const getMemberCustomerAbilityMaintenanceSubOrdinateMemberList = get(
  '/member/customer/ability/maintenance/subOrdinate/member/list',
);
export const postMemberCustomerAbilityMaintenanceBlacklist = post(
  '/member/customer/ability/maintenance/blacklist',
);
export const postMemberCustomerAbilityMaintenanceDetailRecordClassifyUpdate = post(
  '/member/customer/ability/maintenance/detail/record/classify/update',
);
export const postMemberCustomerAbilityMaintenanceEliminate = post(
  '/member/customer/ability/maintenance/eliminate',
);
export const postMemberCustomerAbilityMaintenanceFreeze = post('/member/customer/ability/maintenance/freeze');
export const postMemberCustomerAbilityMaintenancePage = post('/member/customer/ability/maintenance/page');
