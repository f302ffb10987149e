import {StyleSheet, Text, View} from 'react-native';
import type {Instalment} from '@/api/types/order';
import {Badge} from '@/components/Badge';
import {FieldRow} from '@/components/InfoList';
import {type IconName, Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage, type TextId} from '@/services/text';
import {badgeIn} from '../../document';
import {PAYMENT_STATE, PAYMENT_WAY} from '../payments';

type Props = {
  payment: Instalment;
  /** Can be made now, or in another way. */
  isDue: boolean;
  onChange: () => void;
  onPay: () => void;
};

const TEXTS = 'workbench.purchaseOrder.common.payOrderDetail.tab.1';

/** One payment of an order's plan. */
export function PaymentCard({payment, isDue, onChange, onPay}: Props) {
  const styles = useStyles(createStyles);
  const {payNode, payCount, payRatio, payWay, externalState} = payment;
  const way = PAYMENT_WAY[Number(payWay)];
  const action = (label: TextId, icon: IconName, color: string, onPress: () => void) => (
    <Tappable onPress={onPress} style={styles.action}>
      <Icons name={icon} size={16} color={color} />
      <Text style={[styles.actionText, {color}]}>{formatMessage({id: label})}</Text>
    </Tappable>
  );
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <CardTitle>{payNode ?? ''}</CardTitle>
        </View>
        <Badge {...badgeIn(PAYMENT_STATE, externalState)} />
      </View>
      <View style={styles.fields}>
        <FieldRow colon={false} title={formatMessage({id: `${TEXTS}.label.4`})}>
          {formatMessage({id: `${TEXTS}.label.4.text`, data: payCount})}
        </FieldRow>
        <FieldRow colon={false} title={formatMessage({id: `${TEXTS}.label.5`})}>
          {`${payRatio ?? ''}%`}
        </FieldRow>
        <FieldRow colon={false} title={formatMessage({id: `${TEXTS}.label.6`})}>
          {way && formatMessage({id: way})}
        </FieldRow>
      </View>
      {isDue && (
        <View style={styles.actions}>
          {action(`${TEXTS}.optionItem.1`, 'edit', science.fonts.black2, onChange)}
          <View style={styles.between} />
          {action(`${TEXTS}.optionItem.2`, 'checkcircleo', science.colors.primary, onPay)}
        </View>
      )}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingHorizontal: paddings['padding-s'], borderRadius: 8, backgroundColor: colors.card},
    head: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {flex: 1},
    fields: {gap: margins['margin-xs'], paddingBottom: paddings['padding-s']},
    actions: {flexDirection: 'row', alignItems: 'center', borderTopWidth: 1, borderTopColor: colors.border},
    between: {width: 1, height: 20, backgroundColor: colors.border},
    action: {
      flex: 1,
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
    },
    actionText: {flexShrink: 1, fontSize: 14, textAlign: 'center'},
  });
