import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Commodity, CommoditySkeleton} from '@/components/Commodity';
import {GradualRows} from '@/components/GradualRows';
import {Tappable} from '@/components/Tappable';
import {usePageNavigation} from '@/services/navigation';
import type {SuggestedCommodity} from './goodsArea';

/** Goods in two columns. */
export const SuggestedGrid = ({goods}: {goods: SuggestedCommodity[]}) => (
  <GradualRows
    data={goods}
    columns={2}
    rowHeight={270}
    rowStyle={styles.row}
    keyOf={item => item.id}
    renderItem={item => <Card goods={item} />}
  />
);

const Card = memo(function Card({goods}: {goods: SuggestedCommodity}) {
  const navigation = usePageNavigation();
  return (
    <Tappable
      accessibilityRole="link"
      onPress={() =>
        navigation.push('StocksSourcingDetail', {
          commodityId: goods.id,
          card: {name: goods.name, picture: goods.image},
        })
      }
      style={styles.card}
    >
      <Commodity {...goods} mode="vertical" />
    </Tappable>
  );
});

export const GridSkeleton = () => (
  <>
    {[0, 1].map(row => (
      <View key={row} style={styles.row}>
        <CommoditySkeleton mode="vertical" />
        <CommoditySkeleton mode="vertical" />
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, paddingHorizontal: 8, marginBottom: 8},
  card: {flexGrow: 1},
});
