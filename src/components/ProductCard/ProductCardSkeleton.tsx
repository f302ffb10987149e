/*
 * Draws six empty cards while goods are awaited, as rows or as tiles. Card, picture and content
 * use the same styles as ProductCard, so a change of size there carries over to here.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {useStyles} from '@/components/theme';
import createStyles from './styles';

/** Stands for a screen of cards, each as large as they will be: the first goods come without a jump. */
export function ProductCardSkeleton({type = 'default'}: {type?: 'default' | 'larger'}) {
  const styles = useStyles(createStyles);
  const isTile = type === 'larger';
  return (
    <View style={isTile ? waiting.tiles : waiting.rows}>
      {[1, 2, 3, 4, 5, 6].map(place => (
        <View key={place} style={[styles.card, isTile ? waiting.tile : styles.row]}>
          <View style={isTile ? styles.tilePicture : styles.rowPicture} />
          <View style={styles.content}>
            <SkeletonBlock.Avatar width="90%" height={16} borderRadius={2} />
            <SkeletonBlock.Avatar width="60%" height={16} borderRadius={2} />
            <SkeletonBlock.Avatar width="40%" height={20} borderRadius={2} style={waiting.price} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * A basis of 45% puts two tiles in a line: two halves and the gap of 8 would be wider than the
 * line and wrap. The automatic margin pushes the price bar to the bottom.
 */
const waiting = StyleSheet.create({
  rows: {gap: 8},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  tile: {flexBasis: '45%'},
  price: {marginTop: 'auto'},
});
