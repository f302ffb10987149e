import {post} from '../endpoint';

export const postMemberFeignDetailClassificationCategories = post(
  '/member/feign/detail/classification/categories',
);
export const postMemberFeignDetailSubordinateMemberList = post(
  '/member/feign/detail/subordinate/member/list',
);
export const postMemberFeignDetailSuperiorMemberList = post('/member/feign/detail/superior/member/list');
export const postMemberFeignDetailUser = post('/member/feign/detail/user');
export const postMemberFeignDetailUserAuth = post('/member/feign/detail/user/auth');
export const postMemberFeignDetailUserBymemberids = post('/member/feign/detail/user/bymemberids');
export const postMemberFeignDetailUserByroleids = post('/member/feign/detail/user/byroleids');
