import {useState} from 'react';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo, EAccountRechargeWay} from '@/api/types/account';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {useReplacePage} from '@/services/navigation';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin, refusalOf, successWith} from '@/services/request';
import {getAsyncStorage, TOKEN} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useClosePage} from '@/services/useClosePage';
import {useSubmit} from '@/services/useSubmit';
import {useWechat, type WechatPayment} from '@/services/useWechat';
import type {RechargeWayId} from './ways';

const USABLE = 1;

function refuse(reply: ApiReply) {
  Toast.show(refusalOf(reply) || formatMessage({id: 'common.saveRefused'}));
}

// WeChat may never tell of a buyer who comes back by himself: nothing here waits for it, so that he can try again.

/** Puts money on an asset account. It goes back to the account once WeChat says that it is paid. */
export function useAssetRecharge(memberAssetAccountId: number) {
  const closePage = useClosePage();
  const {wxPay} = useWechat();

  async function payInWechat(payment: Omit<WechatPayment, 'package'>) {
    const {errCode} = await wxPay({...payment, package: 'Sign=WXPay'});
    if (errCode === 0) closePage();
  }
  return useSubmit(async (money: number) => {
    const reply = await PublicApi.postPayMobileAssetAccountRecharge({memberAssetAccountId, money, type: 1});
    if (reply.code !== CODE_SUCCESS || !reply.data) return refuse(reply);
    const {tradeRecordId: _, ...payment} = reply.data;
    return () => void payInWechat(payment).catch(console.warn);
  });
}

type Options = {
  /** What is known of the member at the payment provider. */
  member: EAccountMemberInfo | null | undefined;
  closeSheet: () => void;
};

/** Puts money on the e-account by one of its ways. A `trade` waits for the code from a text message. */
export function useEAccountRecharge({member, closeSheet}: Options) {
  const closePage = useClosePage();
  const replacePage = useReplacePage();
  const {openMiniProgram} = useWechat();
  const [trade, setTrade] = useState<string>();

  /** The provider takes money for usable accounts with a phone only. */
  async function isReady(): Promise<boolean> {
    const reply = member
      ? successWith(member)
      : await LoadingOverlay.during(PublicApi.postPayAllInPayGetMemberInfo());
    const record = reply.data;
    if (!record) refuse(reply);
    else if (record.accountStatus !== USABLE) Toast.show(formatMessage({id: 'pay.funds.freeze'}));
    else if (!record.phone) Toast.show(formatMessage({id: 'eAccount.bindPhoneFirst'}));
    else return true;
    return false;
  }

  async function byMiniProgram(money: number, type: EAccountRechargeWay) {
    const token = await getAsyncStorage(TOKEN);
    // The program reads the values as they are, without any escaping.
    const {errCode} = await openMiniProgram(`/pages/pay/index?money=${money}&token=${token}&type=${type}`);
    // Whether anything was paid there, only the account can tell.
    if (errCode === 0) closePage();
  }

  async function send(money: number, way: RechargeWayId | undefined) {
    if (!way || way === 1) {
      Toast.show(formatMessage({id: 'pay.pay.way.required'}));
      return;
    }
    closeSheet();
    if (way === 'WECHATPAY_MINIPROGRAM_ORG') {
      byMiniProgram(money, way).catch(console.warn);
      return;
    }
    const reply = await LoadingOverlay.during(
      PublicApi.postPayMobileEAccountAllInPayRecharge({money, type: way}),
    );
    const {param, tradeCode} = reply.data ?? {};
    if (reply.code !== CODE_SUCCESS) return refuse(reply);
    if (way === 'QUICKPAY_VSP' && tradeCode) setTrade(tradeCode);
    else if (way === 'SCAN_ALIPAY' && param)
      replacePage('PayWebView', {url: param, title: formatMessage({id: 'pay.app.Alipay'})});
    else refuse(reply);
  }
  const [submit, isSending] = useSubmit(async (money: number, way: RechargeWayId | undefined) => {
    if (await isReady()) return () => send(money, way);
  });

  const [confirm] = useSubmit(async (verificationCode: string) => {
    if (!trade) return;
    const call = PublicApi.postPayMobileEAccountAllInPayConfirmPay({tradeCode: trade, verificationCode});
    const reply = await LoadingOverlay.during(call).catch(error => {
      // The code can't be tried again. Whether it was paid, only the account can tell.
      setTrade(undefined);
      if (!hasEndedLogin(error)) closePage();
      throw error;
    });
    if (reply.code !== CODE_SUCCESS) return refuse(reply);
    const {payStatus, payFailMessage} = reply.data ?? {};
    if (payStatus === 'success') {
      Toast.show(formatMessage({id: 'pay.pay.paySuccess'}));
      setTrade(undefined);
      closePage();
      return;
    }
    Toast.show(payFailMessage || formatMessage({id: 'pay.pay.payFail'}));
    if (payStatus !== 'unpay') setTrade(undefined);
  });

  const [resend] = useSubmit(async () => {
    if (trade) await PublicApi.getPayMobileEAccountAllInPayReSendPayCode({tradeCode: trade});
  });

  return {
    submit,
    isSending,
    trade,
    confirm,
    resend,
    giveUp: () => setTrade(undefined),
  };
}
