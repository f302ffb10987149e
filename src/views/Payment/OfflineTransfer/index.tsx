import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {PublicApi} from '@/api';
import type {BankAccount} from '@/api/types/account';
import {Toast} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {shortBody} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {addressesOf, type UploadItem} from '@/components/Upload';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useResetRoute} from '@/services/useResetRoute';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import {OrderPaymentPage} from '../OrderPaymentPage';
import type {PaymentParams} from '../routes';
import {PayeeAccountPanel} from './PayeeAccountPanel';
import {VoucherUpload} from './VoucherUpload';

const PAYEE: {label: TextId; key: keyof BankAccount}[] = [
  {label: 'offlineTransfer.payee-name', key: 'name'},
  {label: 'offlineTransfer.payee-number', key: 'bankAccount'},
  {label: 'offlineTransfer.payee-bank', key: 'bankDeposit'},
];

/** They would pay once more. */
const DONE = ['OfflineTransfer', 'WorkbenchPayOrder'] as const;

/** Pays the created order by a bank transfer: the buyer uploads its voucher, and the platform looks at it. */
export default observer(function OfflineTransfer({route}: PageProps<PaymentParams, 'OfflineTransfer'>) {
  const styles = useStyles(createStyles);
  const {resetRoute} = useResetRoute();
  const order = useStores().confirmOrderStore.orderMessage;
  const [vouchers, setVouchers] = useState<UploadItem[]>([]);

  const payee = useLoaded(() => {
    const {orderIds, fundMode = 0, vendorMemberId = 0, vendorRoleId = 0} = order;
    const query = {type: fundMode, memberId: vendorMemberId, roleId: vendorRoleId};
    return orderIds?.length ? PublicApi.getSettleAccountsCommonCorporateAccountDetail(query) : undefined;
  }, [order]);

  const [submit, isSending] = useSave(
    () => {
      const sent = addressesOf(vouchers);
      if (!sent.length) return void Toast.show(formatMessage({id: 'offlineTransfer.erroy'}));
      return LoadingOverlay.during(
        PublicApi.postOrderMobileCreateBuyerPay({...shortBody(order), vouchers: sent}),
      );
    },
    // The transfer is still to be looked at.
    {
      tell: route.params.refresh,
      next: () => {
        const params = {orderId: order.orderIds?.[0], storeId: route.params.storeId ?? order.storeId};
        resetRoute(DONE, [{name: 'SubmitSuccess', params}]);
      },
    },
  );

  return (
    <OrderPaymentPage
      title={formatMessage({id: 'offlineTransfer.pay-order'})}
      order={order}
      button={{label: formatMessage({id: 'offlineTransfer.examine'}), loading: isSending, onPress: submit}}
    >
      <PayeeAccountPanel column={PAYEE} dataSource={payee} />
      <VoucherUpload onUploadChange={setVouchers} />
      <Text style={styles.note}>{formatMessage({id: 'offlineTransfer.ramarks'})}</Text>
    </OrderPaymentPage>
  );
});

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({note: {fontSize: 12, lineHeight: 18, color: fonts.black3}});
