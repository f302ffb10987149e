import {get} from '../endpoint';

export const getSettleAccountsMobileAccountGetAccountConfig = get(
  '/settle/accounts/mobile/account/getAccountConfig',
);
