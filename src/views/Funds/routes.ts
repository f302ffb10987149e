import type {AssetAccount, AssetTradeRecord, BankAccount, EAccountTradeRecord} from '@/api/types/account';
import type {UpperMember} from '@/api/types/member';
import {page, type RouteEntry} from '@/services/route';

/** Spelt as the records of an account name them. */
export type TradeKind = 'TRADING' | 'WIDTHDRAW' | 'RECHARGE';

/** Which account to show; without any of it the one that belongs to the current mall. */
type AccountDetailParams = Partial<UpperMember> & {
  /** The account that was tapped in the list. */
  account?: AssetAccount;
  /** The user's e-account; the upper member's fields may then be empty texts. */
  bizUserId?: string;
};

type WithdrawalParams = Pick<AssetAccount, 'memberId' | 'memberRoleId' | 'lockBalance'> & {
  /** Spelt with three "c". */
  acccountId: number;
  /** Of an e-account its usable balance, from which what is locked has been taken off. */
  accountBalance: number;
  bizUserId?: string;
};

/** The bank account on record, as far as there is one. */
type BankAccountParams = {
  [Field in keyof BankAccount as `_${Field}`]?: BankAccount[Field];
} & {refresh?: () => void};

export type FundsParams = {
  CaptialAccountManage: undefined;
  AccountDetail: AccountDetailParams | undefined;
  TradingRecord: {acccountId: number; type: TradeKind};
  /** The user's own e-account. */
  EAccountTradingRecord: undefined;
  TradingDetail: AssetTradeRecord & {type: TradeKind};
  EAccountTradingDetail: {detail: EAccountTradeRecord};
  /** With a `bizUserId` it is the e-account that is recharged. */
  AccountRecharge: {memberAssetAccountId: number; bizUserId?: string};
  AccountWithdraw: WithdrawalParams;
  AccountBindBlamk: BankAccountParams;
};

export const fundsRoutes: RouteEntry<FundsParams>[] = [
  {code: 'CaptialAccountManage', component: page(() => import('./CaptialAccountManage'))},
  {code: 'AccountDetail', component: page(() => import('./AccountDetail'))},
  {code: 'TradingRecord', component: page(() => import('./TradingRecord')), needs: ['acccountId', 'type']},
  {code: 'EAccountTradingRecord', component: page(() => import('./EAccountTradingRecord'))},
  {code: 'TradingDetail', component: page(() => import('./TradingDetail')), needs: ['tradeCode']},
  {
    code: 'EAccountTradingDetail',
    component: page(() => import('./EAccountTradingDetail')),
    needs: ['detail'],
  },
  {
    code: 'AccountRecharge',
    component: page(() => import('./AccountRecharge')),
    needs: ['memberAssetAccountId'],
  },
  {
    code: 'AccountWithdraw',
    component: page(() => import('./AccountWithdraw')),
    needs: ['acccountId', 'accountBalance'],
  },
  {code: 'AccountBindBlamk', component: page(() => import('./AccountBindBlamk'))},
];
