import {get, post} from '../endpoint';

export const getMemberFeignAbilitySalesChannelInformation = get(
  '/member/feign/ability/sales/channel/information',
);
export const getMemberFeignAbilitySalesRoleIds = get('/member/feign/ability/sales/roleIds');
export const postMemberFeignAbilitySalesFindByUserId = post('/member/feign/ability/sales/findByUserId');
export const postMemberFeignAbilitySalesFindMemberSales = post('/member/feign/ability/sales/findMemberSales');
export const postMemberFeignAbilitySalesList = post('/member/feign/ability/sales/list');
export const postMemberFeignAbilitySalesUserIds = post('/member/feign/ability/sales/userIds');
