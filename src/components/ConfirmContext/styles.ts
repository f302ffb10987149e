/*
 * Builds the look of the confirm dialog from the theme: a box with a scrolling text above two
 * buttons of equal width.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * The box stops at 80% of the height. `body` may shrink but not grow, so a short text keeps the
 * box small and a long one scrolls while the buttons stay visible.
 */
export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    box: {width: '80%', maxHeight: '80%', borderRadius: 4, overflow: 'hidden', backgroundColor: colors.card},
    body: {flexGrow: 0, flexShrink: 1},
    title: {
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: 30,
      fontSize: 14,
      lineHeight: 24,
      textAlign: 'center',
      color: fonts.black1,
    },
    buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.border},
    button: {
      width: '50%',
      minHeight: 44,
      flexDirection: 'row',
      gap: margins['margin-xs'],
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-xs'],
    },
    right: {backgroundColor: colors.primary},
    leftText: {fontSize: 14, color: fonts.black1},
    rightText: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
  });
