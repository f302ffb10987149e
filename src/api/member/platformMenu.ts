import {get, post} from '../endpoint';

export const getMemberPlatformMenuBuild = get('/member/platform/menu/build');
export const getMemberPlatformMenuFind = get('/member/platform/menu/find');
export const getMemberPlatformMenuTree = get('/member/platform/menu/tree');
export const postMemberPlatformMenuAdd = post('/member/platform/menu/add');
export const postMemberPlatformMenuDelete = post('/member/platform/menu/delete');
export const postMemberPlatformMenuUpdate = post('/member/platform/menu/update');
