import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    failure: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: paddings['padding-l']},
    title: {
      marginTop: margins['margin-m'],
      fontSize: 16,
      fontWeight: '500',
      textAlign: 'center',
      color: fonts.black1,
    },
    hint: {marginTop: margins['margin-xs'], fontSize: 12, textAlign: 'center', color: fonts.black3},
    button: {
      minWidth: 120,
      marginTop: margins['margin-l'],
      paddingHorizontal: paddings['padding-l'],
      paddingVertical: paddings['padding-s'],
      borderRadius: 22,
      alignItems: 'center',
      backgroundColor: colors.primary,
    },
    retrying: {backgroundColor: fonts.black4},
    buttonText: {fontSize: 14, fontWeight: '500', color: '#FFFFFF'},
  });
