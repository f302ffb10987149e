import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {CountDown} from '@/components/CountDown';
import {Header} from '@/components/Header';
import {Toast} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {askPayWays, PayInputPopup, type PayWayOption} from '@/components/Payment';
import {science, type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {PaymentPage} from '../PaymentPage';
import type {PaymentParams} from '../routes';
import {choiceOf, type Due, offeredWays} from './due';
import {PayWayCard} from './PayWayCard';
import {usePayDue} from './usePayDue';

/** Seconds that the platform allows for a payment. */
const TIME_LIMIT = 'A01';

/** Pays one instalment of a purchase order, which the opener has handed over, to its supplier. */
export default observer(function WorkbenchPayOrder({route}: PageProps<PaymentParams, 'WorkbenchPayOrder'>) {
  const styles = useStyles(createStyles);
  const {params} = route;
  const {memberId, memberRoleId, deliveryType, _payWay} = params;
  const {paymentInfoStore} = useStores();
  const due = paymentInfoStore.query as Partial<Due>;
  const {sumPrice, paymentInformationId} = due;

  const payWays = useLoaded(() => {
    if (sumPrice === undefined) return undefined;
    const vendor = {memberId: String(memberId), memberRoleId: String(memberRoleId)};
    const frozenCredit = 'purchaseOrder.creditFrozen';
    return askPayWays({...vendor, totalPrice: sumPrice, deliveryType, frozenCredit});
  }, [memberId, memberRoleId, sumPrice, deliveryType]);
  const offered = payWays.data && offeredWays(payWays.data, _payWay);
  const chosen = offered && choiceOf(due, offered);

  const limit = useLoaded(() => PublicApi.getManageParameterManageDetails({code: TIME_LIMIT}), []);
  const [isLate, setIsLate] = useState(false);
  const {start, isStarting, password} = usePayDue(params, due);

  function choose({value}: PayWayOption) {
    const [payType, payTypeId] = value.split('-').map(Number);
    paymentInfoStore.setQuery({...due, payType, payTypeId});
  }
  function confirm() {
    if (chosen) start(chosen);
    else Toast.show(formatMessage({id: 'workbench.qingxuanzezhifufangshi'}));
  }

  const seconds = limit.data?.parameterValue ? Number(limit.data.parameterValue) : undefined;
  return (
    <>
      <PaymentPage
        header={
          <Header
            statusBar
            title={formatMessage({id: 'workbench.zhifudingdan'})}
            backgroundColor={science.colors.primary}
          />
        }
        isDue={Boolean(paymentInformationId)}
        amount={sumPrice}
        note={
          seconds !== undefined && (
            <View style={styles.time}>
              <Text style={styles.caption}>
                {`${formatMessage({id: 'workbench.zhifushengyushijian'})}: `}
              </Text>
              <CountDown count={seconds} format="mm:ss" onFinish={() => setIsLate(true)} />
            </View>
          )
        }
        button={{
          label: formatMessage({id: 'workbench.querenzhifu'}),
          disabled: isLate || !offered,
          loading: isStarting,
          onPress: confirm,
        }}
      >
        <Loaded
          isSection
          of={{...payWays, data: offered}}
          isEmpty={({online, other}) => !online.length && !other.length}
        >
          {({online, other}) => (
            <>
              <PayWayCard title="workbench.xianshangzhifu" ways={online} value={chosen} onChoose={choose} />
              <PayWayCard title="purchaseOrder.qitazhifu" ways={other} value={chosen} onChoose={choose} />
            </>
          )}
        </Loaded>
      </PaymentPage>
      <PayInputPopup {...password} total={writeMoney(sumPrice)} />
    </>
  );
});

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    time: {flexDirection: 'row', alignItems: 'center'},
    caption: {fontSize: 14, color: fonts.black2},
  });
