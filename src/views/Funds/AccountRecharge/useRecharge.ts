import {useState} from 'react';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo, EAccountRechargeWay} from '@/api/types/account';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {usePageNavigation, useReplacePage} from '@/services/navigation';
import {CODE_SUCCESS, hasEndedLogin} from '@/services/request';
import {getAsyncStorage, TOKEN} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useWechat} from '@/services/useWechat';
import type {RechargeWayId} from './ways';

const USABLE = 1;

function refuse(why?: string) {
  Toast.show(why || formatMessage({id: 'common.saveRefused'}));
}

/** Puts money on an asset account. It goes back to the account once WeChat says that it is paid. */
export function useAssetRecharge(memberAssetAccountId: number) {
  const navigation = usePageNavigation();
  const {wxPay} = useWechat();
  return useSubmit(async (money: number) => {
    const {code, message, data} = await PublicApi.postPayMobileAssetAccountRecharge({
      ...{memberAssetAccountId, money, type: 1},
    });
    if (code !== CODE_SUCCESS || !data) return refuse(message);
    const {tradeRecordId: _, ...payment} = data;
    const {errCode} = await wxPay({...payment, package: 'Sign=WXPay'});
    if (errCode === 0 && navigation.isFocused()) navigation.goBack();
  });
}

type Options = {
  /** What is known of the member at the payment provider. */
  member: EAccountMemberInfo | null | undefined;
  closeSheet: () => void;
};

/** Puts money on the e-account by one of its ways. A `trade` waits for the code from a text message. */
export function useEAccountRecharge({member, closeSheet}: Options) {
  const navigation = usePageNavigation();
  const replacePage = useReplacePage();
  const {openMiniProgram} = useWechat();
  const [trade, setTrade] = useState<string>();

  function leave() {
    if (navigation.isFocused()) navigation.goBack();
  }

  /** The provider takes money for usable accounts with a phone only. */
  async function isReady(): Promise<boolean> {
    const record = member ?? (await LoadingOverlay.during(PublicApi.postPayAllInPayGetMemberInfo())).data;
    if (!record) refuse();
    else if (record.accountStatus !== USABLE) Toast.show(formatMessage({id: 'pay.funds.freeze'}));
    else if (!record.phone) Toast.show(formatMessage({id: 'eAccount.bindPhoneFirst'}));
    else return true;
    return false;
  }

  async function byMiniProgram(money: number, type: EAccountRechargeWay) {
    const token = await getAsyncStorage(TOKEN);
    // The program reads the values as they are, without any escaping.
    await openMiniProgram(`/pages/pay/index?money=${money}&token=${token}&type=${type}`);
    // Whether anything was paid there, only the account can tell.
    leave();
  }

  const [submit, isSending] = useSubmit(async (money: number, way: RechargeWayId | undefined) => {
    if (!(await isReady())) return;
    if (!way || way === 1) {
      Toast.show(formatMessage({id: 'pay.pay.way.required'}));
      return;
    }
    closeSheet();
    if (way === 'WECHATPAY_MINIPROGRAM_ORG') return byMiniProgram(money, way);
    const reply = await LoadingOverlay.during(
      PublicApi.postPayMobileEAccountAllInPayRecharge({money, type: way}),
    );
    const {param, tradeCode} = reply.data ?? {};
    if (reply.code !== CODE_SUCCESS) return refuse(reply.message);
    if (way === 'QUICKPAY_VSP' && tradeCode) setTrade(tradeCode);
    else if (way === 'SCAN_ALIPAY' && param)
      replacePage('PayWebView', {url: param, title: formatMessage({id: 'pay.app.Alipay'})});
    else refuse(reply.message);
  });

  const [confirm] = useSubmit(async (verificationCode: string) => {
    if (!trade) return;
    const call = PublicApi.postPayMobileEAccountAllInPayConfirmPay({tradeCode: trade, verificationCode});
    const {code, message, data} = await LoadingOverlay.during(call).catch(error => {
      // The code can't be tried again. Whether it was paid, only the account can tell.
      setTrade(undefined);
      if (!hasEndedLogin(error)) leave();
      throw error;
    });
    if (code !== CODE_SUCCESS) return refuse(message);
    if (data?.payStatus === 'success') {
      Toast.show(formatMessage({id: 'pay.pay.paySuccess'}));
      setTrade(undefined);
      leave();
      return;
    }
    Toast.show(data?.payFailMessage || formatMessage({id: 'pay.pay.payFail'}));
    if (data?.payStatus !== 'unpay') setTrade(undefined);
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
