import {NavigationContext} from '@react-navigation/native';
import {useContext} from 'react';
import {PublicApi} from '@/api';
import type {BuyerPayRequest, BuyerPayResult, PayWay} from '@/api/types/order';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {AppMissing} from '@/platform/AppMissing';
import {encryptedByAES} from '@/services/cipher';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin, refusalOf} from '@/services/request';
import {getAsyncStorage, TOKEN} from '@/services/storage';
import {formatMessage, type TextId} from '@/services/text';
import type {StackEntry} from '@/services/useStackReset';
import {useWechat} from '@/services/useWechat';
import type {OrderMessage} from '@/stores/confirmOrderStore';
import {askPhoneCode} from './PhoneCodeModal';
import {shortBody} from './payBody';
import {useAlipay} from './useAlipay';

/** What is known once a payment has taken its road. */
export type PayOutcome =
  /** Accepted by the gateway or by the paying app. */
  | {kind: 'paid'; tradeNo?: string}
  /** The buyer was in a paying app, and only the gateway knows what came of it. */
  | {kind: 'unclear'; tradeNo?: string}
  /** It could not start, was cancelled or refused, or no answer came. The buyer has been told. */
  | {kind: 'unpaid'}
  /** The login has ended, and its page lies above. */
  | {kind: 'loggedOut'}
  /** A page takes the payment from here. */
  | {kind: 'page'; page: StackEntry};

type Road = (order: OrderMessage, channel: number) => Promise<PayOutcome> | PayOutcome;

const UNPAID: PayOutcome = {kind: 'unpaid'};

function unpaid(why: string | undefined): PayOutcome {
  Toast.show(why || formatMessage({id: 'payOrder.not-started'}));
  return UNPAID;
}

/** The page waits for the gateway's answer; with a paying app or a question above it, it is free. */
const payCall = (body: object): Promise<ApiReply<BuyerPayResult>> =>
  LoadingOverlay.during(PublicApi.postOrderMobileCreateBuyerPay(body as BuyerPayRequest));

const hasAnswer = ({code, data}: ApiReply<BuyerPayResult>) => code === CODE_SUCCESS && Boolean(data);

const webPage = ({orderIds}: OrderMessage, url: string, title: string): PayOutcome => ({
  kind: 'page',
  page: {name: 'PayWebView', params: {url, title, orderId: orderIds?.[0]}},
});

/**
 * Pays an order that exists by the channel that the buyer has chosen. The page that calls it places a
 * `LoadingOverlay`, keeps the order as `orderMessage` of the confirm-order store, and decides where each outcome leads.
 */
export function usePayment({codeTip = 'confirmOrder.spend-code-tips'}: {codeTip?: TextId} = {}) {
  const page = useContext(NavigationContext);
  const {wxPay, openMiniProgram} = useWechat();
  const {aliPay} = useAlipay();

  const byWechat: Road = async order => {
    const reply = await payCall({...order, weChatCode: ''});
    if (!hasAnswer(reply)) return unpaid(refusalOf(reply));
    const payment = readJson(reply.data.codeUrl);
    if (!payment) return unpaid(undefined);
    // Without WeChat on the phone the call fails, and has said so.
    const answer = await wxPay({...payment, package: 'Sign=WXPay'}).catch(() => null);
    if (answer?.errCode === 0) return {kind: 'paid', tradeNo: reply.data.tradeNo};
    return answer ? unpaid(formatMessage({id: 'confirmOrder.pay-cancel'})) : UNPAID;
  };

  const byAlipay: Road = async order => {
    const reply = await payCall(order);
    if (!hasAnswer(reply)) return unpaid(refusalOf(reply));
    const {codeUrl, tradeNo} = reply.data;
    const text = codeUrl?.split('?')[1];
    if (!text) return unpaid(undefined);
    try {
      const {resultStatus} = await aliPay(text);
      if (resultStatus === '6001') return unpaid(formatMessage({id: 'confirmOrder.pay-cancel'}));
      if (resultStatus === '4000') return unpaid(formatMessage({id: 'pay.pay.payFail'}));
      if (resultStatus !== '9000') return {kind: 'unclear', tradeNo};
      Toast.show(formatMessage({id: 'confirmOrder.pay-success'}));
      return {kind: 'paid', tradeNo};
    } catch (error) {
      if (error instanceof AppMissing) return unpaid(formatMessage({id: 'payOrder.alipay-missing'}));
      return {kind: 'unclear', tradeNo};
    }
  };

  const byMiniProgram: Road = async order => {
    const token = await getAsyncStorage(TOKEN);
    // The program reads the values as they are, without any escaping.
    const query = `newOrderMessage=${encryptedByAES(JSON.stringify(order))}&token=${token}&money=${order.payAmount}`;
    const answer = await openMiniProgram(`/pages/pay/index?${query}`).catch(() => null);
    if (!answer) return UNPAID;
    return answer.errCode === 0 ? {kind: 'unclear', tradeNo: answer.tradeNo} : unpaid(undefined);
  };

  const byAlipayPage: Road = async order => {
    const reply = await payCall(order);
    if (!hasAnswer(reply) || !reply.data.codeUrl) return unpaid(refusalOf(reply));
    return webPage(order, reply.data.codeUrl, formatMessage({id: 'confirmOrder.Alipay'}));
  };

  const byWebPage: Road = async order => {
    const reply = await payCall(shortBody(order));
    if (!hasAnswer(reply) || !reply.data.codeUrl) return unpaid(refusalOf(reply));
    return webPage(order, reply.data.codeUrl, order.payChannelName ?? '');
  };

  const atGateway: Road = async order => {
    const reply = await payCall(shortBody(order));
    if (reply.code !== CODE_SUCCESS) return unpaid(reply.message);
    return {kind: 'paid', tradeNo: reply.data?.tradeNo};
  };

  const byPhoneCode: Road = async (order, channel) => {
    Toast.show(formatMessage({id: codeTip}));
    const reply = await payCall(shortBody(order));
    if (!hasAnswer(reply)) return unpaid(refusalOf(reply));
    Toast.show(formatMessage({id: 'confirmOrder.spend-code-success'}));
    const verificationCode = await askPhoneCode(channel === 15 ? 5 : 6);
    if (!verificationCode) return UNPAID;
    Toast.show(formatMessage({id: 'payOrder.paying'}));
    const {tradeNo} = reply.data;
    const {code, message} = await LoadingOverlay.during(
      PublicApi.postPayEAccountAllInPayConfirmPay({tradeCode: tradeNo, verificationCode}),
    );
    return code === CODE_SUCCESS ? {kind: 'paid', tradeNo} : unpaid(message);
  };

  const byPassword: Road = () => ({kind: 'page', page: {name: 'PayOrder'}});
  const byTransfer: Road = ({storeId}) => ({
    kind: 'page',
    page: {name: 'OfflineTransfer', params: {storeId}},
  });

  const roads: Record<number, Road | undefined> = {
    1: byAlipay,
    2: byWechat,
    4: byPassword,
    5: byTransfer,
    6: byPassword,
    7: atGateway,
    8: atGateway,
    9: atGateway,
    11: byMiniProgram,
    12: byAlipayPage,
    13: byPhoneCode,
    15: byPhoneCode,
    17: byWebPage,
    18: atGateway,
  };

  return async (
    order: OrderMessage,
    {payType, payChannel}: Partial<Pick<PayWay, 'payType' | 'payChannel'>>,
  ): Promise<PayOutcome> => {
    // Points are paid with the pay password, on the order's own page.
    if (payType === 10 || payChannel === undefined) return UNPAID;
    const road = roads[payChannel] ?? byPassword;
    try {
      const outcome = await road(order, payChannel);
      // The page that would tell it opens only when he is back from the one that lies above.
      if (outcome.kind === 'paid' && page && !page.isFocused())
        Toast.show(formatMessage({id: 'common.saved'}));
      return outcome;
    } catch (error) {
      if (hasEndedLogin(error)) return {kind: 'loggedOut'};
      // The request layer has told the buyer that no answer came.
      console.warn(error);
      return UNPAID;
    }
  };
}

function readJson(text: string) {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' ? value : null;
  } catch {
    return null;
  }
}
