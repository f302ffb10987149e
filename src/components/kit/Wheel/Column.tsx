/*
 * Draws one turning column of a picker, where the option resting in the middle row is the chosen
 * one. The parent holds the choice: scrolling, pressing a row and accessibility actions all report
 * through onTurn, and a changed chosen comes back as a scroll. Two refs keep these directions
 * apart, so that the column's own scrolling is not reported as the user's.
 */
import {useEffect, useRef} from 'react';
import {
  type AccessibilityActionEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import {Text} from '../Text';
import {theme} from '../theme';

/**
 * Also the snapping interval, so an option's scroll offset is its position times this: option 3
 * rests at 120.
 */
export const ROW_HEIGHT = 40;
/** Rows in view above the chosen one, and as many below. */
export const ROWS_AROUND = 2;

export type WheelColumn = {
  /** What the column turns, for people who listen to their phone. */
  label: string;
  /**
   * The texts serve as React keys, so they must differ within a column.
   */
  options: string[];
  /** Position of the chosen option. */
  chosen: number;
};

type Props = WheelColumn & {onTurn: (option: number) => void};

/**
 * Empty rows at both ends let the first and last options reach the middle.
 */
const BLANKS = Array.from({length: ROWS_AROUND}, (_, row) => row);

export function Column({label, options, chosen, onTurn}: Props) {
  const scroller = useRef<ScrollView>(null);
  /** The option that stands in the middle, or towards which the column turns by itself. */
  const middle = useRef(chosen);
  // True while an animated scroll is on its way; the rows it passes must not be reported as
  // choices.
  const turnsByItself = useRef(false);

  useEffect(() => {
    // A choice that came from scrolling is already in the middle, and scrolling to it again would
    // work against the finger.
    if (chosen === middle.current) return;
    middle.current = chosen;
    turnsByItself.current = true;
    scroller.current?.scrollTo({y: chosen * ROW_HEIGHT, animated: true});
  }, [chosen]);

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
    // Bouncing past an end gives rows outside the list: offset -30 rounds to row -1 and becomes 0.
    // An offset of 130 is row 3.25, hence option 3.
    const option = Math.min(Math.max(row, 0), options.length - 1);
    // Reaching the target ends the column's own turn; later movement counts as the user's.
    if (option === middle.current) turnsByItself.current = false;
    else if (!turnsByItself.current) {
      // Set before reporting, so further events on the same row stay silent and the effect finds
      // nothing to scroll.
      middle.current = option;
      onTurn(option);
    }
  };

  const step = ({nativeEvent}: AccessibilityActionEvent) => {
    const option = chosen + (nativeEvent.actionName === 'increment' ? 1 : -1);
    // Past either end there is no option, so the step does nothing.
    if (options[option] !== undefined) onTurn(option);
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={options[chosen]}
      accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
      onAccessibilityAction={step}
      style={styles.column}
    >
      <ScrollView
        ref={scroller}
        nestedScrollEnabled
        pagingEnabled
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{x: 0, y: middle.current * ROW_HEIGHT}}
        onLayout={() => scroller.current?.scrollTo({y: middle.current * ROW_HEIGHT, animated: false})}
        onTouchStart={() => {
          // A touch takes over from a running turn, so rows passed from here on are reported
          // again.
          turnsByItself.current = false;
        }}
        onScroll={follow}
      >
        {BLANKS.map(row => (
          <View key={`above ${row}`} style={styles.row} />
        ))}
        {options.map((option, position) => (
          <Pressable key={option} accessible={false} onPress={() => onTurn(position)} style={styles.row}>
            <Text numberOfLines={1} style={[styles.option, position === chosen && styles.chosen]}>
              {option}
            </Text>
          </Pressable>
        ))}
        {BLANKS.map(row => (
          <View key={`below ${row}`} style={styles.row} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {flex: 1},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
  option: {fontSize: theme.size.fontMiddle, color: theme.colors.font3},
  chosen: {color: theme.colors.font1, fontWeight: '500'},
});
