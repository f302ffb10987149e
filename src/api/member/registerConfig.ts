import {get, post} from '../endpoint';

export const getMemberRegisterConfigGetConfigCheckRuleList = get(
  '/member/registerConfig/getConfigCheckRuleList',
);
export const getMemberRegisterConfigGetConfigFieldTypeList = get(
  '/member/registerConfig/getConfigFieldTypeList',
);
export const getMemberRegisterConfigGetConfigTagList = get('/member/registerConfig/getConfigTagList');
export const getMemberRegisterConfigGetRegisterConfig = get('/member/registerConfig/getRegisterConfig');
export const getMemberRegisterConfigGetRegisterConfigById = get(
  '/member/registerConfig/getRegisterConfigById',
);
export const postMemberRegisterConfigAdd = post('/member/registerConfig/add');
export const postMemberRegisterConfigChangeStatus = post('/member/registerConfig/changeStatus');
export const postMemberRegisterConfigDelete = post('/member/registerConfig/delete');
export const postMemberRegisterConfigUpdate = post('/member/registerConfig/update');
