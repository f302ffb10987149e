import {get} from '../endpoint';
import type {BankAccount} from '../types/account';
import type {Digits} from '../types/common';

export const getSettleAccountsCommonCorporateAccountDetail = get<
  {type: Digits; memberId: Digits; roleId: Digits},
  BankAccount
>('/settle/accounts/common/corporate/account/detail');
export const getSettleAccountsCommonGetExportFlag = get('/settle/accounts/common/getExportFlag');
export const getSettleAccountsCommonGetPlatformStrategySettlementOrderType = get(
  '/settle/accounts/common/getPlatformStrategySettlementOrderType',
);
export const getSettleAccountsCommonGetReceiptInvoiceStatus = get(
  '/settle/accounts/common/getReceiptInvoiceStatus',
);
export const getSettleAccountsCommonGetPayStatus = get('/settle/accounts/common/getPayStatus');
export const getSettleAccountsCommonGetStrategySettlementOrderType = get(
  '/settle/accounts/common/getStrategySettlementOrderType',
);
export const getSettleAccountsCommonGetSettlementOrderType = get(
  '/settle/accounts/common/getSettlementOrderType',
);
export const getSettleAccountsCommonGetSettlementStatus = get('/settle/accounts/common/getSettlementStatus');
