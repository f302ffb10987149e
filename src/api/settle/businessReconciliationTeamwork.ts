import {get, post} from '../endpoint';

export const getSettleAccountsBusinessReconciliationTeamworkBuyerReconciliationList = get(
  '/settle/accounts/business/reconciliation/teamwork/buyer/reconciliation/list',
);
export const getSettleAccountsBusinessReconciliationTeamworkBuyerReconciliationExport = get(
  '/settle/accounts/business/reconciliation/teamwork/buyer/reconciliation/export',
);
export const getSettleAccountsBusinessReconciliationTeamworkConfirmReconciliationList = get(
  '/settle/accounts/business/reconciliation/teamwork/confirm/reconciliation/list',
);
export const getSettleAccountsBusinessReconciliationTeamworkTobeApplyamountList = get(
  '/settle/accounts/business/reconciliation/teamwork/tobe/applyamount/list',
);
export const postSettleAccountsBusinessReconciliationTeamworkConfirmReconciliation = post(
  '/settle/accounts/business/reconciliation/teamwork/confirm/reconciliation',
);
export const postSettleAccountsBusinessReconciliationTeamworkGenerateApplyMount = post(
  '/settle/accounts/business/reconciliation/teamwork/generate/apply/mount',
);
