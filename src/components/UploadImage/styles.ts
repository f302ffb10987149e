import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins}: Theme) =>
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
      minHeight: 44,
    },
    sending: {flex: 1},
    fileAction: {
      width: 44,
      height: 44,
      marginLeft: -margins['margin-xs'],
      alignItems: 'center',
      justifyContent: 'center',
    },
    fileName: {flex: 1, fontSize: 12, color: fonts.black1},
    failed: {fontSize: 12, color: colors.notification},
  });
