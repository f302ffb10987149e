import {useCallback, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {type Payment, type PayWays, payWayOptions} from './payWays';

type Question = Omit<Payment, 'totalPrice'> & {
  /** Whose pay ways and accounts count. */
  memberId: string;
  memberRoleId: string;
  totalPrice: number | string;
};

const NONE: PayWays = {online: [], other: []};
const SILENT = {showError: false};

/** The ways that a vendor accepts, with those that can't be used for this amount or delivery. */
export async function askPayWays(question: Question): Promise<ApiReply<PayWays>> {
  const {memberId, memberRoleId, totalPrice, ...terms} = question;
  const parent = {parentMemberId: memberId, parentMemberRoleId: memberRoleId};
  const ways = await PublicApi.getPayMobilePayWayList({memberId, memberRoleId});
  if (ways.code !== CODE_SUCCESS) return {...ways, data: NONE};
  const [balance, credit, account] = await Promise.all([
    PublicApi.getPayMobileAssetAccountGetUserBalance({...parent, payType: '1'}, SILENT),
    PublicApi.getPayMobileConsumerCreditGetCredit(parent, SILENT),
    PublicApi.getSettleAccountsMobileAccountGetAccountConfig({memberId, roleId: memberRoleId}),
  ]);
  const accounts = {balance, credit, transfer: account.data};
  const payment = {...terms, totalPrice: Number(totalPrice)};
  return {...ways, data: payWayOptions(ways.data ?? [], accounts, payment)};
}

/** The ways that a vendor accepts, for a page that asks about one payment after the other. */
export function usePayWay() {
  const [payWays, setPayWays] = useState(NONE);
  const [fetchWayListLoading, setIsLoading] = useState(false);
  const calls = useRef(0);

  const fetchPayWay = useCallback(async (question: Question) => {
    const call = ++calls.current;
    setIsLoading(true);
    try {
      const ways = await askPayWays(question);
      // Another amount may have been asked for meanwhile.
      if (ways.code === CODE_SUCCESS && call === calls.current) setPayWays(ways.data);
    } catch (error) {
      // The former options stay; the request layer has told the buyer.
      console.warn(error);
    } finally {
      if (call === calls.current) setIsLoading(false);
    }
  }, []);

  return {payWays, fetchPayWay, fetchWayListLoading};
}
