import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderWidth: 1, borderStyle: 'dashed', borderColor: colors.line, borderRadius: 4},
    noBorder: {borderWidth: 0},
    cells: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
    },
    add: {alignItems: 'center', justifyContent: 'center', borderRadius: 4},
    wide: {width: '100%', height: 96},
    cell: {width: 96, height: 96, backgroundColor: colors.field},
    caption: {marginTop: margins['margin-xxs'], fontSize: 12, textAlign: 'center', color: fonts.black3},
  });
