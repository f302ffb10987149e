import {get, post} from '../endpoint';

export const getSettleAccountsGetMemberAccountConfig = get('/settle/accounts/getMemberAccountConfig');
export const getSettleAccountsCorporateAccountGetDetail = get('/settle/accounts/corporate/account/getDetail');
export const getSettleAccountsCorporateAccountConfig = get('/settle/accounts/corporate/account/config');
export const postSettleAccountsCorporateAccountUpdate = post('/settle/accounts/corporate/account/update');
export const postSettleAccountsCorporateAccountUpdateDetail = post(
  '/settle/accounts/corporate/account/updateDetail',
);
