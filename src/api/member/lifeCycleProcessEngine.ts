import {get} from '../endpoint';

export const getMemberLifeCycleProcessEngineGet = get('/member/lifeCycle/process/engine/get');
export const getMemberLifeCycleProcessEnginePage = get('/member/lifeCycle/process/engine/page');
