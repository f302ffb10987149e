import {StyleSheet, View} from 'react-native';
import type {ActivityPage} from '@/api/types/mall';
import {CommoditySkeleton} from '@/components/Commodity';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import {ActivityTopImage} from './ActivityTopImage';
import {groundOf} from './sections';

/** The shape of an activity page. Once the template has come, its poster and its colour are the page's own. */
export function ActivitySkeleton({page}: {page?: ActivityPage}) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.page, page && {backgroundColor: groundOf(page)}]}>
      <ActivityTopImage imageUrl={page?.adornContent?.top?.props?.imageUrl} />
      <View style={styles.coupons}>
        {[1, 2, 3, 4].map(coupon => (
          <SkeletonBlock.Avatar key={coupon} height={78} borderRadius={8} style={styles.coupon} />
        ))}
      </View>
      <View style={styles.goods}>
        <SkeletonBlock.Avatar width={88} height={24} borderRadius={4} />
        {[1, 2, 3, 4].map(row => (
          <View key={row} style={styles.row}>
            <CommoditySkeleton mode="horizontal" />
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, gap: margins['margin-m'], overflow: 'hidden'},
    coupons: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: paddings['padding-xs']},
    coupon: {width: undefined, flexBasis: '45%', flexGrow: 1},
    goods: {gap: margins['margin-xs'], paddingHorizontal: paddings['padding-xs']},
    row: {flexDirection: 'row'},
  });
