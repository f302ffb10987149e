import {StyleSheet, View} from 'react-native';
import {CommoditySkeleton} from '@/components/Commodity';
import {ShopItemSkeleton} from '@/components/ShopItem';
import {type Theme, useStyles} from '@/components/theme';

/** Stands for the rows of a recommendation tab of that type: 1 goods in two columns, 2 shops, else rows. */
export function RecommendationsSkeleton({type}: {type?: number}) {
  const styles = useStyles(createStyles);
  return [1, 2, 3].map(row => (
    <View key={row} style={styles.row}>
      {type === 2 ? (
        <View style={styles.shop}>
          <ShopItemSkeleton />
        </View>
      ) : (
        <CommoditySkeleton mode={type === 1 ? 'vertical' : 'horizontal'} />
      )}
      {type === 1 && <CommoditySkeleton mode="vertical" />}
    </View>
  ));
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      gap: 8,
      marginHorizontal: margins['margin-xs'],
      marginBottom: margins['margin-xs'],
    },
    shop: {flex: 1},
  });
