import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    band: {padding: paddings['padding-m'], backgroundColor: colors.primary},
    bandText: {fontSize: 14, color: '#FFFFFF'},
    text: {fontSize: 14, color: fonts.black1},
    ok: {backgroundColor: colors.primary},
  });
