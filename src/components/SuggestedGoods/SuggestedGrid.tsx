import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Commodity, CommoditySkeleton} from '@/components/Commodity';
import {NearScreen} from '@/components/NearScreen';
import {usePageNavigation} from '@/services/navigation';
import {arrayGroupsByCount} from '@/services/utilities';
import type {SuggestedCommodity} from './useSuggestedGoods';

/** So many goods are built at a time, as the page scrolls towards them. */
const STEP = 10;
const ROW_HEIGHT = 270;

/** Goods in two columns. */
export function SuggestedGrid({goods}: {goods: SuggestedCommodity[]}) {
  return arrayGroupsByCount(goods, STEP).map((group, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a group is a stretch of the page, whatever goods it holds.
    <NearScreen key={index} height={Math.ceil(group.length / 2) * ROW_HEIGHT}>
      {arrayGroupsByCount(group, 2).map(row => (
        <View key={row[0].id} style={styles.row}>
          {row.map(item => (
            <Card key={item.id} goods={item} />
          ))}
          {row.length === 1 && <View style={styles.cell} />}
        </View>
      ))}
    </NearScreen>
  ));
}

const Card = memo(function Card({goods}: {goods: SuggestedCommodity}) {
  const navigation = usePageNavigation();
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => navigation.push('StocksSourcingDetail', {commodityId: goods.id})}
      style={({pressed}) => [styles.cell, pressed && styles.pressed]}
    >
      <Commodity {...goods} mode="vertical" />
    </Pressable>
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
  row: {flexDirection: 'row', gap: 2, paddingHorizontal: 11, marginBottom: 6},
  cell: {flex: 1},
  pressed: {opacity: 0.8},
});
