/*
 * Provides the grey building blocks for loading pages: a full-width bar, a box of free size, a
 * grid and a column. Block and Avatar paint the grey themselves, while List and Vertical only
 * arrange what they are given. Colours and paddings come from the theme.
 */
import type {ReactNode} from 'react';
import {type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type ShapeProps = {borderRadius?: number; style?: StyleProp<ViewStyle>; children?: ReactNode};

export type BlockProps = ShapeProps & {height?: number};

/** A grey bar across the full width. What it holds stands side by side. */
export function Block({height = 32, borderRadius = 0, style, children}: BlockProps) {
  const styles = useStyles(createStyles);
  // The caller's style stands last, so it overrides height and borderRadius as well. The testID is
  // shared with Avatar, which lets a test find both kinds of placeholder by one name.
  return (
    <View testID="waiting" style={[styles.block, {height, borderRadius}, style]}>
      {children}
    </View>
  );
}

/**
 * Unlike the height of a Block, these also take percentages, as the text lines in Card need.
 */
type AvatarProps = ShapeProps & {width?: DimensionValue; height?: DimensionValue};

export function Avatar({width = 48, height = 48, borderRadius = 0, style, children}: AvatarProps) {
  const styles = useStyles(createStyles);
  return (
    <View testID="waiting" style={[styles.avatar, {width, height, borderRadius}, style]}>
      {children}
    </View>
  );
}

/** The same shape in so many columns and rows. */
export function List({column, row, item}: {column: number; row: number; item: ReactNode}) {
  const styles = useStyles(createStyles);
  // Rounded down so that a full row fits: 3 columns give 33% each, 99% together, where 34% would
  // make 102% and wrap the third cell. The const assertion keeps the type a percentage and not a
  // plain string, which a style wouldn't accept as a width.
  const width = `${Math.floor(100 / column)}%` as const;
  // The cells are one flat run that flexWrap breaks into rows; 4 columns and 2 rows give 8 cells
  // of 25%. The same item is put into each cell.
  return (
    <View style={styles.list}>
      {Array.from({length: column * row}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all cells are alike.
        <View key={`skeleton_list_item_${index}`} style={[styles.cell, {width}]}>
          {item}
        </View>
      ))}
    </View>
  );
}

export function Vertical({style, children}: Pick<ShapeProps, 'style' | 'children'>) {
  const styles = useStyles(createStyles);
  return <View style={[styles.vertical, style]}>{children}</View>;
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    block: {width: '100%', flexDirection: 'row', backgroundColor: colors.skeletonColor},
    avatar: {backgroundColor: colors.skeletonColor},
    list: {
      width: '100%',
      flexDirection: 'row',
      flexWrap: 'wrap',
      paddingVertical: paddings['padding-m'],
      backgroundColor: colors.background,
    },
    cell: {alignItems: 'center', paddingBottom: paddings['padding-s']},
    vertical: {flexDirection: 'column'},
  });
