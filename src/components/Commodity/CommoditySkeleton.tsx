/*
 * Draws blocks in place of goods that have not loaded, in the same two layouts that `mode` selects
 * for a commodity. The layout is chosen once, and the three lines for name and price are shared by
 * both.
 */
import {StyleSheet, View} from 'react-native';
import {SkeletonBlock} from '@/components/SkeletonBlock';
import {type Theme, useStyles} from '@/components/theme';
import type {CommodityProps} from './types';

/** Stands where goods will be: the picture, the name, the price. */
export function CommoditySkeleton({mode}: Pick<CommodityProps, 'mode'>) {
  const styles = useStyles(createStyles);
  // Anything but 'vertical' gives a row with a fixed 115 by 115 picture. A tile's picture has no
  // height of its own: aspectRatio 1 derives it from the width, so a tile 160 wide gets a picture
  // 160 high.
  const isTile = mode === 'vertical';
  return (
    <View style={[styles.card, isTile ? styles.tile : styles.row]}>
      {isTile ? (
        <SkeletonBlock.Avatar width="100%" height="auto" style={styles.tilePicture} />
      ) : (
        <SkeletonBlock.Avatar width={115} height={115} borderRadius={4} />
      )}
      <View style={styles.lines}>
        <SkeletonBlock.Avatar width="90%" height={16} />
        <SkeletonBlock.Avatar width="60%" height={16} />
        <SkeletonBlock.Avatar width="40%" height={20} style={styles.price} />
      </View>
    </View>
  );
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    card: {flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
    tile: {paddingBottom: 28},
    tilePicture: {aspectRatio: 1},
    row: {flexDirection: 'row', padding: paddings['padding-xs']},
    lines: {flex: 1, gap: 8, padding: paddings['padding-xs']},
    price: {marginTop: 'auto'},
  });
