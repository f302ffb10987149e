import {get, post} from '../endpoint';

export const getSettleAccountsMobileBusinessApplyAmountList = get(
  '/settle/accounts/mobile/business/apply/amount/list',
);
export const getSettleAccountsMobileBusinessApplyAmountExamineList = get(
  '/settle/accounts/mobile/business/apply/amount/examine/list',
);
export const getSettleAccountsMobileBusinessApplyAmountListExamineStatus = get(
  '/settle/accounts/mobile/business/apply/amount/list/examine/status',
);
export const getSettleAccountsMobileBusinessApplyAmountApplyAmountRowList = get(
  '/settle/accounts/mobile/business/apply/amount/apply/amount/row/list',
);
export const getSettleAccountsMobileBusinessApplyAmountDetail = get(
  '/settle/accounts/mobile/business/apply/amount/detail',
);
export const getSettleAccountsMobileBusinessApplyAmountListStatus = get(
  '/settle/accounts/mobile/business/apply/amount/list/status',
);
export const postSettleAccountsMobileBusinessApplyAmountApplyAmountExamine1 = post(
  '/settle/accounts/mobile/business/apply/amount/applyAmountExamine1',
);
export const postSettleAccountsMobileBusinessApplyAmountApplyAmountExamine2 = post(
  '/settle/accounts/mobile/business/apply/amount/applyAmountExamine2',
);
export const postSettleAccountsMobileBusinessApplyAmountSubmitApplyAmount = post(
  '/settle/accounts/mobile/business/apply/amount/submit/apply/amount',
);
export const postSettleAccountsMobileBusinessApplyAmountApplyAmountExamine3 = post(
  '/settle/accounts/mobile/business/apply/amount/applyAmountExamine3',
);
