/*
 * Draws a line of small text with an arrow to the right of it, both of which react to one tap.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  describe?: string;
  /**
   * Called without the press event. When it is absent, a tap does nothing.
   */
  onJump?: () => void;
  /** For the text and the arrow. */
  customDescribeStyle?: StyleProp<TextStyle>;
};

/** A quiet way on: a grey text with an arrow. */
export function ShuttleLink({describe, onJump, customDescribeStyle}: Props) {
  const styles = useStyles(createStyles);
  // The custom style comes after the default one, so what it sets wins and the rest stays. The
  // hitSlop of 12 makes the low line easier to hit without changing the layout.
  return (
    <Tappable hitSlop={12} onPress={() => onJump?.()} style={styles.row} fade={0.6}>
      <Text style={[styles.text, customDescribeStyle]}>{describe}</Text>
      <Icons name="right" size={12} color={science.fonts.black4} iconStyle={customDescribeStyle} />
    </Tappable>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center'},
    text: {fontSize: 12, color: fonts.black3},
  });
