import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Instalment} from '@/api/types/order';
import {Badge} from '@/components/Badge';
import {FieldRows} from '@/components/InfoList';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage} from '@/services/text';
import {badgeIn} from '../document';
import {priceText} from './orderTexts';
import {PAYMENT_STATE, PAYMENT_WAY} from './payments';

type Props = {
  title: string;
  payment: Instalment;
  showsAmount?: boolean;
  /** Below a line: what can be done. */
  children?: ReactNode;
};

const TEXTS = 'workbench.purchaseOrder.common.payOrderDetail.tab.1';

/** One payment of an order's plan. */
export function PaymentCard({title, payment, showsAmount, children}: Props) {
  const styles = useStyles(createStyles);
  const {payCount, payRatio, payWay, payPrice, externalState} = payment;
  const way = PAYMENT_WAY[Number(payWay)];
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <CardTitle>{title}</CardTitle>
        </View>
        <Badge {...badgeIn(PAYMENT_STATE, externalState)} />
      </View>
      <View style={styles.fields}>
        <FieldRows
          colon={false}
          rows={[
            [
              'workbench.zhifujine：',
              showsAmount && <Text style={styles.amount}>{priceText(payPrice)}</Text>,
            ],
            [`${TEXTS}.label.4`, formatMessage({id: `${TEXTS}.label.4.text`, data: payCount})],
            [`${TEXTS}.label.5`, `${payRatio ?? ''}%`],
            [`${TEXTS}.label.6`, way && formatMessage({id: way})],
          ]}
        />
      </View>
      {children && <View style={styles.actions}>{children}</View>}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.card},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {flex: 1},
    fields: {paddingBottom: paddings['padding-s']},
    amount: {fontSize: 14, fontWeight: 'bold', color: colors.promotion},
    actions: {flexDirection: 'row', alignItems: 'center', borderTopWidth: 1, borderTopColor: colors.border},
  });
