import {get} from '../endpoint';

export const getSettleAccountsBusinessApplyAmountTeamworkVendorApplyAmountList = get(
  '/settle/accounts/business/apply/amount/teamwork/vendor/apply/amount/list',
);
