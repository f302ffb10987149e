import {get, post} from '../endpoint';

export const getSettleAccountsApplyAmountProcessEffectiveStatus = get(
  '/settle/accounts/apply/amount/process/effective/status',
);
export const getSettleAccountsApplyAmountProcessPage = get('/settle/accounts/apply/amount/process/page');
export const getSettleAccountsApplyAmountProcessDelete = get('/settle/accounts/apply/amount/process/delete');
export const getSettleAccountsApplyAmountProcessBaseList = get(
  '/settle/accounts/apply/amount/process/base/list',
);
export const getSettleAccountsApplyAmountProcessList = get('/settle/accounts/apply/amount/process/list');
export const getSettleAccountsApplyAmountProcessGet = get('/settle/accounts/apply/amount/process/get');
export const getSettleAccountsApplyAmountProcessGetInfo = get(
  '/settle/accounts/apply/amount/process/get/info',
);
export const postSettleAccountsApplyAmountProcessStatusUpdate = post(
  '/settle/accounts/apply/amount/process/status/update',
);
export const postSettleAccountsApplyAmountProcessUpdate = post(
  '/settle/accounts/apply/amount/process/update',
);
export const postSettleAccountsApplyAmountProcessSaveDefault = post(
  '/settle/accounts/apply/amount/process/saveDefault',
);
export const postSettleAccountsApplyAmountProcessSave = post('/settle/accounts/apply/amount/process/save');
