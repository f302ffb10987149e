import {get} from '../endpoint';

export const getMemberLifecycleStagesGetLifecycleStages = get('/member/lifecycle/stages/getLifecycleStages');
