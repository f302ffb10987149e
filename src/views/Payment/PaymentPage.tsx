import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {BottomBar, type BottomButton} from '@/components/BottomBar';
import {Nothing} from '@/components/Loaded';
import {PayAmountPanel, PaymentHeader} from '@/components/Payment';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {OrderMessage} from '@/stores/confirmOrderStore';

type Props = {
  title: string;
  order: OrderMessage;
  button: BottomButton;
  children: ReactNode;
};

/** The page that pays a created order: what is due, what it is paid from, and one button. */
export function PaymentPage({title, order, button, children}: Props) {
  const styles = useStyles(createStyles);
  const orderId = order.orderIds?.[0];
  return (
    <View style={styles.page}>
      <PaymentHeader title={title} orderId={orderId} backgroundColor={science.colors.primary} />
      {orderId ? (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.band} />
            <PayAmountPanel money={order.payAmount} />
            {children}
          </ScrollView>
          <BottomBar buttons={[button]} />
        </>
      ) : (
        <Nothing fills>{formatMessage({id: 'payOrder.nothing-due'})}</Nothing>
      )}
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
