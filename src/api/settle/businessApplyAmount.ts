import {get, post} from '../endpoint';

export const getSettleAccountsBusinessApplyAmountToAddApplyAmountList = get(
  '/settle/accounts/business/apply/amount/to/add/apply/amount/list',
);
export const getSettleAccountsBusinessApplyAmountBuyerApplyAmountList = get(
  '/settle/accounts/business/apply/amount/buyer/apply/amount/list',
);
export const getSettleAccountsBusinessApplyAmountToAddApplyAmountExamine1List = get(
  '/settle/accounts/business/apply/amount/to/add/apply/amount/examine1/list',
);
export const getSettleAccountsBusinessApplyAmountToAddApplyAmountExamine2List = get(
  '/settle/accounts/business/apply/amount/to/add/apply/amount/examine2/list',
);
export const getSettleAccountsBusinessApplyAmountToAddApplyAmountExamine3List = get(
  '/settle/accounts/business/apply/amount/to/add/apply/amount/examine3/list',
);
export const getSettleAccountsBusinessApplyAmountFindApplyAmountRosSourceOrders = get(
  '/settle/accounts/business/apply/amount/find/apply/amount/ros/source/orders',
);
export const getSettleAccountsBusinessApplyAmountFindApplyAmountRosSourceContracts = get(
  '/settle/accounts/business/apply/amount/find/apply/amount/ros/source/contracts',
);
export const getSettleAccountsBusinessApplyAmountApplyAmountRowList = get(
  '/settle/accounts/business/apply/amount/apply/amount/row/list',
);
export const getSettleAccountsBusinessApplyAmountDetailApplyAmount = get(
  '/settle/accounts/business/apply/amount/detail/apply/amount',
);
export const getSettleAccountsBusinessApplyAmountItemApplyAmountType = get(
  '/settle/accounts/business/apply/amount/item/apply/amount/type',
);
export const getSettleAccountsBusinessApplyAmountApplyAmountType = get(
  '/settle/accounts/business/apply/amount/apply/amount/type',
);
export const getSettleAccountsBusinessApplyAmountItemApplyAmountStatus = get(
  '/settle/accounts/business/apply/amount/item/apply/amount/status',
);
export const postSettleAccountsBusinessApplyAmountUpdate = post(
  '/settle/accounts/business/apply/amount/update',
);
export const postSettleAccountsBusinessApplyAmountDelete = post(
  '/settle/accounts/business/apply/amount/delete',
);
export const postSettleAccountsBusinessApplyAmountSubmitApplyAmount = post(
  '/settle/accounts/business/apply/amount/submit/apply/amount',
);
export const postSettleAccountsBusinessApplyAmountSaveApplyAmount = post(
  '/settle/accounts/business/apply/amount/save/apply/amount',
);
export const postSettleAccountsBusinessApplyAmountFindCanApplyAmountRos = post(
  '/settle/accounts/business/apply/amount/find/can/apply/amount/ros',
);
export const postSettleAccountsBusinessApplyAmountGenerateSaveApplyAmountRows = post(
  '/settle/accounts/business/apply/amount/generate/save/apply/amount/rows',
);
export const postSettleAccountsBusinessApplyAmountApplyAmountExamine1 = post(
  '/settle/accounts/business/apply/amount/applyAmountExamine1',
);
export const postSettleAccountsBusinessApplyAmountGoodsExamine3 = post(
  '/settle/accounts/business/apply/amount/goodsExamine3',
);
export const postSettleAccountsBusinessApplyAmountGoodsExamine2 = post(
  '/settle/accounts/business/apply/amount/goodsExamine2',
);
