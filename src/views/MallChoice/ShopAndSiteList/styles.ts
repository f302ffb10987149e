import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    title: {
      paddingHorizontal: paddings['padding-m'],
      fontSize: 24,
      fontWeight: '600',
      color: fonts.black1,
    },
    list: {flex: 1, marginTop: margins['margin-l']},
    rows: {padding: paddings['padding-m'], paddingTop: 0},
    loading: {alignSelf: 'center', marginTop: margins['margin-xxl']},
    merchant: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-m'],
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.border,
    },
    chosen: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    name: {flex: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    foot: {paddingHorizontal: paddings['padding-m'], paddingVertical: paddings['padding-s']},
    button: {backgroundColor: colors.primary},
  });
