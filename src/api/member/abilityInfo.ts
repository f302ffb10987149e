/*
 * Binds the member's information calls: applying for membership, the details that follow from it,
 * and updates. The detail is split over many paths, so a screen can ask for one part at a time.
 * Credit, level and right each have a `basic` call, with histories read by page. Types are the
 * defaults of `get` and `post`.
 */
import {get, post} from '../endpoint';

export const getMemberAbilityInfoApplyCondition = get('/member/ability/info/apply/condition');
/**
 * Deposit details exist twice, here under `apply` and again without it below; the update further
 * down matches the one without.
 */
export const getMemberAbilityInfoApplyDepositDetail = get('/member/ability/info/apply/deposit/detail');
/**
 * Belongs to the application, as against the plain detail path below.
 */
export const getMemberAbilityInfoApplyDetail = get('/member/ability/info/apply/detail');
export const getMemberAbilityInfoDepositDetail = get('/member/ability/info/deposit/detail');
export const getMemberAbilityInfoDetail = get('/member/ability/info/detail');
export const getMemberAbilityInfoDetailAppraisalPage = get('/member/ability/info/detail/appraisal/page');
export const getMemberAbilityInfoDetailArchives = get('/member/ability/info/detail/archives');
export const getMemberAbilityInfoDetailBasic = get('/member/ability/info/detail/basic');
/**
 * A separate path for the detail by role, not an option of the plain detail call.
 */
export const getMemberAbilityInfoDetailByrole = get('/member/ability/info/detail/byrole');
/**
 * Aftersale, complain and trade each come as a pair, a paged history and a summary, so the totals
 * can be had without walking the pages.
 */
export const getMemberAbilityInfoDetailCreditAftersaleHistoryPage = get(
  '/member/ability/info/detail/credit/aftersale/history/page',
);
export const getMemberAbilityInfoDetailCreditAftersaleSummary = get(
  '/member/ability/info/detail/credit/aftersale/summary',
);
export const getMemberAbilityInfoDetailCreditBasic = get('/member/ability/info/detail/credit/basic');
export const getMemberAbilityInfoDetailCreditComplainHistoryPage = get(
  '/member/ability/info/detail/credit/complain/history/page',
);
export const getMemberAbilityInfoDetailCreditComplainSummary = get(
  '/member/ability/info/detail/credit/complain/summary',
);
export const getMemberAbilityInfoDetailCreditTradeHistoryPage = get(
  '/member/ability/info/detail/credit/trade/history/page',
);
export const getMemberAbilityInfoDetailCreditTradeSummary = get(
  '/member/ability/info/detail/credit/trade/summary',
);
export const getMemberAbilityInfoDetailLevelBasic = get('/member/ability/info/detail/level/basic');
/**
 * History is paged, while the `basic` call above it is not.
 */
export const getMemberAbilityInfoDetailLevelHistoryPage = get(
  '/member/ability/info/detail/level/history/page',
);
export const getMemberAbilityInfoDetailRectifyPage = get('/member/ability/info/detail/rectify/page');
export const getMemberAbilityInfoDetailRightBasic = get('/member/ability/info/detail/right/basic');
export const getMemberAbilityInfoDetailRightHistoryPage = get(
  '/member/ability/info/detail/right/history/page',
);
/**
 * Spending has its own history, apart from the right history above.
 */
export const getMemberAbilityInfoDetailRightSpendHistoryPage = get(
  '/member/ability/info/detail/right/spend/history/page',
);
export const getMemberAbilityInfoInviteCondition = get('/member/ability/info/invite/condition');
export const getMemberAbilityInfoMembertypeList = get('/member/ability/info/membertype/list');
export const getMemberAbilityInfoPage = get('/member/ability/info/page');
/**
 * `pageitems` is a path of its own beside `page`, not a page of results.
 */
export const getMemberAbilityInfoPageitems = get('/member/ability/info/pageitems');
export const getMemberAbilityInfoRoleList = get('/member/ability/info/role/list');
export const getMemberAbilityInfoUpperMemberInfo = get('/member/ability/info/upperMemberInfo');
/**
 * Adding a role and applying, just below, are separate actions with separate paths.
 */
export const postMemberAbilityInfoAddrole = post('/member/ability/info/addrole');
export const postMemberAbilityInfoApply = post('/member/ability/info/apply');
/**
 * Writes to the path of the deposit detail read above plus `update`; the general detail has the
 * same pairing in the next line.
 */
export const postMemberAbilityInfoDepositDetailUpdate = post('/member/ability/info/deposit/detail/update');
export const postMemberAbilityInfoDetailUpdate = post('/member/ability/info/detail/update');
