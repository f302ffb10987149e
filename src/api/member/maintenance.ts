import {get, post} from '../endpoint';

export const getMemberMaintenanceAddpageitems = get('/member/maintenance/addpageitems');
export const getMemberMaintenanceAddpageitemsDetail = get('/member/maintenance/addpageitems/detail');
export const getMemberMaintenanceAddpageitemsLevel = get('/member/maintenance/addpageitems/level');
export const getMemberMaintenanceAddpageitemsRole = get('/member/maintenance/addpageitems/role');
export const getMemberMaintenanceDetailAuthTree = get('/member/maintenance/detail/authTree');
export const getMemberMaintenanceDetailBasic = get('/member/maintenance/detail/basic');
export const getMemberMaintenanceDetailCreditAftersaleHistoryPage = get(
  '/member/maintenance/detail/credit/aftersale/history/page',
);
export const getMemberMaintenanceDetailCreditAftersaleSummary = get(
  '/member/maintenance/detail/credit/aftersale/summary',
);
export const getMemberMaintenanceDetailCreditBasic = get('/member/maintenance/detail/credit/basic');
export const getMemberMaintenanceDetailCreditComplainHistoryPage = get(
  '/member/maintenance/detail/credit/complain/history/page',
);
export const getMemberMaintenanceDetailCreditComplainSummary = get(
  '/member/maintenance/detail/credit/complain/summary',
);
export const getMemberMaintenanceDetailCreditTradeHistoryPage = get(
  '/member/maintenance/detail/credit/trade/history/page',
);
export const getMemberMaintenanceDetailCreditTradeSummary = get(
  '/member/maintenance/detail/credit/trade/summary',
);
export const getMemberMaintenanceDetailLevelBasic = get('/member/maintenance/detail/level/basic');
export const getMemberMaintenanceDetailLevelHistoryPage = get(
  '/member/maintenance/detail/level/history/page',
);
export const getMemberMaintenanceDetailRightBasic = get('/member/maintenance/detail/right/basic');
export const getMemberMaintenanceDetailRightHistoryPage = get(
  '/member/maintenance/detail/right/history/page',
);
export const getMemberMaintenanceDetailRightSpendHistoryPage = get(
  '/member/maintenance/detail/right/spend/history/page',
);
export const getMemberMaintenanceGetmember = get('/member/maintenance/getmember');
export const getMemberMaintenanceGettemplate = get('/member/maintenance/gettemplate');
export const getMemberMaintenanceImportGetbatch = get('/member/maintenance/import/getbatch');
export const getMemberMaintenancePage = get('/member/maintenance/page');
export const getMemberMaintenancePageitems = get('/member/maintenance/pageitems');
export const postMemberMaintenanceAddmember = post('/member/maintenance/addmember');
export const postMemberMaintenanceDelete = post('/member/maintenance/delete');
export const postMemberMaintenanceDetailSetRelationAuth = post('/member/maintenance/detail/setRelationAuth');
export const postMemberMaintenanceImport = post('/member/maintenance/import');
export const postMemberMaintenanceImportDelbatch = post('/member/maintenance/import/delbatch');
export const postMemberMaintenanceStatus = post('/member/maintenance/status');
export const postMemberMaintenanceUpdatemember = post('/member/maintenance/updatemember');
