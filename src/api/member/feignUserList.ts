import {post} from '../endpoint';

export const postMemberUserList = post('/member/user/list');
