import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderWidth: 1, borderStyle: 'dashed', borderColor: '#DCDFE6', borderRadius: 4},
    noBorder: {borderWidth: 0},
    cells: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
    },
    add: {alignItems: 'center', justifyContent: 'center', borderRadius: 4},
    wide: {width: '100%', height: 96},
    cell: {width: 96, height: 96, backgroundColor: '#F7F8FA'},
    caption: {marginTop: margins['margin-xxs'], fontSize: 12, textAlign: 'center', color: fonts.black3},
  });
