import {PublicApi} from '@/api';
import type {CreditDetail} from '@/api/types/account';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {OrderMessage} from '@/stores/confirmOrderStore';

const BALANCE = 4;
const CREDIT = 6;

export type AccountRow = {label: TextId; amount: number};

const balanceRows = (balance: number | null): AccountRow[] => [
  {label: 'payOrder.last-money', amount: balance ?? 0},
];

const creditRows = (credit: CreditDetail | null): AccountRow[] =>
  (
    [
      ['payOrder.all-money', credit?.quota],
      ['payOrder.alreadly-money', credit?.usedQuota],
      ['payOrder.canUset-money', credit?.canUseQuota],
    ] as const
  ).flatMap(([label, amount]) => (amount === undefined ? [] : {label, amount: Number(amount)}));

const withRows = <Data>({data, ...reply}: ApiReply<Data>, rowsOf: (data: Data) => AccountRow[]) => ({
  ...reply,
  data: rowsOf(data),
});

/** What the order is paid from; nothing when it is paid otherwise. */
export function useAccount(order: OrderMessage): LoadedAnswer<AccountRow[]> | undefined {
  const memberId = Number(useStores().userStore.userInfo?.memberId) || 0;
  const account = useLoaded(() => ask(order, memberId), [order, memberId]);
  return order.payChannel === BALANCE || order.payChannel === CREDIT ? account : undefined;
}

function ask(order: OrderMessage, memberId: number): Promise<ApiReply<AccountRow[]>> | undefined {
  const {payChannel, fundMode = 0, vendorMemberId = 0, vendorRoleId = 0} = order;
  if (payChannel === CREDIT) {
    const reply = PublicApi.getPayCreditApplyGetCreditDetail({id: memberId});
    return reply.then(credit => withRows(credit, creditRows));
  }
  if (payChannel !== BALANCE) return undefined;
  const reply = PublicApi.getPayMobileAssetAccountBalance({fundMode, vendorMemberId, vendorRoleId});
  return reply.then(balance => withRows(balance, balanceRows));
}
