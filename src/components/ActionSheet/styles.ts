import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {paddingTop: paddings['padding-m'], paddingHorizontal: paddings['padding-m']},
    headWithLine: {paddingTop: paddings['padding-xl']},
    line: {
      position: 'absolute',
      top: 12,
      alignSelf: 'center',
      width: 40,
      height: 4,
      borderRadius: 2,
      backgroundColor: colors.line,
    },
    title: {fontSize: 16, lineHeight: 22, fontWeight: '500', textAlign: 'center', color: fonts.black1},
    content: {flexShrink: 1, padding: paddings['padding-m']},
    actions: {flexGrow: 0, flexShrink: 1},
    action: {
      minHeight: 50,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
    },
    name: {fontSize: 14, textAlign: 'center', color: fonts.black1},
    describe: {marginTop: margins['margin-xs'], fontSize: 12, textAlign: 'center', color: fonts.black3},
    cancel: {
      minHeight: 56,
      alignItems: 'center',
      justifyContent: 'center',
      borderTopWidth: 4,
      borderTopColor: colors.border,
    },
    cancelText: {fontSize: 16, color: fonts.black1},
  });
