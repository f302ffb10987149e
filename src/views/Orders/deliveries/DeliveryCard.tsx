import {StyleSheet, Text, View} from 'react-native';
import type {BuyerOrderDelivery} from '@/api/types/order';
import {Copy} from '@/components/Copy';
import {Icons} from '@/components/kit';
import {TagLabel} from '@/components/TagLabel';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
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
    <Tappable
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.card, isChosen && styles.chosen]}
    >
      <View style={styles.row}>
        {logisticsNo ? (
          <View style={styles.number}>
            <Tappable accessibilityRole="link" hitSlop={10} onPress={follow} style={styles.link}>
              <Text style={styles.numberText}>{logisticsNo}</Text>
            </Tappable>
            <Copy text={logisticsNo} />
          </View>
        ) : (
          <View style={styles.number} />
        )}
        <Text style={styles.state}>{innerStatusName}</Text>
      </View>
      {Boolean(company) && (
        <Tappable hitSlop={6} onPress={follow} style={styles.row}>
          <TagLabel type="primary" mode="inner" name={company} />
          <Icons name="right" size={14} color={science.fonts.black4} />
        </Tappable>
      )}
      <View>
        {time('order.detailInfo.deliverTime', dayOf(deliverTime))}
        {Boolean(receiptTime) && time('order.detailInfo.receiptTime', receiptTime)}
      </View>
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      // In a row all are as high as the highest.
      flexGrow: 1,
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.card,
      backgroundColor: colors.card,
    },
    chosen: {borderColor: colors.primary},
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: margins['margin-xs'],
    },
    // With large letters the state goes below.
    number: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 160,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
    },
    link: {flexShrink: 1},
    numberText: {fontSize: 16, lineHeight: 22, fontWeight: '600', color: fonts.black1},
    state: {fontSize: 13, color: '#EB9B00'},
    time: {fontSize: 12, lineHeight: 20, color: fonts.black3},
  });
