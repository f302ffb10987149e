import type {Key, ReactElement} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {NearScreen} from '@/components/NearScreen';
import {arrayGroupsByCount} from '@/services/utilities';

/** So many rows are built at a time. */
const STEP = 2;

type Props<Item> = {
  data: Item[];
  keyOf: (item: Item) => Key;
  renderItem: (item: Item) => ReactElement;
  columns?: 1 | 2;
  /** About how high a row will be. */
  rowHeight: number;
  /** Style of every row; the items of one share its width. */
  rowStyle?: StyleProp<ViewStyle>;
};

/** A long list inside a page that scrolls as a whole: only the rows near the screen are built. */
export function GradualRows<Item>({data, keyOf, renderItem, columns = 1, rowHeight, rowStyle}: Props<Item>) {
  return arrayGroupsByCount(arrayGroupsByCount(data, columns), STEP).map((rows, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a step is a stretch of the page, whatever it holds.
    <NearScreen key={index} height={rows.length * rowHeight} leaves>
      {rows.map(row => (
        <View key={keyOf(row[0])} style={[styles.row, rowStyle]}>
          {row.map(item => (
            <View key={keyOf(item)} style={styles.cell}>
              {renderItem(item)}
            </View>
          ))}
          {row.length < columns && <View style={styles.cell} />}
        </View>
      ))}
    </NearScreen>
  ));
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, cell: {flex: 1}});
