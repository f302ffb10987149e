import {get, post} from '../endpoint';

export const postSettleAccountsMobileCorporateAccountUpdate = post(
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
