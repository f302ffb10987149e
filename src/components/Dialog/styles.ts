/*
 * Builds the dialog's styles from the theme; the box, the content and the buttons share out a
 * limited height between them.
 */
import {StyleSheet} from 'react-native';
import {designColors, XSize} from '@/components/kit';
import type {Theme} from '@/components/theme';

/**
 * The box stops at 80% of the height. The content doesn't grow but may shrink: a short text keeps
 * its own height, a long one gives way and scrolls, so the buttons stay in view. `flex: 1` halves
 * the row for two buttons and gives a single one all of it.
 */
export default ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    box: {...card, width: XSize(296), maxWidth: '90%', maxHeight: '80%', overflow: 'hidden'},
    title: {
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-m'],
      fontSize: 14,
      lineHeight: 20,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
    },
    content: {
      flexGrow: 0,
      flexShrink: 1,
      marginBottom: margins['margin-l'],
      paddingHorizontal: paddings['padding-m'],
    },
    contentText: {fontSize: 14, lineHeight: 24, textAlign: 'center', color: fonts.black2},
    buttons: {flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.border},
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: margins['margin-xs'],
      minHeight: 44,
      paddingHorizontal: paddings['padding-xs'],
    },
    ok: {backgroundColor: designColors.DESIGN_GREEN},
    cancelText: {fontSize: 14, color: fonts.black2},
    okText: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
  });
