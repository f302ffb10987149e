import {get, post} from '../endpoint';

export const getMemberCustomerAbilityInfoApplyCondition = get(
  '/member/customer/ability/info/apply/condition',
);
export const getMemberCustomerAbilityInfoApplyDepositDetail = get(
  '/member/customer/ability/info/apply/deposit/detail',
);
export const getMemberCustomerAbilityInfoApplyDetail = get('/member/customer/ability/info/apply/detail');
export const getMemberCustomerAbilityInfoDepositDetail = get('/member/customer/ability/info/deposit/detail');
export const getMemberCustomerAbilityInfoDetail = get('/member/customer/ability/info/detail');
export const getMemberCustomerAbilityInfoDetailAppraisalPage = get(
  '/member/customer/ability/info/detail/appraisal/page',
);
export const getMemberCustomerAbilityInfoDetailArchives = get(
  '/member/customer/ability/info/detail/archives',
);
export const getMemberCustomerAbilityInfoDetailBasic = get('/member/customer/ability/info/detail/basic');
export const getMemberCustomerAbilityInfoDetailByrole = get('/member/customer/ability/info/detail/byrole');
export const getMemberCustomerAbilityInfoDetailCreditAftersaleHistoryPage = get(
  '/member/customer/ability/info/detail/credit/aftersale/history/page',
);
export const getMemberCustomerAbilityInfoDetailCreditAftersaleSummary = get(
  '/member/customer/ability/info/detail/credit/aftersale/summary',
);
export const getMemberCustomerAbilityInfoDetailCreditBasic = get(
  '/member/customer/ability/info/detail/credit/basic',
);
export const getMemberCustomerAbilityInfoDetailCreditComplainHistoryPage = get(
  '/member/customer/ability/info/detail/credit/complain/history/page',
);
export const getMemberCustomerAbilityInfoDetailCreditComplainSummary = get(
  '/member/customer/ability/info/detail/credit/complain/summary',
);
export const getMemberCustomerAbilityInfoDetailCreditTradeHistoryPage = get(
  '/member/customer/ability/info/detail/credit/trade/history/page',
);
export const getMemberCustomerAbilityInfoDetailCreditTradeSummary = get(
  '/member/customer/ability/info/detail/credit/trade/summary',
);
export const getMemberCustomerAbilityInfoDetailLevelBasic = get(
  '/member/customer/ability/info/detail/level/basic',
);
export const getMemberCustomerAbilityInfoDetailLevelHistoryPage = get(
  '/member/customer/ability/info/detail/level/history/page',
);
export const getMemberCustomerAbilityInfoDetailRectifyPage = get(
  '/member/customer/ability/info/detail/rectify/page',
);
export const getMemberCustomerAbilityInfoDetailRightBasic = get(
  '/member/customer/ability/info/detail/right/basic',
);
export const getMemberCustomerAbilityInfoDetailRightHistoryPage = get(
  '/member/customer/ability/info/detail/right/history/page',
);
export const getMemberCustomerAbilityInfoDetailRightSpendHistoryPage = get(
  '/member/customer/ability/info/detail/right/spend/history/page',
);
export const getMemberCustomerAbilityInfoInviteCondition = get(
  '/member/customer/ability/info/invite/condition',
);
export const getMemberCustomerAbilityInfoMembertypeList = get(
  '/member/customer/ability/info/membertype/list',
);
export const getMemberCustomerAbilityInfoPage = get('/member/customer/ability/info/page');
export const getMemberCustomerAbilityInfoPageitems = get('/member/customer/ability/info/pageitems');
export const getMemberCustomerAbilityInfoRoleList = get('/member/customer/ability/info/role/list');
export const getMemberCustomerAbilityInfoUpperMemberInfo = get(
  '/member/customer/ability/info/upperMemberInfo',
);
export const postMemberCustomerAbilityInfoAddrole = post('/member/customer/ability/info/addrole');
export const postMemberCustomerAbilityInfoApply = post('/member/customer/ability/info/apply');
export const postMemberCustomerAbilityInfoDepositDetailUpdate = post(
  '/member/customer/ability/info/deposit/detail/update',
);
export const postMemberCustomerAbilityInfoDetailUpdate = post('/member/customer/ability/info/detail/update');
