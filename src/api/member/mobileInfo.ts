import {get, post} from '../endpoint';

export const getMemberMobileInfoDetailRightSpendHistoryPage = get(
  '/member/mobile/info/detail/right/spend/history/page',
);
export const getMemberMobileInfoDetailRightHistoryPage = get('/member/mobile/info/detail/right/history/page');
export const getMemberMobileInfoDetailLevelHistoryPage = get('/member/mobile/info/detail/level/history/page');
export const getMemberMobileInfoDetailLevelRightBasic = get('/member/mobile/info/detail/level/right/basic');
export const getMemberMobileInfoDetailBasic = get('/member/mobile/info/detail/basic');
export const postMemberMobileInfoDetailUpdate = post('/member/mobile/info/detail/update');
export const getMemberMobileInfoDetailUpdateGet = get('/member/mobile/info/detail/update/get');
export const getMemberMobileInfoShopRightSpendHistoryPage = get(
  '/member/mobile/info/shop/right/spend/history/page',
);
export const getMemberMobileInfoShopRightHistoryPage = get('/member/mobile/info/shop/right/history/page');
export const getMemberMobileInfoShopLevelHistoryPage = get('/member/mobile/info/shop/level/history/page');
export const getMemberMobileInfoShopLevelRightBasic = get('/member/mobile/info/shop/level/right/basic');
export const postMemberMobileInfoApply = post('/member/mobile/info/apply');
export const getMemberMobileInfoDepositDetail = get('/member/mobile/info/deposit/detail');
export const postMemberMobileInfoDepositDetailUpdate = post('/member/mobile/info/deposit/detail/update');
export const getMemberMobileInfoApplyRights = get('/member/mobile/info/apply/rights');
export const getMemberMobileInfoApplyCondition = get('/member/mobile/info/apply/condition');
export const getMemberMobileInfoApplyDepositDetail = get('/member/mobile/info/apply/deposit/detail');
export const getMemberMobileInfoMinePage = get('/member/mobile/info/mine/page');
export const getMemberMobileInfoUsersPage = get('/member/mobile/info/users/page');
