import {get, post} from '../endpoint';

export const getSettleAccountsBusinessApplyAmountProcessMemberPage = get(
  '/settle/accounts/business/apply/amount/process/member/page',
);
export const getSettleAccountsBusinessApplyAmountProcessPage = get(
  '/settle/accounts/business/apply/amount/process/page',
);
export const getSettleAccountsBusinessApplyAmountProcessDelete = get(
  '/settle/accounts/business/apply/amount/process/delete',
);
export const getSettleAccountsBusinessApplyAmountProcessBaseList = get(
  '/settle/accounts/business/apply/amount/process/base/list',
);
export const getSettleAccountsBusinessApplyAmountProcessList = get(
  '/settle/accounts/business/apply/amount/process/list',
);
export const getSettleAccountsBusinessApplyAmountProcessGet = get(
  '/settle/accounts/business/apply/amount/process/get',
);
export const postSettleAccountsBusinessApplyAmountProcessUpdate = post(
  '/settle/accounts/business/apply/amount/process/update',
);
export const postSettleAccountsBusinessApplyAmountProcessStatusUpdate = post(
  '/settle/accounts/business/apply/amount/process/status/update',
);
export const postSettleAccountsBusinessApplyAmountProcessSave = post(
  '/settle/accounts/business/apply/amount/process/save',
);
export const postSettleAccountsBusinessApplyAmountProcessSaveDefault = post(
  '/settle/accounts/business/apply/amount/process/saveDefault',
);
