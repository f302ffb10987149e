import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    open: {
      alignItems: 'center',
      padding: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
      backgroundColor: colors.background,
    },
    openText: {fontSize: 12, color: colors.primary},
  });
