import {get, post} from '../endpoint';

export const getMemberPlatformLifeCycleProcessBaseList = get('/member/platform/lifeCycle/process/base/list');
export const getMemberPlatformLifeCycleProcessDelete = get('/member/platform/lifeCycle/process/delete');
export const getMemberPlatformLifeCycleProcessGet = get('/member/platform/lifeCycle/process/get');
export const getMemberPlatformLifeCycleProcessMemberPage = get(
  '/member/platform/lifeCycle/process/member/page',
);
export const getMemberPlatformLifeCycleProcessPage = get('/member/platform/lifeCycle/process/page');
export const postMemberPlatformLifeCycleProcessSave = post('/member/platform/lifeCycle/process/save');
export const postMemberPlatformLifeCycleProcessSaveDefault = post(
  '/member/platform/lifeCycle/process/saveDefault',
);
export const postMemberPlatformLifeCycleProcessStatusUpdate = post(
  '/member/platform/lifeCycle/process/status/update',
);
export const postMemberPlatformLifeCycleProcessUpdate = post('/member/platform/lifeCycle/process/update');
