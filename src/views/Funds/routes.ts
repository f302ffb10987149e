import {UnbuiltPage} from '@/components/UnbuiltPage';
import type {RouteEntry} from '@/services/route';

export type FundsParams = {
  CaptialAccountManage: object | undefined;
  AccountDetail: object | undefined;
  TradingRecord: object | undefined;
  EAccountTradingRecord: object | undefined;
  TradingDetail: object | undefined;
  EAccountTradingDetail: object | undefined;
  AccountRecharge: object | undefined;
  AccountWithdraw: object | undefined;
  AccountBindBlamk: object | undefined;
};

export const fundsRoutes: RouteEntry<FundsParams>[] = [
  {code: 'CaptialAccountManage', component: UnbuiltPage},
  {code: 'AccountDetail', component: UnbuiltPage},
  {code: 'TradingRecord', component: UnbuiltPage},
  {code: 'EAccountTradingRecord', component: UnbuiltPage},
  {code: 'TradingDetail', component: UnbuiltPage},
  {code: 'EAccountTradingDetail', component: UnbuiltPage},
  {code: 'AccountRecharge', component: UnbuiltPage},
  {code: 'AccountWithdraw', component: UnbuiltPage},
  {code: 'AccountBindBlamk', component: UnbuiltPage},
];
