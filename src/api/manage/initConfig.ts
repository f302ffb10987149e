import {get} from '../endpoint';

export const getManageInitConfigEnableMultiTenancy = get('/manage/init/config/enableMultiTenancy');
export const getManageInitConfigSiteDomainName = get('/manage/init/config/siteDomainName');
