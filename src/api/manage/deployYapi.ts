import {get} from '../endpoint';

export const getManageDeployYapiTokenList = get('/manage/deploy/yapi/token/list');
export const getManageDeployYapiInit = get('/manage/deploy/yapi/init');
