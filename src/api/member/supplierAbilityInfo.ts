import {get, post} from '../endpoint';

export const getMemberSupplierAbilityInfoApplyCondition = get(
  '/member/supplier/ability/info/apply/condition',
);
export const getMemberSupplierAbilityInfoApplyDepositDetail = get(
  '/member/supplier/ability/info/apply/deposit/detail',
);
export const getMemberSupplierAbilityInfoApplyDetail = get('/member/supplier/ability/info/apply/detail');
export const getMemberSupplierAbilityInfoDepositDetail = get('/member/supplier/ability/info/deposit/detail');
export const getMemberSupplierAbilityInfoDetail = get('/member/supplier/ability/info/detail');
export const getMemberSupplierAbilityInfoDetailAppraisalPage = get(
  '/member/supplier/ability/info/detail/appraisal/page',
);
export const getMemberSupplierAbilityInfoDetailArchives = get(
  '/member/supplier/ability/info/detail/archives',
);
export const getMemberSupplierAbilityInfoDetailBasic = get('/member/supplier/ability/info/detail/basic');
export const getMemberSupplierAbilityInfoDetailByrole = get('/member/supplier/ability/info/detail/byrole');
export const getMemberSupplierAbilityInfoDetailCreditAftersaleHistoryPage = get(
  '/member/supplier/ability/info/detail/credit/aftersale/history/page',
);
export const getMemberSupplierAbilityInfoDetailCreditAftersaleSummary = get(
  '/member/supplier/ability/info/detail/credit/aftersale/summary',
);
export const getMemberSupplierAbilityInfoDetailCreditBasic = get(
  '/member/supplier/ability/info/detail/credit/basic',
);
export const getMemberSupplierAbilityInfoDetailCreditComplainHistoryPage = get(
  '/member/supplier/ability/info/detail/credit/complain/history/page',
);
export const getMemberSupplierAbilityInfoDetailCreditComplainSummary = get(
  '/member/supplier/ability/info/detail/credit/complain/summary',
);
export const getMemberSupplierAbilityInfoDetailCreditTradeHistoryPage = get(
  '/member/supplier/ability/info/detail/credit/trade/history/page',
);
export const getMemberSupplierAbilityInfoDetailCreditTradeSummary = get(
  '/member/supplier/ability/info/detail/credit/trade/summary',
);
export const getMemberSupplierAbilityInfoDetailLevelBasic = get(
  '/member/supplier/ability/info/detail/level/basic',
);
export const getMemberSupplierAbilityInfoDetailLevelHistoryPage = get(
  '/member/supplier/ability/info/detail/level/history/page',
);
export const getMemberSupplierAbilityInfoDetailRectifyPage = get(
  '/member/supplier/ability/info/detail/rectify/page',
);
export const getMemberSupplierAbilityInfoDetailRightBasic = get(
  '/member/supplier/ability/info/detail/right/basic',
);
export const getMemberSupplierAbilityInfoDetailRightHistoryPage = get(
  '/member/supplier/ability/info/detail/right/history/page',
);
export const getMemberSupplierAbilityInfoDetailRightSpendHistoryPage = get(
  '/member/supplier/ability/info/detail/right/spend/history/page',
);
export const getMemberSupplierAbilityInfoInviteCondition = get(
  '/member/supplier/ability/info/invite/condition',
);
export const getMemberSupplierAbilityInfoMembertypeList = get(
  '/member/supplier/ability/info/membertype/list',
);
export const getMemberSupplierAbilityInfoPage = get('/member/supplier/ability/info/page');
export const getMemberSupplierAbilityInfoPageitems = get('/member/supplier/ability/info/pageitems');
export const getMemberSupplierAbilityInfoRoleList = get('/member/supplier/ability/info/role/list');
export const getMemberSupplierAbilityInfoUpperMemberInfo = get(
  '/member/supplier/ability/info/upperMemberInfo',
);
export const postMemberSupplierAbilityInfoAddrole = post('/member/supplier/ability/info/addrole');
export const postMemberSupplierAbilityInfoApply = post('/member/supplier/ability/info/apply');
export const postMemberSupplierAbilityInfoDepositDetailUpdate = post(
  '/member/supplier/ability/info/deposit/detail/update',
);
export const postMemberSupplierAbilityInfoDetailUpdate = post('/member/supplier/ability/info/detail/update');
