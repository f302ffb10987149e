import {get, post} from '../endpoint';
import type {BankAccount} from '../types/account';

export const postSettleAccountsMobileCorporateAccountUpdate = post<BankAccount>(
  '/settle/accounts/mobile/corporate/account/update',
);
export const getSettleAccountsMobileCorporateAccountGetDetail = get(
  '/settle/accounts/mobile/corporate/account/getDetail',
);
export const getSettleAccountsMobileCorporateAccountConfig = get(
  '/settle/accounts/mobile/corporate/account/config',
);
export const getSettleAccountsMobileGetMemberAccountConfig = get(
  '/settle/accounts/mobile/getMemberAccountConfig',
);
export const postSettleAccountsMobileCorporateAccountUpdateDetail = post(
  '/settle/accounts/mobile/corporate/account/updateDetail',
);
