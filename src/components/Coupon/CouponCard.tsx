/*
 * Picks one of three card forms by `size` and offers a list of such cards as `CouponCard.List`.
 * The card's two callbacks are joined into a single `onPress`, so the forms need not know about
 * them.
 */
import {ScrollView, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {MiddleCard} from './MiddleCard';
import {SmallCard} from './SmallCard';
import type {CouponCardData, CouponCardProps} from './types';
import {WideCard} from './WideCard';

/** One coupon, with the button that takes or uses it. */
export function CouponCard<Data extends CouponCardData>(props: CouponCardProps<Data>) {
  const {data, size, customStyle, toUse, onClick, customRenderRight} = props;
  const form = {
    data,
    customStyle,
    // Both callbacks run when both are given, `toUse` first, and each receives the coupon itself.
    onPress: () => {
      toUse?.(data);
      onClick?.(data);
    },
  };
  if (size === 'small') return <SmallCard {...form} />;
  if (size === 'middle') return <MiddleCard {...form} />;
  // A missing size ends up here. `right` is undefined without a custom renderer, but may be null
  // when the renderer draws nothing.
  return <WideCard {...form} right={customRenderRight?.(data)} />;
}

type ListProps<Data extends CouponCardData> = Omit<CouponCardProps<Data>, 'data'> & {
  dataSource: Data[];
  direction?: 'vertical' | 'horizontal';
  customStyle?: StyleProp<ViewStyle>;
};

/** Coupons one below the other, or side by side in a strip. */
function List<Data extends CouponCardData>({dataSource, direction = 'vertical', ...card}: ListProps<Data>) {
  // In a strip the cards have no column to fill, so each gets a width of 152, which takes the
  // place of a `customStyle` from the caller.
  if (direction === 'horizontal') {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {dataSource.map(coupon => (
          <CouponCard key={coupon.id} {...card} data={coupon} customStyle={styles.inStrip} />
        ))}
      </ScrollView>
    );
  }
  return (
    <View style={styles.column}>
      {dataSource.map(coupon => (
        <CouponCard key={coupon.id} {...card} data={coupon} />
      ))}
    </View>
  );
}

CouponCard.List = List;

const styles = StyleSheet.create({
  column: {width: '100%', gap: 8, paddingBottom: 8},
  strip: {gap: 8},
  inStrip: {width: 152},
});
