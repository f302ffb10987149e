import {get, post} from '../endpoint';
import type {BankAccount} from '../types/account';
import type {Digits} from '../types/common';

export const getSettleAccountsGetMemberAccountConfig = get<{memberId: Digits; roleId: Digits}, BankAccount>(
  '/settle/accounts/getMemberAccountConfig',
);
export const getSettleAccountsCorporateAccountGetDetail = get('/settle/accounts/corporate/account/getDetail');
export const getSettleAccountsCorporateAccountConfig = get('/settle/accounts/corporate/account/config');
export const postSettleAccountsCorporateAccountUpdate = post('/settle/accounts/corporate/account/update');
export const postSettleAccountsCorporateAccountUpdateDetail = post(
  '/settle/accounts/corporate/account/updateDetail',
);
