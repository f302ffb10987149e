import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Toast} from '@/components/kit';
import {useSubmitOrder} from '@/components/Payment';
import {PriceText} from '@/components/Price';
import {type Theme, useStyles} from '@/components/theme';
import type {PreparedOrder} from '@/services/order/orderBody';
import {formatMessage} from '@/services/text';
import type {Obstacle} from './useOrderInPreparation';

type Props = {
  order: PreparedOrder;
  obstacle: Obstacle | null;
  /** All goods can reach the buyer. */
  canDeliver: boolean;
  /** Some of the amounts are still on their way. */
  isSettling: boolean;
  onRefused: () => void;
};

/** What is to be paid, and the button that makes it an order. */
export function SubmitOrderBar({order, obstacle, canDeliver, isSettling, onRefused}: Props) {
  const styles = useStyles(createStyles);
  const [submit, isSending] = useSubmitOrder({onRefused});

  function press() {
    if (!obstacle) {
      submit(order);
      return;
    }
    Toast.show(obstacle.why);
    obstacle.askAgain?.();
  }

  return (
    <BottomBar
      buttons={[
        {
          label: formatMessage({id: 'confirmOrder.pay'}),
          onPress: press,
          unready: !canDeliver,
          loading: isSettling || isSending,
        },
      ]}
    >
      <View style={styles.total}>
        <Text style={styles.label}>{formatMessage({id: 'confirmOrder.paid-in'})}</Text>
        <PriceText amount={order.amounts.total} size={22} />
      </View>
    </BottomBar>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    total: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
    label: {fontSize: 14, fontWeight: '600', color: fonts.black1},
  });
