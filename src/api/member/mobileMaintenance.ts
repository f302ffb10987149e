import {get, post} from '../endpoint';

export const getMemberMobileMaintenanceDetail = get('/member/mobile/maintenance/detail');
export const getMemberMobileMaintenancePageitems = get('/member/mobile/maintenance/pageitems');
export const postMemberMobileMaintenanceBlacklist = post('/member/mobile/maintenance/blacklist');
export const postMemberMobileMaintenanceEliminate = post('/member/mobile/maintenance/eliminate');
export const postMemberMobileMaintenanceFreeze = post('/member/mobile/maintenance/freeze');
export const postMemberMobileMaintenancePage = post('/member/mobile/maintenance/page');
