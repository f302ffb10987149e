import {StyleSheet} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';

/** A way on at the right end of a header; it runs to the edge of the screen. */
export function HeaderPill({label, onPress}: {label: string; onPress: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <Tappable accessibilityRole="link" hitSlop={10} onPress={onPress} style={styles.pill}>
      <FrameText style={styles.label}>{label}</FrameText>
      <Icons name="right" size={10} color={science.fonts.black3} />
    </Tappable>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xxs'],
      minHeight: 24,
      // The header keeps its content away from the edge.
      marginRight: -10,
      paddingLeft: paddings['padding-s'],
      paddingRight: paddings['padding-xs'],
      borderTopLeftRadius: 12,
      borderBottomLeftRadius: 12,
      backgroundColor: colors.border,
    },
    label: {fontSize: 12, color: fonts.black1},
  });
