/*
 * Binds the member user paths, reads through get and the rest through post.
 */
import {get, post} from '../endpoint';

export const getMemberUserGet = get('/member/user/get');
export const getMemberUserPage = get('/member/user/page');
export const getMemberUserPageByRoleId = get('/member/user/pageByRoleId');
export const getMemberUserSalesManPage = get('/member/user/salesMan/page');
export const postMemberUserAdd = post('/member/user/add');
export const postMemberUserDelete = post('/member/user/delete');
/**
 * A list built with post, unlike the page reads above.
 */
export const postMemberUserEightList = post('/member/user/eight/list');
export const postMemberUserUpdate = post('/member/user/update');
/**
 * The small s follows the path's updatestatus.
 */
export const postMemberUserUpdatestatus = post('/member/user/updatestatus');
