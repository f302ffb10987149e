import {get} from '../endpoint';
import type {BankAccount} from '../types/account';
import type {Digits} from '../types/common';

export const getSettleAccountsMobileAccountGetAccountConfig = get<
  {memberId: Digits; roleId: Digits},
  BankAccount | null
>('/settle/accounts/mobile/account/getAccountConfig');
