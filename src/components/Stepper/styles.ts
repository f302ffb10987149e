import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts}: Theme) =>
  StyleSheet.create({
    stepper: {flexDirection: 'row', alignItems: 'center', gap: 2},
    button: {alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: colors.field},
    input: {
      padding: 0,
      borderRadius: 4,
      fontSize: 14,
      textAlign: 'center',
      color: fonts.black1,
      backgroundColor: colors.field,
    },
    disabledInput: {color: fonts.disabled},
  });
