import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FRAME_GROWTH, type Theme, useStyles} from '@/components/theme';
import {PRICE_TYPE_CONSULTING} from '@/services/order/constants';
import {formatMessage} from '@/services/text';
import {type Amount, type DecimalRule, isAmount, isFormer, priceParts} from './parts';

export type {Amount, DecimalRule};

type PriceTextProps = {
  amount: Amount;
  /** What it cost before, struck through. */
  former?: Amount;
  currency?: string;
  /** Sign before the former price; by default the same one. */
  formerCurrency?: string;
  decimals?: DecimalRule;
  /** Size of the whole part; the sign and the decimals are smaller. */
  size?: number;
  /** In a narrow tile: it grows only as far as the tile has room. */
  isTight?: boolean;
  /** The former price below the current one in place of beside it. */
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A price that stands out: the whole part large, the sign and the decimals small. */
export function PriceText({
  amount,
  former,
  currency = formatMessage({id: 'common.unit$'}),
  formerCurrency = currency,
  decimals = 'all',
  size = 18,
  isTight = false,
  stacked = false,
  style,
}: PriceTextProps) {
  const styles = useStyles(createStyles);
  const parts = priceParts(amount, decimals);
  const large = size * fitting(parts?.large);
  const growth = isTight ? FRAME_GROWTH : undefined;
  return (
    <View style={[styles.line, stacked && styles.stacked, style]}>
      {parts && (
        <Text maxFontSizeMultiplier={growth} style={[styles.amount, {fontSize: Math.round(large * 0.65)}]}>
          {currency}
          <Text style={{fontSize: large}}>{parts.large}</Text>
          {parts.small}
        </Text>
      )}
      {isFormer(former, amount) && (
        <Text maxFontSizeMultiplier={growth} style={styles.former}>{`${formerCurrency}${former}`}</Text>
      )}
    </View>
  );
}

/** Long prices are written smaller, so that they keep out of their neighbours' way. */
const fitting = (figure = '') => Math.max(0.65, Math.min(1, 5 / figure.replace(/\D/g, '').length));

/** Stands in the place of a price that the seller only tells on request. */
export function PriceOnRequest() {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.onRequest}>
      {formatMessage({id: 'components.productList.item.askCommodityPriceText'})}
    </Text>
  );
}

/** What goods cost that are paid for with points. */
export function PriceInPoints({points}: {points: number | undefined}) {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.points}>
      {`${points ?? 0} ${formatMessage({id: 'components.productList.item.point'})}`}
    </Text>
  );
}

export type PriceProps = {
  price?: Amount;
  /** The promotion price; 0 is none. */
  discount?: Amount;
  /** Under the promotion the goods cost nothing. */
  isFree?: boolean;
  /** How the goods are sold; some have their price on request. */
  priceType?: number;
  style?: StyleProp<ViewStyle>;
};

/** What goods cost under a promotion, behind it the list price when that differs. */
export function Price({price, discount, isFree = false, priceType, style}: PriceProps) {
  if (priceType === PRICE_TYPE_CONSULTING) return <PriceOnRequest />;
  const isReduced = isFree || isAmount(discount);
  return (
    <PriceText
      amount={isFree ? 0 : isReduced ? discount : price}
      former={isReduced ? price : undefined}
      formerCurrency={formatMessage({id: 'components.commodity.price'})}
      style={style}
    />
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4},
    stacked: {flexDirection: 'column', alignItems: 'flex-start'},
    amount: {fontWeight: '600', color: colors.promotion},
    onRequest: {
      alignSelf: 'flex-start',
      paddingHorizontal: 6,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 20,
      color: '#4279DF',
      backgroundColor: '#F0F8FF',
    },
    points: {fontSize: 14, fontWeight: '600', color: '#EA8000'},
    former: {fontSize: 11, color: fonts.black3, textDecorationLine: 'line-through'},
  });
