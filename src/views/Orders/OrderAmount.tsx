import {StyleSheet, Text} from 'react-native';
import type {BuyerOrder} from '@/api/types/order';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {isForPoints} from './orderState';

type Props = {
  order: Pick<BuyerOrder, 'orderMode'>;
  /** As the gateway writes it. */
  amount: string | null | undefined;
  size?: number;
  /** With a comma between groups of three digits. */
  isGrouped?: boolean;
  /** What so much money buys; points are told without it. */
  unit?: string | null;
};

const grouped = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, ',');

/** An amount of an order: red money, or orange points. */
export function OrderAmount({order, amount, size = 16, isGrouped, unit}: Props) {
  const styles = useStyles(createStyles);
  if (amount === null || amount === undefined || amount === '') return null;
  const inPoints = isForPoints(order);
  // The gateway writes points like money, with decimals that say nothing.
  const [whole, decimals] = String(inPoints ? Number(amount) : amount).split('.');
  // With the blank that stands between a number and a word in English.
  const points = joinTexts(0, formatMessage({id: 'order.other.integral'})).slice(1);
  return (
    <Text style={[styles.amount, inPoints && styles.points]}>
      {!inPoints && formatMessage({id: 'common.unit$'})}
      <Text style={{fontSize: size}}>{isGrouped ? grouped(whole) : whole}</Text>
      {decimals && `.${decimals}`}
      {inPoints ? points : unit && `/${unit}`}
    </Text>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    amount: {fontSize: 11, fontWeight: '600', color: colors.promotion},
    points: {color: '#EB9B00'},
  });
