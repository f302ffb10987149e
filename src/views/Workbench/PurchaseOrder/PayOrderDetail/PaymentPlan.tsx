import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Instalment, PurchaseOrder} from '@/api/types/order';
import {SupplierWaySheet} from '@/components/Payment/SupplierWaySheet';
import {Progress} from '@/components/Progress';
import {type Theme, useStyles} from '@/components/theme';
import {checkIsPointsOrder} from '@/services/afterSale/orderTypes';
import {writeMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, withColon} from '@/services/text';
import {useStores} from '@/stores';
import {priceText} from '../orderTexts';
import {PaymentCard} from '../PaymentCard';
import {dueOf, paidShare, planMark} from '../payments';
import {DueActions} from './DueActions';

type Props = {order: PurchaseOrder; refresh?: () => void};

const ON_DELIVERY = 4;

/** What is paid and what is not, payment by payment. The due one can be made, also in another way than planned. */
export function PaymentPlan({order, refresh}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {paymentInfoStore} = useStores();
  const payments = order.paymentInformationResponses ?? [];
  const due = dueOf(payments);
  const mark = planMark(payments);
  const [isChoosing, setIsChoosing] = useState(false);
  /** Another way for the payment of that id. */
  const [chosen, setChosen] = useState<Pick<Instalment, 'id' | 'payWay' | 'channel'>>();
  const asShown = (payment: Instalment) => (payment.id === chosen?.id ? {...payment, ...chosen} : payment);

  const {supplyMembersId, supplyMembersRoleId, type} = order;
  function pay(payment: Instalment) {
    const {id, channel, payWay, payPrice, orderId} = asShown(payment);
    paymentInfoStore.setQuery({
      paymentInformationId: id,
      payTypeId: channel,
      payType: payWay,
      sumPrice: payPrice,
    });
    navigation.navigate('WorkbenchPayOrder', {
      orderId,
      memberId: supplyMembersId,
      memberRoleId: supplyMembersRoleId,
      deliveryType: order.deliveryType,
      _payWay: mark,
      refresh,
    });
  }

  const {rest, percent} = paidShare(order);
  // The label of what is left names the currency, which points don't have.
  const [restLabel, restText] = checkIsPointsOrder(type)
    ? [withColon(formatMessage({id: 'workbench.dzf'})), priceText(rest, type)]
    : [formatMessage({id: 'workbench.haishengweizhifu'}), rest === undefined ? '' : writeMoney(rest)];
  const shown = due && asShown(due);
  return (
    <>
      <View style={styles.summary}>
        <Text style={styles.rest}>
          {restLabel}
          <Text style={styles.restAmount}>{restText}</Text>
        </Text>
        <Progress percent={percent} showInfo={false} />
        <View style={styles.totals}>
          <Text style={styles.total}>
            {formatMessage({id: 'workbench.yizhifujine'})}
            {priceText(order.alreadyPay ?? 0, type)}
          </Text>
          <Text style={styles.total}>
            {formatMessage({id: 'workbench.dingdanzonge：'})}
            {priceText(order.amount, type)}
          </Text>
        </View>
      </View>
      {payments.map(payment => (
        <PaymentCard
          key={payment.id}
          title={payment.payNode ?? ''}
          payment={asShown(payment)}
          orderType={type}
        >
          {payment === due && <DueActions onChange={() => setIsChoosing(true)} onPay={() => pay(payment)} />}
        </PaymentCard>
      ))}
      <SupplierWaySheet
        visible={isChoosing}
        memberId={supplyMembersId}
        memberRoleId={supplyMembersRoleId}
        hasCashOnDelivery={mark === ON_DELIVERY}
        value={shown && `${shown.payWay}-${shown.channel}`}
        onChoose={({payType, wayId}) => due && setChosen({id: due.id, payWay: payType, channel: wayId})}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    summary: {...card, gap: margins['margin-s'], padding: paddings['padding-m']},
    rest: {fontSize: 14, color: fonts.black1},
    restAmount: {fontSize: 18, fontWeight: 'bold', color: colors.promotion},
    totals: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
    },
    total: {fontSize: 12, color: fonts.black3},
  });
