import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {BuyerOrder, BuyerOrderPayment} from '@/api/types/order';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {PreviewImage} from '@/components/PreviewImage';
import {TagLabel} from '@/components/TagLabel';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage, type TextId, withColon} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {OrderAmount} from '../OrderAmount';
import type {OrdersParams} from '../routes';

const BANK_TRANSFER = 5;

/** The payments of one order: what each came to, and how and when it was made. */
export default function PayList({route}: PageProps<OrdersParams, 'PayList'>) {
  const styles = useStyles(createStyles);
  const {orderId} = route.params;
  const order = useLoaded(() => PublicApi.getOrderMobileBuyerDetail({orderId}), [orderId]);
  return (
    <Page title={formatMessage({id: 'shop.pay.view'})}>
      <Loaded of={order} isEmpty={({payments}) => !payments?.length}>
        {data => (
          <ScrollView contentContainerStyle={styles.payments}>
            {data.payments.map(payment => (
              <Payment key={payment.batchNo} order={data} payment={payment} />
            ))}
          </ScrollView>
        )}
      </Loaded>
    </Page>
  );
}

function Payment({order, payment}: {order: BuyerOrder; payment: BuyerOrderPayment}) {
  const styles = useStyles(createStyles);
  const {payNode, tag, innerStatusName, payAmount, payRate, payChannelName, payTime} = payment;
  const fact = (label: TextId, value: string | undefined) => (
    <Text style={styles.fact}>{withColon(formatMessage({id: label})) + (value ?? '')}</Text>
  );
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.name}>
          {payNode}
        </Text>
        <TagLabel type="default" mode="inner" name={formatMessage({id: 'workbench.dici', data: tag})} />
        <Text style={styles.state}>{innerStatusName}</Text>
      </View>
      <View style={styles.amount}>
        <Text style={styles.fact}>{withColon(formatMessage({id: 'shop.pay.amount'}))}</Text>
        <OrderAmount order={order} amount={payAmount} size={14} />
      </View>
      {fact('shop.pay.proportion', `${payRate ?? 0}%`)}
      {fact('shop.pay.way', payChannelName)}
      {fact('shop.pay.time', payTime)}
      {payment.payChannel === BANK_TRANSFER && (
        <>
          {fact('shop.pay.certificate', '')}
          <View style={styles.vouchers}>
            {payment.vouchers?.map(picture => (
              <PreviewImage key={picture} canPreview source={picture} width={86} height={40} />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    payments: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {...card, gap: margins['margin-xxs'], padding: paddings['padding-s']},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      marginBottom: margins['margin-xxs'],
    },
    name: {flexShrink: 1, fontSize: 15, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    state: {marginLeft: 'auto', fontSize: 13, color: fonts.black2},
    amount: {flexDirection: 'row', alignItems: 'baseline'},
    fact: {fontSize: 12, lineHeight: 20, color: fonts.black3},
    vouchers: {flexDirection: 'row', flexWrap: 'wrap', gap: margins['margin-xs']},
  });
