/*
 * Shows goods as one pressable tile and hands the same goods back when it is pressed. Labels may
 * come as plain strings or as full tag props; both are brought to one shape before `Tags` draws
 * them.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {Digits} from '@/api/types/common';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {Tags} from './Tags';
import type {CommodityTag} from './types';

export type SimpleGoods = {
  productId?: Digits;
  skuId?: Digits;
  productImage?: string | null;
  productName?: string;
  tags?: (string | CommodityTag)[];
};

type Props = SimpleGoods & {
  onClick?: (goods: SimpleGoods) => void;
  /** For a tile that can be chosen: whether it is. */
  isChosen?: boolean;
};

/** A small tile: the picture, the name on one line, and labels. */
export function SimpleCommodity({onClick, isChosen, ...goods}: Props) {
  // `goods` is what remains of the props without `onClick` and `isChosen`, so the handler receives
  // the goods alone.
  const {productImage, productName, tags} = goods;
  const styles = useStyles(createStyles);
  // Leaving `isChosen` out makes the tile a button, while false makes it an unticked checkbox. A
  // selectable tile must therefore pass false, not undefined.
  return (
    <Tappable
      accessibilityRole={isChosen === undefined ? 'button' : 'checkbox'}
      aria-checked={isChosen}
      onPress={() => onClick?.(goods)}
    >
      <ProgressiveImage fullSource={{uri: productImage}} style={styles.picture} />
      <View style={styles.content}>
        <Text numberOfLines={1} style={styles.name}>
          {productName}
        </Text>
        <Tags tags={tags?.map(tag => (typeof tag === 'string' ? {name: tag} : tag))} />
      </View>
    </Tappable>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    picture: {width: '100%', height: 104, backgroundColor: colors.skeletonColor},
    content: {gap: 4, padding: 4},
    name: {fontSize: 12, color: fonts.black1},
  });
