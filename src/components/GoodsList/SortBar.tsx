/*
 * Draws the strip above a list: the sort buttons it gets as children, then a filter button at the
 * right edge. Neither component keeps state; the list owns the chips, so a tap only calls back,
 * and colours and arrows change once the list renders again with new props.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {FILTER_TYPE, type FilterItem} from './filters';

type SortButtonProps = {
  label: string;
  isChosen: boolean;
  /** For an order that turns round: which way it goes now. */
  direction?: 'up' | 'down' | 'none';
  color?: string;
  onPress: () => void;
};

export function SortButton({
  label,
  isChosen,
  direction,
  color = science.colors.primary,
  onPress,
}: SortButtonProps) {
  const styles = useStyles(createStyles);
  // With `none` both arrows stay in `black4`, as neither matches; without a direction no arrows
  // are drawn at all.
  const colorOf = (way: string) => (direction === way ? color : science.fonts.black4);
  return (
    <Tappable aria-selected={isChosen} onPress={onPress} style={styles.button}>
      <FrameText style={[styles.label, isChosen && [styles.chosen, {color}]]}>{label}</FrameText>
      {direction && (
        <View style={styles.arrows}>
          <Icons name="caretup" size={8} color={colorOf('up')} />
          <Icons name="caretdown" size={8} color={colorOf('down')} />
        </View>
      )}
    </Tappable>
  );
}

/**
 * Chips of these kinds order the list without narrowing it, so they don't light the filter button:
 * a sort chip alone leaves it plain, a brand chip beside it lights it. Typed as plain strings so
 * that `includes` accepts every chip type.
 */
const SORTS: string[] = [FILTER_TYPE.sort, FILTER_TYPE.shopCreditSort];

type SortBarProps = {
  filters: FilterItem[];
  /** Opens the filter drawer. */
  onFilter: () => void;
  /** The orders to choose from. */
  children: ReactNode;
};

/** Stands above a list, whatever that shows: its orders at the left, its filters at the right. */
export function SortBar({filters, onFilter, children}: SortBarProps) {
  const styles = useStyles(createStyles);
  const isFiltered = filters.some(({type}) => !SORTS.includes(type));
  const color = isFiltered ? science.colors.primary : science.fonts.black2;
  return (
    <View style={styles.bar}>
      {children}
      <Tappable aria-selected={isFiltered} onPress={onFilter} style={[styles.button, styles.filter]}>
        <FrameText style={[styles.label, isFiltered && styles.chosen]}>
          {formatMessage({id: 'common.shaixuan'})}
        </FrameText>
        <Icons name="filter" size={14} color={color} />
      </Tappable>
    </View>
  );
}

/**
 * The bar is 44 high and a button fills it with a `minWidth` of 44, so even a short label leaves a
 * target of 44 by 44. The automatic left margin of `filter` takes up the free space, which pushes
 * that button to the right.
 */
const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      gap: margins['margin-m'],
      height: 44,
      paddingHorizontal: paddings['padding-xs'],
      backgroundColor: colors.background,
    },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      height: '100%',
      minWidth: 44,
      paddingHorizontal: paddings['padding-xs'],
    },
    label: {fontSize: 14, color: fonts.black2},
    chosen: {fontWeight: 'bold', color: colors.primary},
    arrows: {justifyContent: 'center'},
    filter: {marginLeft: 'auto'},
  });
