import {useCallback, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {type PayWays, payWayOptions} from './payWays';

type Question = {
  /** Whose pay ways and accounts count. */
  memberId: string;
  memberRoleId: string;
  totalPrice: number | string;
  deliveryType?: number;
};

const NONE: PayWays = {online: [], other: []};
const SILENT = {showError: false};

/** The ways that a vendor accepts, with those that can't be used for this amount or delivery. */
export function usePayWay() {
  const [payWays, setPayWays] = useState(NONE);
  const [fetchWayListLoading, setIsLoading] = useState(false);
  const calls = useRef(0);

  const fetchPayWay = useCallback(async (question: Question) => {
    const {memberId, memberRoleId, totalPrice, deliveryType} = question;
    const vendor = {memberId, memberRoleId};
    const parent = {parentMemberId: memberId, parentMemberRoleId: memberRoleId};
    const call = ++calls.current;
    setIsLoading(true);
    try {
      const ways = await PublicApi.getPayMobilePayWayList(vendor);
      if (ways.code !== CODE_SUCCESS) return;
      const [balance, credit, account] = await Promise.all([
        PublicApi.getPayMobileAssetAccountGetUserBalance({...parent, payType: '1'}, SILENT),
        PublicApi.getPayMobileConsumerCreditGetCredit(parent, SILENT),
        PublicApi.getSettleAccountsMobileAccountGetAccountConfig({memberId, roleId: memberRoleId}),
      ]);
      // Another amount has been asked for meanwhile.
      if (call !== calls.current) return;
      const accounts = {balance, credit, transfer: account.data};
      setPayWays(payWayOptions(ways.data ?? [], accounts, {totalPrice: Number(totalPrice), deliveryType}));
    } catch (error) {
      // The former options stay; the request layer has told the buyer.
      console.warn(error);
    } finally {
      if (call === calls.current) setIsLoading(false);
    }
  }, []);

  return {payWays, fetchPayWay, fetchWayListLoading};
}
