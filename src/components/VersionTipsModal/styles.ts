import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      width: 280,
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingBottom: paddings['padding-m'],
      overflow: 'hidden',
    },
    title: {fontSize: 18, lineHeight: 26, fontWeight: '500', color: fonts.black1},
    text: {
      paddingHorizontal: paddings['padding-m'],
      fontSize: 14,
      lineHeight: 20,
      textAlign: 'center',
      color: fonts.black2,
    },
    track: {
      height: 4,
      alignSelf: 'stretch',
      marginHorizontal: margins['margin-m'],
      marginTop: margins['margin-xs'],
      borderRadius: 2,
      backgroundColor: colors.border,
    },
    hidden: {opacity: 0},
    progress: {height: 4, borderRadius: 2, backgroundColor: colors.primary},
    foot: {alignSelf: 'stretch', marginTop: margins['margin-xs'], paddingHorizontal: paddings['padding-m']},
    button: {borderRadius: 8, backgroundColor: colors.primary},
    close: {marginTop: margins['margin-l']},
  });
