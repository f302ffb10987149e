import {get, post} from '../endpoint';

export const getSettleAccountsBusinessReconciliationVendorReconciliationList = get(
  '/settle/accounts/business/reconciliation/vendor/reconciliation/list',
);
export const getSettleAccountsBusinessReconciliationVendorReconciliationExport = get(
  '/settle/accounts/business/reconciliation/vendor/reconciliation/export',
);
export const getSettleAccountsBusinessReconciliationToReconciliationList = get(
  '/settle/accounts/business/reconciliation/to/reconciliation/list',
);
export const getSettleAccountsBusinessReconciliationReconciliationRowList = get(
  '/settle/accounts/business/reconciliation/reconciliation/row/list',
);
export const getSettleAccountsBusinessReconciliationDetailReconciliation = get(
  '/settle/accounts/business/reconciliation/detail/reconciliation',
);
export const getSettleAccountsBusinessReconciliationItemReconciliationStatus = get(
  '/settle/accounts/business/reconciliation/item/reconciliation/status',
);
export const getSettleAccountsBusinessReconciliationItemPayType = get(
  '/settle/accounts/business/reconciliation/item/pay/type',
);
export const postSettleAccountsBusinessReconciliationUpdatePrice = post(
  '/settle/accounts/business/reconciliation/update/price',
);
export const postSettleAccountsBusinessReconciliationUpdateReconciliation = post(
  '/settle/accounts/business/reconciliation/update/reconciliation',
);
export const postSettleAccountsBusinessReconciliationDeleteReconciliation = post(
  '/settle/accounts/business/reconciliation/delete/reconciliation',
);
export const postSettleAccountsBusinessReconciliationToSaveReconciliationList = post(
  '/settle/accounts/business/reconciliation/to/save/reconciliation/list',
);
export const postSettleAccountsBusinessReconciliationSubmitReconciliation = post(
  '/settle/accounts/business/reconciliation/submit/reconciliation',
);
export const postSettleAccountsBusinessReconciliationSaveReconciliation = post(
  '/settle/accounts/business/reconciliation/save/reconciliation',
);
export const postSettleAccountsBusinessReconciliationGenerateReconciliation = post(
  '/settle/accounts/business/reconciliation/generate/reconciliation',
);
