import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {
  CHECKOUT_PAGES,
  CreditPay,
  orderPage,
  PAY_WAY,
  PayInputPopup,
  payWithPassword,
  shortBody,
  usePasswordCheck,
} from '@/components/Payment';
import {writeMoney} from '@/services/money';
import {formatMessage} from '@/services/text';
import {useResetRoute} from '@/services/useResetRoute';
import {useSave} from '@/services/useSave';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {OrderPaymentPage} from '../OrderPaymentPage';
import {AccountCard} from './AccountCard';
import {useAccount} from './useAccount';

/** Pays the created order from the balance or on credit, with the pay password. */
export default observer(function PayOrder() {
  const {confirmOrderStore} = useStores();
  const order = confirmOrderStore.orderMessage;
  const {resetRoute} = useResetRoute();
  const account = useAccount(order);
  const withPassword = usePasswordCheck();
  const [isAsking, setIsAsking] = useState(false);

  const [askPassword, isChecking] = useSubmit(async () => {
    if (!account) return void Toast.show(formatMessage({id: 'confirmOrder.pay-type-select'}));
    if (account.phase === 'failed') {
      Toast.show(account.why || formatMessage({id: 'components.networkRetry.tips.1'}));
      return void account.reload();
    }
    return withPassword(() => setIsAsking(true));
  });

  const [pay, isPaying] = useSave(
    (code: string, clear: () => void) =>
      payWithPassword(
        payPassword => PublicApi.postOrderMobileCreateBuyerPay({...shortBody(order), payPassword}),
        {
          code,
          clear,
          look: () => resetRoute([...CHECKOUT_PAGES, 'MycommodityDetails'], [orderPage(order.orderIds)]),
        },
      ),
    {
      onRefused: why => {
        setIsAsking(false);
        Toast.show(why);
      },
      next: result => {
        const params = {
          orderId: order.orderIds?.[0],
          storeId: order.storeId,
          tradeNo: result?.tradeNo,
          isPaid: true,
        };
        resetRoute(CHECKOUT_PAGES, [{name: 'SubmitSuccess', params}]);
      },
    },
  );

  return (
    <>
      <OrderPaymentPage
        title={formatMessage({id: 'payOrder.order'})}
        order={order}
        button={{
          label: formatMessage({id: 'payOrder.determine'}),
          loading: isChecking || account?.phase === 'loading',
          onPress: askPassword,
        }}
      >
        {account && <AccountCard of={account} />}
      </OrderPaymentPage>
      <PayInputPopup
        title={order.payChannel === CreditPay ? formatMessage({id: PAY_WAY[CreditPay]}) : undefined}
        visible={isAsking}
        total={writeMoney(order.payAmount)}
        loading={isPaying}
        onCancel={() => setIsAsking(false)}
        onCodeFinish={pay}
      />
    </>
  );
});
