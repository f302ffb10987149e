import {get} from '../endpoint';

export const getMemberHistoryInnerPage = get('/member/history/inner/page');
export const getMemberHistoryOuterPage = get('/member/history/outer/page');
