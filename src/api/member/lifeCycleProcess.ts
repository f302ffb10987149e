import {get, post} from '../endpoint';

export const getMemberLifeCycleProcessBaseList = get('/member/lifeCycle/process/base/list');
export const getMemberLifeCycleProcessDelete = get('/member/lifeCycle/process/delete');
export const getMemberLifeCycleProcessGet = get('/member/lifeCycle/process/get');
export const getMemberLifeCycleProcessPage = get('/member/lifeCycle/process/page');
export const postMemberLifeCycleProcessSave = post('/member/lifeCycle/process/save');
export const postMemberLifeCycleProcessSaveDefault = post('/member/lifeCycle/process/saveDefault');
export const postMemberLifeCycleProcessUpdate = post('/member/lifeCycle/process/update');
export const postMemberLifeCycleProcessUpdateStatus = post('/member/lifeCycle/process/update/status');
