import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PriceText} from '@/components/Price';
import {type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {formatMessage} from '@/services/text';

type Props = {
  money: number | string | undefined;
  /** Says above the amount that it is due now. */
  hasCountDown?: boolean;
  /** Above the amount in place of that: the time that is left to pay. */
  children?: ReactNode;
};

/** The card with the amount to pay, at the top of the payment pages. */
export function PayAmountPanel({money, hasCountDown = true, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      {children ??
        (hasCountDown && <Text style={styles.caption}>{formatMessage({id: 'payOrder.new-money'})}</Text>)}
      <PriceText amount={writeMoney(money)} size={32} />
    </View>
  );
}

const createStyles = ({card, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, alignItems: 'center', gap: paddings['padding-xs'], padding: paddings['padding-l']},
    caption: {fontSize: 13, color: fonts.black3},
  });
