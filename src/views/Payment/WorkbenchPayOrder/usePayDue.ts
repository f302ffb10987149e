import {useState} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {
  BalancePay,
  CashOnDelivery,
  CreditPay,
  OfflinePay,
  PAY_WAY,
  type PayWayOptionValue,
  payWithPassword,
  usePasswordCheck,
  WechatPay,
} from '@/components/Payment';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS, refusalOf} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStackReset} from '@/services/useStackReset';
import {type Onward, useSubmit} from '@/services/useSubmit';
import {useWechat, type WechatPayment} from '@/services/useWechat';
import {isJSONStr} from '@/services/utilities';
import {useStores} from '@/stores';
import type {PaymentParams} from '../routes';
import {type Due, partsOf} from './due';

/** Nobody comes back to them from a payment that was made. */
const DONE = ['WaitPayOrderDetail', 'WorkbenchPayOrder', 'GeneratedOrder'] as const;

/**
 * The roads by which an instalment is paid. `start` takes that of the chosen way; `password` is what the popup needs
 * that the balance and the credit ask with.
 */
export function usePayDue(order: PaymentParams['WorkbenchPayOrder'], due: Partial<Due>) {
  const {orderId, memberId, memberRoleId, mode, refresh} = order;
  const navigation = usePageNavigation();
  const {returnTo} = useStackReset();
  const {wxPay} = useWechat();
  const {confirmOrderStore, userStore} = useStores();
  const withPassword = usePasswordCheck();
  const [isAsking, setIsAsking] = useState(false);
  const [fault, setFault] = useState('');

  const send = (payPassword?: string) =>
    PublicApi.postOrderMobilePendingOrderPay({
      id: orderId,
      paymentInformationId: due.paymentInformationId!,
      payTypeId: Number(due.payTypeId),
      payType: Number(due.payType),
      ...(payPassword && {payPassword}),
    });
  const toPayments = () => returnTo({name: 'WaitPayOrder'}, DONE);
  const success = formatMessage({id: 'workbench.zhifuchenggong'});

  const [payByPassword, isPaying] = useSave(
    (code: string, clear: () => void) => {
      setFault('');
      return payWithPassword(send, {code, clear, look: toPayments});
    },
    {
      success,
      tell: refresh,
      onRefused: setFault,
      next: () => (mode ? returnTo({name: 'QuoteInquire', params: {refresh}}, DONE) : toPayments()),
    },
  );
  const [payOnDelivery, isOrdering] = useSave(() => LoadingOverlay.during(send()), {
    success,
    tell: refresh,
    next: toPayments,
  });

  const askPassword = () =>
    withPassword(() => {
      setFault('');
      setIsAsking(true);
    });

  async function payByWechat() {
    const check = await PublicApi.getOrderMobileOrderPayDetails({id: String(orderId), orderNo: ''});
    if (check.code !== CODE_SUCCESS) return;
    return async () => {
      const reply = await LoadingOverlay.during(send());
      const payment = reply.code === CODE_SUCCESS && (isJSONStr(reply.data) as WechatPayment | null);
      if (!payment) return void Toast.show(refusalOf(reply) || formatMessage({id: 'payOrder.not-started'}));
      return () => openWechat(payment);
    };
  }

  async function openWechat(payment: WechatPayment) {
    // Without WeChat on the phone the call fails, and has said so. Else only the gateway knows what came of it.
    const answer = await wxPay({...payment, package: 'Sign=WXPay'}).catch(() => null);
    if (!answer) return;
    refresh?.();
    toPayments();
  }

  /** The page for transfers pays the order that it finds in the store. Its fund mode says to which account. */
  async function transfer() {
    const [detail, ways] = await Promise.all([
      PublicApi.getOrderMobileBuyerDetail({orderId}),
      PublicApi.getOrderMobileBuyerValidatePayType({orderId}),
    ]);
    if (detail.code !== CODE_SUCCESS || ways.code !== CODE_SUCCESS) return;
    const storeId = userStore.shopAndSite?.shopId;
    return () => {
      confirmOrderStore.setOrderMessage({
        orderIds: [orderId],
        payType: Number(due.payType),
        payChannel: OfflinePay,
        payAmount: due.sumPrice,
        batchNo: detail.data?.payments?.find(({showPay}) => showPay)?.batchNo,
        fundMode: ways.data?.find(({payChannel}) => payChannel === OfflinePay)?.fundMode,
        vendorMemberId: memberId,
        vendorRoleId: memberRoleId,
        storeId,
      });
      navigation.navigate('OfflineTransfer', {storeId, refresh});
    };
  }

  const roads: Record<number, (() => Promise<Onward>) | undefined> = {
    [BalancePay]: askPassword,
    [CreditPay]: askPassword,
    [WechatPay]: payByWechat,
    [OfflinePay]: transfer,
    [CashOnDelivery]: payOnDelivery,
  };
  const [start, isStarting] = useSubmit(async (way: PayWayOptionValue) => roads[partsOf(way)[1]]?.());

  return {
    start,
    isStarting: isStarting || isOrdering,
    password: {
      title: Number(due.payTypeId) === CreditPay ? formatMessage({id: PAY_WAY[CreditPay]}) : undefined,
      visible: isAsking,
      loading: isPaying,
      fault,
      onCodeFinish: payByPassword,
      onCancel: () => setIsAsking(false),
    },
  };
}
