import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {PaymentParams} from '../routes';
import {RecommendedGoods} from './RecommendedGoods';
import {submittedOrder} from './submittedOrder';
import {useLeaveByKey} from './useLeaveByKey';

/** Ends each checkout: the order is there, and paid if the gateway says so. */
export default observer(function SubmitSuccess({route}: PageProps<PaymentParams, 'SubmitSuccess'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {confirmOrderStore, purchaseOrderStore} = useStores();
  const {mode, isPaid: isAccepted} = route.params;
  const {orderId, tradeNo} = submittedOrder(route.params, confirmOrderStore.orderMessage);
  const result = useLoaded(
    () => (tradeNo ? PublicApi.getOrderMobileCreateBuyerPayResult({tradeNo: String(tradeNo)}) : undefined),
    [tradeNo],
  );
  // A link may give any text.
  const isPaid = tradeNo ? result.data?.paySuccess === true : isAccepted === true;

  // The order has them now.
  useEffect(() => purchaseOrderStore.setShopMessageStore(null), [purchaseOrderStore]);
  useLeaveByKey();

  const buttons = [
    {
      label: formatMessage({id: 'payOrder.calback-home'}),
      open: () => navigation.navigate('BottomNavigation', {screen: 'Home'}),
    },
    {
      label: formatMessage({id: 'payOrder.detail'}),
      open: () => {
        if (orderId) navigation.navigate('MycommodityDetails', {orderId, categoryIndex: 0, noBtn: true});
        else navigation.navigate('MycommodityList');
      },
    },
  ];

  return (
    <Page
      hasLeft={false}
      title={formatMessage({id: 'payOrder.success'})}
      backgroundColor={science.colors.primary}
    >
      <ScrollView>
        <View style={styles.band}>
          <View style={styles.outcome}>
            <View style={styles.mark}>
              <Icons name="check" size={16} color={science.colors.primary} />
            </View>
            <Text accessibilityLiveRegion="polite" style={styles.title}>
              {formatMessage({id: isPaid ? 'payOrder.pay-success' : 'payOrder.success'})}
            </Text>
          </View>
          <Text style={styles.note}>{formatMessage({id: 'payOrder.success-tips'})}</Text>
          <View style={styles.buttons}>
            {buttons.map(({label, open}) => (
              <Tappable key={label} onPress={open} style={styles.button}>
                <Text style={styles.label}>{label}</Text>
              </Tappable>
            ))}
          </View>
        </View>
        <RecommendedGoods isForPoints={mode === 'integral'} />
      </ScrollView>
    </Page>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {
      alignItems: 'center',
      paddingHorizontal: paddings['padding-m'],
      paddingTop: paddings['padding-m'],
      paddingBottom: paddings['padding-l'],
      backgroundColor: colors.primary,
    },
    outcome: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    mark: {
      width: 26,
      height: 26,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 13,
      backgroundColor: colors.background,
    },
    title: {fontSize: 22, fontWeight: '600', color: colors.background},
    note: {
      marginTop: margins['margin-xs'],
      fontSize: 13,
      lineHeight: 18,
      textAlign: 'center',
      color: colors.background,
    },
    buttons: {flexDirection: 'row', gap: margins['margin-m'], marginTop: margins['margin-l']},
    button: {
      minWidth: 120,
      minHeight: 44,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-m'],
      borderWidth: 1,
      borderColor: colors.background,
      borderRadius: 22,
    },
    label: {fontSize: 14, color: colors.background},
  });
