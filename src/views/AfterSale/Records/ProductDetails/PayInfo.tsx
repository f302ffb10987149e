import {StyleSheet, Text, View} from 'react-native';
import type {PaymentNode} from '@/api/types/afterSale';
import {Descriptions} from '@/components/Descriptions';
import {Nothing} from '@/components/Loaded';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

/** The payments of an order one after another, each with what of it comes back for some goods. */
export function PayInfo({payments}: {payments: PaymentNode[]}) {
  const styles = useStyles(createStyles);
  return (
    <SectionCard title={formatMessage({id: 'shop.pay.info'})}>
      {!payments.length && <Nothing />}
      {payments.map(({payId, payRatio, payAmount, payWayName, payTime, refundAmount}, position) => (
        <View key={payId} style={styles.payment}>
          <View style={styles.track}>
            <Text style={styles.number}>{position + 1}</Text>
            {position < payments.length - 1 && <View style={styles.line} />}
          </View>
          <View style={styles.facts}>
            <Text style={styles.title}>{`${formatMessage({id: 'shop.pay.after'})} (${payRatio}%)`}</Text>
            <Descriptions column={1}>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.amount'})}>
                {`${formatMessage({id: 'common.unit$'})}${payAmount}`}
              </Descriptions.Item>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.way'})}>{payWayName}</Descriptions.Item>
              <Descriptions.Item label={formatMessage({id: 'shop.pay.time'})}>{payTime}</Descriptions.Item>
            </Descriptions>
          </View>
          <View style={styles.refund}>
            <PriceText decimals="texts" amount={refundAmount ?? 0} size={16} />
            <Text style={styles.caption}>{formatMessage({id: 'shop.receipt.refundAmount'})}</Text>
          </View>
        </View>
      ))}
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    payment: {flexDirection: 'row', gap: margins['margin-xs']},
    track: {alignItems: 'center'},
    number: {
      width: 20,
      height: 20,
      borderRadius: 10,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 20,
      textAlign: 'center',
      color: '#FFFFFF',
      backgroundColor: colors.primary,
    },
    line: {flex: 1, width: 1, backgroundColor: colors.line},
    facts: {flex: 1, paddingBottom: paddings['padding-m']},
    title: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    refund: {alignItems: 'flex-end'},
    caption: {fontSize: 12, color: fonts.black3},
  });
