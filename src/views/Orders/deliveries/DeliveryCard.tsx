import {StyleSheet, Text, View} from 'react-native';
import type {BuyerOrderDelivery} from '@/api/types/order';
import {ParcelCard} from '@/components/ParcelCard';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, withColon} from '@/services/text';
import {dayOf} from '../orderState';

type Props = {delivery: BuyerOrderDelivery; isChosen: boolean; onPress: () => void};

/** One parcel: its number, by which it can be followed, who carries it, and when it left and came. */
export function DeliveryCard({delivery, isChosen, onPress}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {logisticsNo, company, innerStatusName, deliverTime, receiptTime} = delivery;
  const follow = () => navigation.navigate('KuaiDi100', {nu: logisticsNo ?? ''});
  const time = (label: 'order.detailInfo.deliverTime' | 'order.detailInfo.receiptTime', value?: string) => (
    <Text style={styles.time}>{withColon(formatMessage({id: label})) + (value ?? '')}</Text>
  );
  return (
    <Tappable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.choice}>
      <ParcelCard
        number={logisticsNo}
        onNumber={follow}
        state={innerStatusName}
        carrier={company}
        way={company ? {name: company, open: follow} : undefined}
        isChosen={isChosen}
      >
        <View>
          {time('order.detailInfo.deliverTime', dayOf(deliverTime))}
          {Boolean(receiptTime) && time('order.detailInfo.receiptTime', receiptTime)}
        </View>
      </ParcelCard>
    </Tappable>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({choice: {flexGrow: 1}, time: {fontSize: 12, lineHeight: 20, color: fonts.black3}});
