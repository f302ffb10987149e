import {PublicApi} from '@/api';
import type {BankAccount, EAccount} from '@/api/types/account';
import type {ApiReply} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';
import type {FundsParams} from '../routes';

/** The bank account that withdrawn money goes to. */
export type Payee = {id?: number; name: string; account: string; bank: string};

const ofEAccount = (record: EAccount): Payee => ({
  name: record.name,
  account: record.bankNo,
  bank: record.bankName,
});
const ofAssetAccount = ({id, name, bankAccount, bankDeposit}: BankAccount): Payee => ({
  id,
  name,
  account: bankAccount,
  bank: bankDeposit,
});

const read = async <Record>(call: Promise<ApiReply<Record>>, payeeOf: (record: Record) => Payee) => {
  const reply = await call;
  return {...reply, data: reply.data ? payeeOf(reply.data) : null};
};

/** Who gets the money of an account. Nobody, until a bank account has been bound. */
export function usePayee({bizUserId, memberId, memberRoleId}: FundsParams['AccountWithdraw']) {
  const {data, reload} = useLoaded(
    () => {
      if (bizUserId) return read(PublicApi.getPayMobileEAccountAllInPayGetAccountDetail(), ofEAccount);
      if (!memberId || !memberRoleId) return undefined;
      const owner = {memberId, roleId: memberRoleId};
      return read(PublicApi.getSettleAccountsGetMemberAccountConfig(owner), ofAssetAccount);
    },
    [bizUserId, memberId, memberRoleId],
    // A card of an e-account is bound on a page of its own.
    {refreshOnReturn: Boolean(bizUserId)},
  );
  return {payee: data ?? undefined, isLoaded: Boolean(data), reload};
}
