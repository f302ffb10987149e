import {StyleSheet, View} from 'react-native';
import {CommoditySkeleton} from '@/components/Commodity';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {spacing} from '@/components/theme';
import {ActivityTopImage} from './ActivityTopImage';

/** The shape of an activity page: its poster, coupons and goods. */
export function ActivitySkeleton({imageUrl}: {imageUrl?: string}) {
  return (
    <View>
      <ActivityTopImage imageUrl={imageUrl} />
      <View style={styles.coupons}>
        {[1, 2, 3, 4].map(coupon => (
          <SkeletonBlock.Avatar key={coupon} height={100} borderRadius={8} style={styles.coupon} />
        ))}
      </View>
      {[1, 2, 3, 4].map(row => (
        <View key={row} style={styles.goods}>
          <CommoditySkeleton mode="horizontal" />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  coupons: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: spacing['padding-xs']},
  coupon: {width: undefined, flexBasis: '45%', flexGrow: 1},
  goods: {flexDirection: 'row', paddingHorizontal: spacing['padding-xs']},
});
