import {useState} from 'react';
import {PublicApi} from '@/api';
import type {OrderCreateResult} from '@/api/types/order';
import {Dialog} from '@/components/Dialog';
import {Toast} from '@/components/kit';
import {orderPage, payWithPassword, useCreateOnce} from '@/components/Payment';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useResetRoute} from '@/services/useResetRoute';
import {useSave} from '@/services/useSave';
import {useSubmit} from '@/services/useSubmit';
import {type PreparedPointsOrder, pointsOrderBody} from './pointsOrder';

/** The points that the member can pay with, as the gateway numbers them. */
export const FUND_MODES = {platformScore: 1, memberScore: 2} as const;
export type PointsKind = keyof typeof FUND_MODES;

type Created = Pick<OrderCreateResult, 'orderIds' | 'batchNo' | 'payChannel' | 'payType'>;

const PAGES = ['IntegralOrder'] as const;

/** Creates the order once, and pays it with the pay password. Whatever comes of that, nobody comes back to the page. */
export function usePointsPurchase(order: PreparedPointsOrder, kind: PointsKind | undefined) {
  const navigation = usePageNavigation();
  const {resetRoute} = useResetRoute();
  const [created, setCreated] = useState<Created>();
  const leaveUnpaid = () => resetRoute(PAGES, [orderPage(created?.orderIds)]);

  const [create, isCreating] = useCreateOnce<PreparedPointsOrder, Created>({
    create: prepared => PublicApi.postOrderMobileCreatePoints(pointsOrderBody(prepared)),
    contentOf: ({data: {commodity}}) => [commodity.skuItem.skuid, commodity.skuItem.count],
    next: setCreated,
    pages: PAGES,
  });

  const [submit, isChecking] = useSubmit(async () => {
    // Without an answer the gateway decides when the order is paid.
    const security = await PublicApi.getMemberMobileSecurityGet().catch(() => null);
    const lacksPassword = security?.code === CODE_SUCCESS && security.data && !security.data.hasPayPassword;
    if (!lacksPassword) return () => create(order);
    return () =>
      Dialog.info({
        title: formatMessage({id: 'shop.noPassword'}),
        content: formatMessage({id: 'shop.to.setPassword'}),
        onOk: () => navigation.navigate('AccountSafe'),
      });
  });

  const [pay, isPaying] = useSave(
    (code: string, clear: () => void) => {
      if (!created || !kind) return undefined;
      const {orderIds, batchNo, payChannel, payType} = created;
      const body = {orderIds, batchNo, payChannel, payType, fundMode: FUND_MODES[kind]};
      return payWithPassword(payPassword => PublicApi.postOrderCreateBuyerPay({...body, payPassword}), {
        code,
        clear,
        look: leaveUnpaid,
      });
    },
    {
      onRefused: Toast.show,
      next() {
        const {storeId} = order.data;
        const params = {orderId: created?.orderIds[0], storeId, mode: 'integral', isPaid: true} as const;
        resetRoute(PAGES, [{name: 'SubmitSuccess', params}]);
      },
    },
  );

  return {
    submit,
    isSubmitting: isCreating || isChecking,
    isToPay: Boolean(created),
    pay,
    isPaying,
    leaveUnpaid,
  };
}
