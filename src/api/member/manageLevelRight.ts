import {get, post} from '../endpoint';

export const getMemberManageLevelGet = get('/member/manage/level/get');
export const getMemberManageLevelPage = get('/member/manage/level/page');
export const getMemberManageLevelRolePage = get('/member/manage/level/role/page');
export const getMemberManageLevelRulePage = get('/member/manage/level/rule/page');
export const getMemberManageLevelTypes = get('/member/manage/level/types');
export const getMemberManageRightDetail = get('/member/manage/right/detail');
export const getMemberManageRightFind = get('/member/manage/right/find');
export const postMemberManageLevelCreate = post('/member/manage/level/create');
export const postMemberManageLevelDelete = post('/member/manage/level/delete');
export const postMemberManageLevelRebuild = post('/member/manage/level/rebuild');
export const postMemberManageLevelRuleScore = post('/member/manage/level/rule/score');
export const postMemberManageLevelStatus = post('/member/manage/level/status');
export const postMemberManageLevelUpdate = post('/member/manage/level/update');
export const postMemberManageRightParameterUpdate = post('/member/manage/right/parameter/update');
export const postMemberManageRightStatus = post('/member/manage/right/status');
export const postMemberManageRightUpdate = post('/member/manage/right/update');
