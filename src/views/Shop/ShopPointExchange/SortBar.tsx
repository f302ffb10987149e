import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {GOODS_ORDER} from '@/services/goodsOrder';
import {formatMessage} from '@/services/text';

export const POINTS_COLOR = '#FA8C16';

type Props = {orderType?: number; onChoose: (tapped: 'sales' | 'price') => void};

/** The title of the goods, with the ways to sort them. */
export function SortBar({orderType, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const caret = (order: number) => (orderType === order ? POINTS_COLOR : science.fonts.black3);
  const isBySales = orderType === GOODS_ORDER.sales;
  const isByPoints = orderType === GOODS_ORDER.dearestFirst || orderType === GOODS_ORDER.cheapestFirst;
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {formatMessage({id: 'shopView.pointExchange.fixBoxText'})}
      </Text>
      <Tappable aria-selected={isBySales} onPress={() => onChoose('sales')} style={styles.sort}>
        <Text style={[styles.label, isBySales && styles.chosen]}>
          {formatMessage({id: 'shopView.pointExchange.sortText.1'})}
        </Text>
      </Tappable>
      <Tappable aria-selected={isByPoints} onPress={() => onChoose('price')} style={styles.sort}>
        <Text style={[styles.label, isByPoints && styles.chosen]}>
          {formatMessage({id: 'shopView.pointExchange.sortText.2'})}
        </Text>
        <View>
          <Icons name="caretup" size={8} color={caret(GOODS_ORDER.cheapestFirst)} />
          <Icons name="caretdown" size={8} color={caret(GOODS_ORDER.dearestFirst)} />
        </View>
      </Tappable>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-m'],
      height: 48,
      marginBottom: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    title: {flex: 1, fontSize: 16, fontWeight: '600', color: fonts.black1},
    sort: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs'], height: 48},
    label: {fontSize: 13, color: fonts.black2},
    chosen: {fontWeight: '600', color: POINTS_COLOR},
  });
