import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    pictures: {flexDirection: 'row', flexWrap: 'wrap', gap: margins['margin-xs']},
    remove: {
      position: 'absolute',
      top: 2,
      right: 2,
      borderRadius: 9,
      backgroundColor: 'rgba(0, 0, 0, 0.35)',
    },
    trigger: {
      width: 88,
      height: 88,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    alone: {flexGrow: 1},
    file: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
    },
    fileName: {flex: 1, fontSize: 12, color: fonts.black1},
    failed: {fontSize: 12, color: colors.notification},
  });
