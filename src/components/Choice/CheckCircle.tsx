import {StyleSheet, View} from 'react-native';
import {Icons} from '@/components/kit';
import {science} from '@/components/theme';

type Props = {isChecked: boolean; color: string; size: number; disabled?: boolean};

/** The circle with its check mark that check boxes and radio buttons share. */
export function CheckCircle({isChecked, color, size, disabled = false}: Props) {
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

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: science.colors.line,
    backgroundColor: science.colors.background,
  },
  disabled: {borderColor: science.fonts.disabled, backgroundColor: '#EBEDF0'},
});
