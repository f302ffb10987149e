import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {Nothing} from '@/components/Loaded';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {PayAmountPanel} from '@/components/Payment';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  /** Of the primary colour, which goes on behind the amount. */
  header: ReactNode;
  /** False when there is nothing to pay. */
  isDue: boolean;
  amount?: string | number;
  /** Below the amount. */
  note?: ReactNode;
  button: BottomButton;
  children: ReactNode;
};

/** A page that pays: what is due, what it is paid from, and one button. It brings the `LoadingOverlay` for its calls. */
export function PaymentPage({header, isDue, amount, note, button, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      {header}
      {isDue ? (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.band} />
            <PayAmountPanel money={amount}>{note}</PayAmountPanel>
            {children}
          </ScrollView>
          <BottomBar buttons={[button]} />
        </>
      ) : (
        <Nothing fills>{formatMessage({id: 'payOrder.nothing-due'})}</Nothing>
      )}
      <LoadingOverlay />
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    // The amount lies half on the colour of the header.
    band: {position: 'absolute', top: 0, left: 0, right: 0, height: 60, backgroundColor: colors.primary},
  });
