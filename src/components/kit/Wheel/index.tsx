import {StyleSheet, View} from 'react-native';
import {theme} from '../theme';
import {Column, ROW_HEIGHT, ROWS_AROUND, type WheelColumn} from './Column';

export type {WheelColumn};

export type WheelProps = {
  columns: WheelColumn[];
  /**
   * Told of the option that has come to the middle of a column, also while the column is still turning: what stands
   * in the middle is chosen. The owner may then give other columns new options.
   */
  onTurn: (column: number, option: number) => void;
};

/** Turning columns side by side; the row in the middle is the choice. */
export const Wheel = ({columns, onTurn}: WheelProps) => (
  <View style={styles.wheel}>
    <View style={styles.middle} />
    {columns.map((column, position) => (
      <Column key={column.label} {...column} onTurn={option => onTurn(position, option)} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  wheel: {flexDirection: 'row', height: ROW_HEIGHT * (2 * ROWS_AROUND + 1)},
  middle: {
    position: 'absolute',
    top: ROW_HEIGHT * ROWS_AROUND,
    left: 0,
    right: 0,
    height: ROW_HEIGHT,
    borderRadius: 8,
    backgroundColor: theme.fill_grey,
  },
});
