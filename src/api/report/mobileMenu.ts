import {get, post} from '../endpoint';

export const postReportMobileMenuSaveCommonlyUsedApp = post('/report/mobile/menu/saveCommonlyUsedApp');
export const postReportMobileMenuUpdateMemberMenu = post('/report/mobile/menu/updateMemberMenu');
export const getReportMobileMenuGetMemberCommonlyUsedApp = get(
  '/report/mobile/menu/getMemberCommonlyUsedApp',
);
export const getReportMobileMenuGetMemberMenuList = get('/report/mobile/menu/getMemberMenuList');
