import {post} from '../endpoint';

export const postMemberFeignOrderCommentSave = post('/member/feign/orderComment/save');
