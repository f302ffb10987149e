import type {EAccountRechargeWay} from '@/api/types/account';
import type {PayWayMark} from '@/components/Payment';
import type {TextId} from '@/services/text';

/** What an asset account takes, and the ways of an e-account. */
export type RechargeWayId = 1 | EAccountRechargeWay;

type RechargeWay = {id: RechargeWayId; name: TextId; mark: PayWayMark};

export const WECHAT: RechargeWay = {id: 1, name: 'pay.app.Wechat', mark: 'wechat'};

const E_ACCOUNT_WAYS: RechargeWay[] = [
  {id: 'WECHATPAY_MINIPROGRAM_ORG', name: 'pay.app.miniWechat', mark: 'wechat'},
  {id: 'SCAN_ALIPAY', name: 'pay.app.Alipay', mark: 'alipay'},
  {id: 'QUICKPAY_VSP', name: 'pay.app.allinpay.quick', mark: 'balance'},
];

/** The ways that the gateway names, in its order, as far as the app knows them; without any the mini program. */
export function offeredWays(keys: {key: string}[] | null | undefined): RechargeWay[] {
  const known = (keys ?? []).flatMap(({key}) => E_ACCOUNT_WAYS.find(({id}) => id === key) ?? []);
  return known.length ? known : E_ACCOUNT_WAYS.slice(0, 1);
}
