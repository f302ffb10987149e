import {post} from '../endpoint';

export const postMemberManageSecurityPswUpdate = post('/member/manage/security/psw/update');
