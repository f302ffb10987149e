import {get} from '../endpoint';

export const getManageOnlineServiceFindConfig = get('/manage/online/service/find/config');
