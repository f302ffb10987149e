import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {CARRIAGE_TYPE_BUYER} from '@/services/order/constants';
import {formatMessage} from '@/services/text';

/** How much more a buyer has to spend with a vendor until the delivery is free. */
export function FreeDelivery({gap, from, storeId}: {gap: number; from: number; storeId: number}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const text =
    gap > 0
      ? formatMessage({id: 'purchaseOrder.untilFree', amount: writeMoney(gap)})
      : formatMessage({id: 'purchaseOrder.isFree', amount: from});
  return (
    <View style={styles.bar}>
      <Text style={styles.tag}>{formatMessage({id: 'purchaseOrder.freeDelivery'})}</Text>
      <Text style={styles.text}>{text}</Text>
      {gap > 0 && (
        <Tappable
          accessibilityRole="link"
          hitSlop={8}
          onPress={() =>
            navigation.navigate('ShopSearch', {
              shopId: storeId,
              type: 'shop',
              carriageType: CARRIAGE_TYPE_BUYER,
            })
          }
          style={styles.link}
        >
          <Text style={styles.linkText}>{formatMessage({id: 'payOrder.together-order'})}</Text>
          <Icons name="right" size={10} color={science.colors.promotion} />
        </Tappable>
      )}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      paddingBottom: 6,
    },
    tag: {
      paddingHorizontal: 4,
      borderRadius: 3,
      overflow: 'hidden',
      fontSize: 11,
      lineHeight: 16,
      color: colors.primary,
      backgroundColor: colors.primary_d,
    },
    text: {flex: 1, fontSize: 12, color: fonts.black2},
    link: {flexDirection: 'row', alignItems: 'center', gap: 2},
    linkText: {fontSize: 12, color: colors.promotion},
  });
