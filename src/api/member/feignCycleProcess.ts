import {post} from '../endpoint';

export const postMemberFeignCycleProcessGetMemberProcess = post(
  '/member/feign/cycle/process/getMemberProcess',
);
export const postMemberFeignCycleProcessSaveBaseProcess = post('/member/feign/cycle/process/saveBaseProcess');
