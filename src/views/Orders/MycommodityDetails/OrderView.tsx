import {useEffect, useState} from 'react';
import {type NativeScrollEvent, ScrollView, StyleSheet, Text, View} from 'react-native';
import type {BuyerOrder} from '@/api/types/order';
import {PayInputPopup} from '@/components/Payment';
import {PayTypePopup} from '@/components/PayTypePopup';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {OrderDeliveries} from '../deliveries/OrderDeliveries';
import {deliveryToReceive, progressOf, TO_RECEIVE, TO_SUBMIT} from '../orderState';
import type {OrdersParams} from '../routes';
import {DeliveryTimePanel} from './DeliveryTimePanel';
import {OrderDetailFooter} from './OrderDetailFooter';
import {OrderDetailInfo} from './OrderDetailInfo';
import {useOrderPayment} from './useOrderPayment';

type Props = {
  order: BuyerOrder;
  /** How the page was opened. */
  opened: OrdersParams['MycommodityDetails'];
  reload: () => Promise<void>;
  leave: () => void;
  /** What the header says: the state, once its band has scrolled away. */
  onTitle: (title: string) => void;
};

/** So far from its end a long page names the state in its header. */
const NEAR_END = 260;

const isNearEnd = ({contentSize, layoutMeasurement, contentOffset}: NativeScrollEvent) =>
  contentSize.height > layoutMeasurement.height &&
  contentSize.height - layoutMeasurement.height - contentOffset.y < NEAR_END;

/** The order that has come: its state, then its deliveries or all about it, and the next step at the foot. */
export function OrderView({order, opened, reload, leave, onTitle}: Props) {
  const styles = useStyles(createStyles);
  const {noBtn = false, noBtnClick = false, categoryIndex, showCancel, showAfterSales} = opened;
  // Kept by its place: after a reload the foot still acts on the delivery that is looked at.
  const [chosen, setChosen] = useState(() => deliveryToReceive(order));
  const [asksTime, setAsksTime] = useState(false);
  const payment = useOrderPayment(order, {leave, reload});
  const progress = progressOf(order, chosen);
  const {outerStatusName} = progress;
  const isToReceive = progress.outerStatus === TO_RECEIVE;
  const showsDeliveries = isToReceive && !noBtnClick;
  const deliveries = order.deliveries ?? [];

  const [isAtEnd, setIsAtEnd] = useState(false);
  const title = isAtEnd ? (outerStatusName ?? '') : '';
  useEffect(() => {
    onTitle(title);
    return () => onTitle('');
  }, [title, onTitle]);

  return (
    <>
      <ScrollView scrollEventThrottle={32} onScroll={({nativeEvent}) => setIsAtEnd(isNearEnd(nativeEvent))}>
        <View style={styles.band}>
          <Text accessibilityRole="header" style={styles.state}>
            {`${outerStatusName ?? ''}${order.outerStatus === TO_SUBMIT ? ' >' : ''}`}
          </Text>
          {showsDeliveries && (
            <Text style={styles.note}>
              {formatMessage({id: 'shop.other.shipments', count: deliveries.length})}
            </Text>
          )}
        </View>
        <View style={styles.content}>
          {showsDeliveries ? (
            <OrderDeliveries deliveries={deliveries} chosen={chosen} onChoose={setChosen} />
          ) : (
            <OrderDetailInfo
              order={order}
              outerStatus={progress.outerStatus}
              hasButtons={!noBtn}
              showAfterSales={showAfterSales}
              payment={payment}
              onDeliveryTime={() => setAsksTime(true)}
            />
          )}
        </View>
      </ScrollView>
      {!noBtn && !(noBtnClick && isToReceive) && (
        <OrderDetailFooter
          order={order}
          progress={progress}
          categoryIndex={categoryIndex}
          showCancel={showCancel}
          payment={payment}
          leave={leave}
          reload={reload}
        />
      )}
      <DeliveryTimePanel
        visible={asksTime}
        order={order}
        onClose={() => setAsksTime(false)}
        onChanged={reload}
      />
      <PayTypePopup
        showPayType={payment.isChoosing}
        payTypeList={payment.ways}
        fnClose={payment.stopChoosing}
        fnDetermineProps={payment.take}
      />
      <PayInputPopup
        visible={payment.isAskingPassword}
        title={formatMessage({id: 'order.integral.pay'})}
        currency=""
        total={joinTexts(Number(order.totalAmount), formatMessage({id: 'order.other.integral'}))}
        loading={payment.isPayingPoints}
        onCancel={payment.stopAsking}
        onCodeFinish={payment.payPoints}
      />
    </>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {
      minHeight: 80,
      paddingHorizontal: paddings['padding-m'],
      paddingTop: paddings['padding-xs'],
      paddingBottom: paddings['padding-xl'],
      backgroundColor: colors.primary,
    },
    state: {fontSize: 24, lineHeight: 32, fontWeight: '600', color: '#FFFFFF'},
    note: {marginTop: margins['margin-xxs'], fontSize: 13, lineHeight: 18, color: '#FFFFFF'},
    // The first card reaches into the coloured band.
    content: {
      gap: margins['margin-xs'],
      marginTop: -margins['margin-m'],
      padding: paddings['padding-xs'],
      paddingTop: 0,
    },
  });
