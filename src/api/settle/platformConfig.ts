import {get, post} from '../endpoint';
import type {Digits} from '../types/common';

export const getSettleAccountsPlatformConfigGetSettlementWay = get<
  {memberId: Digits; roleId: Digits},
  string
>('/settle/accounts/platform/config/getSettlementWay');
export const getSettleAccountsPlatformConfigGetPlatformInvoiceDetail = get(
  '/settle/accounts/platform/config/getPlatformInvoiceDetail',
);
export const getSettleAccountsPlatformConfigPageMemberSettlementStrategy = get(
  '/settle/accounts/platform/config/pageMemberSettlementStrategy',
);
export const getSettleAccountsPlatformConfigGetMemberSettlementStrategyDetail = get(
  '/settle/accounts/platform/config/getMemberSettlementStrategyDetail',
);
export const getSettleAccountsPlatformConfigGetPlatformInvoiceList = get(
  '/settle/accounts/platform/config/getPlatformInvoiceList',
);
export const getSettleAccountsPlatformConfigGetPlatformAccountConfig = get(
  '/settle/accounts/platform/config/getPlatformAccountConfig',
);
export const getSettleAccountsPlatformConfigPagePlatformSettlementStrategy = get(
  '/settle/accounts/platform/config/pagePlatformSettlementStrategy',
);
export const getSettleAccountsPlatformConfigGetPlatformSettlementStrategyDetail = get(
  '/settle/accounts/platform/config/getPlatformSettlementStrategyDetail',
);
export const postSettleAccountsPlatformConfigAddMemberSettlementStrategy = post(
  '/settle/accounts/platform/config/addMemberSettlementStrategy',
);
export const postSettleAccountsPlatformConfigUpdateMemberSettlementStrategy = post(
  '/settle/accounts/platform/config/updateMemberSettlementStrategy',
);
export const postSettleAccountsPlatformConfigSetMemberSettlementStrategyStatus = post(
  '/settle/accounts/platform/config/setMemberSettlementStrategyStatus',
);
export const postSettleAccountsPlatformConfigAddPlatformSettlementStrategy = post(
  '/settle/accounts/platform/config/addPlatformSettlementStrategy',
);
export const postSettleAccountsPlatformConfigUpdatePlatformSettlementStrategy = post(
  '/settle/accounts/platform/config/updatePlatformSettlementStrategy',
);
export const postSettleAccountsPlatformConfigSetPlatformSettlementStrategyStatus = post(
  '/settle/accounts/platform/config/setPlatformSettlementStrategyStatus',
);
export const postSettleAccountsPlatformConfigDeleteMemberSettlementStrategy = post(
  '/settle/accounts/platform/config/deleteMemberSettlementStrategy',
);
export const postSettleAccountsPlatformConfigDeletePlatformInvoice = post(
  '/settle/accounts/platform/config/deletePlatformInvoice',
);
export const postSettleAccountsPlatformConfigAddPlatformInvoice = post(
  '/settle/accounts/platform/config/addPlatformInvoice',
);
export const postSettleAccountsPlatformConfigUpdatePlatformInvoice = post(
  '/settle/accounts/platform/config/updatePlatformInvoice',
);
export const postSettleAccountsPlatformConfigUpdatePlatformAccountConfig = post(
  '/settle/accounts/platform/config/updatePlatformAccountConfig',
);
export const postSettleAccountsPlatformConfigUpdatePlatformAccountConfigDetail = post(
  '/settle/accounts/platform/config/updatePlatformAccountConfigDetail',
);
export const postSettleAccountsPlatformConfigDeletePlatformSettlementStrategy = post(
  '/settle/accounts/platform/config/deletePlatformSettlementStrategy',
);
