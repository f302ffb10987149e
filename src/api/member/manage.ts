import {get, post} from '../endpoint';
import type {Digits} from '../types/common';

/** The parameter is the factor of the member's price with that vendor. */
export const getMemberManageUpperCreditParamGet = get<
  {parentMemberId: Digits; parentMemberRoleId: Digits},
  {parameter?: number}
>('/member/manage/upper/credit/param/get');
export const getMemberManageMarketingSuitableLevelConfigPage = get(
  '/member/manage/marketing/suitable/level/config/page',
);
export const getMemberManageAftersaleReplacePage = get('/member/manage/aftersale/replace/page');
export const getMemberManageOrderAgentMembers = get('/member/manage/order/agent/members');
export const getMemberManageOrderBuyerMembers = get('/member/manage/order/buyer/members');
export const getMemberManageUsersPage = get('/member/manage/users/page');
export const getMemberManagePageitems = get('/member/manage/pageitems');
export const getMemberManageAllProviderPage = get('/member/manage/all/provider/page');
export const getMemberManageAllConsumerPage = get('/member/manage/all/consumer/page');
export const getMemberManageAllPageByordertype = get('/member/manage/all/page/byordertype');
export const getMemberManageLowerPageBynamerole = get('/member/manage/lower/page/bynamerole');
export const getMemberManageLowerMerchantProviderPage = get('/member/manage/lower/merchant/provider/page');
export const getMemberManageLowerConsumerMemberPage = get('/member/manage/lower/consumer/member/page');
export const getMemberManageLowerPage = get('/member/manage/lower/page');
export const getMemberManageLowerBymallPage = get('/member/manage/lower/bymall/page');
export const getMemberManageUpperPage = get('/member/manage/upper/page');
export const getMemberManageLowerProviderMerchantPage = get('/member/manage/lower/providerMerchant/page');
export const getMemberManageUpperProviderPage = get('/member/manage/upper/provider/page');
export const getMemberManageUpperProviderMerchantPage = get('/member/manage/upper/providerMerchant/page');
export const getMemberManageUpperConsumerMerchantPage = get('/member/manage/upper/consumerMerchant/page');
export const getMemberManagePlatformEnterprisePage = get('/member/manage/platform/enterprise/page');
export const getMemberManagePlatformProviderPage = get('/member/manage/platform/provider/page');
export const getMemberManageLowerCreditParamGet = get('/member/manage/lower/credit/param/get');
export const getMemberManageRoleSubList = get('/member/manage/role/sub/list');
export const getMemberManageRoleAll = get('/member/manage/role/all');
export const getMemberManageSupplyMember = get('/member/manage/supplyMember');
export const getMemberManageCustomerList = get('/member/manage/customerList');
export const getMemberManageBuyerMember = get('/member/manage/buyerMember');
export const getMemberManageProcessBuyerMember = get('/member/manage/processBuyerMember');
export const postMemberManagePlatformMarketingSuitablePage = post(
  '/member/manage/platform/marketing/suitable/page',
);
export const postMemberManagePlatformMarketingInvitePage = post(
  '/member/manage/platform/marketing/invite/page',
);
export const postMemberManagePlatformMarketingSuitablePageItems = post(
  '/member/manage/platform/marketing/suitable/page/items',
);
export const postMemberManagePlatformMarketingInvitePageItems = post(
  '/member/manage/platform/marketing/invite/page/items',
);
export const postMemberManageAllPageByshoptype = post('/member/manage/all/page/byshoptype');
export const postMemberManageLogisticsPage = post('/member/manage/logistics/page');
export const postMemberManageMarketingSuitablePage = post('/member/manage/marketing/suitable/page');
export const postMemberManageMarketingSuitablePageItems = post(
  '/member/manage/marketing/suitable/page/items',
);
export const postMemberManageLowerProviderPage = post('/member/manage/lower/provider/page');
export const postMemberManageLowerConsumerPage = post('/member/manage/lower/consumer/page');
