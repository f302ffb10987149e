import {StyleSheet, Text, View} from 'react-native';
import {Descriptions} from '@/components/Descriptions';
import {Progress} from '@/components/Progress';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage, type TextId} from '@/services/text';
import type {QueuedApplication} from './types';

type Props = {
  row: QueuedApplication;
  /** The second line: when it was applied for, or which delivery it is about. */
  line: {label: TextId; text: string | number | undefined};
  /** How much money comes back, and with `refunded` how much of it has come. */
  amount?: 'refundAmount' | 'refunded';
};

const money = (amount?: number) => `${formatMessage({id: 'common.unit$'})}${amount ?? 0}`;

/** An application that waits for one step. */
export function QueueCard({row, line, amount}: Props) {
  const styles = useStyles(createStyles);
  const {refundAmount = 0, refunded = 0} = row;
  return (
    <View style={styles.card}>
      <CardTitle>{row.applyAbstract ?? ''}</CardTitle>
      {amount && (
        <View style={styles.amounts}>
          <View style={styles.sums}>
            {amount === 'refunded' && <Sum label="shop.receipt.refunded" amount={refunded} />}
            <Sum label="shop.receipt.refundAmount" amount={refundAmount} />
          </View>
          {amount === 'refunded' && (
            <Progress showInfo={false} percent={refundAmount ? (refunded / refundAmount) * 100 : 0} />
          )}
        </View>
      )}
      <Descriptions column={1} labelWidth={66}>
        <Descriptions.Item label={formatMessage({id: 'shop.title.member'})}>
          {row.supplierName}
        </Descriptions.Item>
        {line.text !== undefined && line.text !== '' && (
          <Descriptions.Item label={formatMessage({id: line.label})}>{line.text}</Descriptions.Item>
        )}
      </Descriptions>
    </View>
  );
}

function Sum({label, amount}: {label: TextId; amount: number}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.sum}>
      <Text style={styles.label}>{formatMessage({id: label})}</Text>
      <Text style={styles.amount}>{money(amount)}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingBottom: paddings['padding-xs']},
    amounts: {
      gap: margins['margin-xs'],
      marginBottom: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    sums: {flexDirection: 'row', flexWrap: 'wrap', columnGap: margins['margin-m']},
    sum: {flexGrow: 1, flexDirection: 'row', alignItems: 'baseline', gap: margins['margin-xs']},
    label: {fontSize: 12, color: fonts.black3},
    amount: {fontSize: 16, fontWeight: '600', color: colors.promotion},
  });
