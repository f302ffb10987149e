import {StyleSheet, Text, View} from 'react-native';
import {GOODS_SORTS, type GoodsSort, type sortOf} from '@/components/GoodsList/sorts';
import {Icons} from '@/components/kit';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {Tappable} from '@/components/Tappable';
import {FRAME_GROWTH, science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {order: ReturnType<typeof sortOf>; onChoose: (sort: GoodsSort) => void};

const [BY_SALES] = GOODS_SORTS.sales.keys;
const [DEAREST_FIRST, CHEAPEST_FIRST] = GOODS_SORTS.price.keys;

/** The title of the goods, with the ways to sort them. */
export function SortBar({order, onChoose}: Props) {
  const styles = useStyles(createStyles);
  const caret = (direction?: string) => (order === direction ? POINTS_COLOR : science.fonts.black3);
  const isBySales = order === BY_SALES;
  const isByPoints = order === DEAREST_FIRST || order === CHEAPEST_FIRST;
  return (
    <View style={styles.bar}>
      <Text
        accessibilityRole="header"
        numberOfLines={1}
        maxFontSizeMultiplier={FRAME_GROWTH}
        style={styles.title}
      >
        {formatMessage({id: 'shopView.pointExchange.fixBoxText'})}
      </Text>
      <Tappable aria-selected={isBySales} onPress={() => onChoose('sales')} style={styles.sort}>
        <Text maxFontSizeMultiplier={FRAME_GROWTH} style={[styles.label, isBySales && styles.chosen]}>
          {formatMessage({id: 'shopView.pointExchange.sortText.1'})}
        </Text>
      </Tappable>
      <Tappable aria-selected={isByPoints} onPress={() => onChoose('price')} style={styles.sort}>
        <Text maxFontSizeMultiplier={FRAME_GROWTH} style={[styles.label, isByPoints && styles.chosen]}>
          {formatMessage({id: 'shopView.pointExchange.sortText.2'})}
        </Text>
        <View>
          <Icons name="caretup" size={8} color={caret(CHEAPEST_FIRST)} />
          <Icons name="caretdown" size={8} color={caret(DEAREST_FIRST)} />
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
      minHeight: 48,
      marginBottom: margins['margin-xs'],
      paddingHorizontal: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    title: {flex: 1, fontSize: 16, fontWeight: '600', color: fonts.black1},
    sort: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs'], height: 48},
    label: {fontSize: 13, color: fonts.black2},
    chosen: {fontWeight: '600', color: POINTS_COLOR},
  });
