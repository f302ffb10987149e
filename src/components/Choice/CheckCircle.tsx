/*
 * Draws the circle from its properties alone; it holds no state and takes no taps.
 */
import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {isChecked: boolean; color: string; size: number; disabled?: boolean};

/** The circle with its check mark that check boxes and radio buttons share. */
export function CheckCircle({isChecked, color, size, disabled = false}: Props) {
  const styles = useStyles(createStyles);
  // Later styles win: a disabled circle turns grey even when checked, whatever its colour. Half
  // the size as radius keeps it round, and the mark is 4 smaller: a size of 18 gives a radius of 9
  // and a mark of 14.
  return (
    <View
      style={[
        styles.circle,
        {width: size, height: size, borderRadius: size / 2},
        isChecked && {borderColor: color, backgroundColor: color},
        disabled && styles.disabled,
      ]}
    >
      {isChecked && (
        <Icons name="check" size={size - 4} color={disabled ? science.fonts.disabled : '#FFFFFF'} />
      )}
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: colors.line,
      backgroundColor: colors.background,
    },
    disabled: {borderColor: fonts.disabled, backgroundColor: '#EBEDF0'},
  });
