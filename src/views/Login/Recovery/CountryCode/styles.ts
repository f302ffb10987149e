import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    activeBox: {borderBottomColor: fonts.black1},
    cursor: {width: 1, height: 25, backgroundColor: fonts.black1},
    fault: {marginTop: margins['margin-xs']},
    resend: {marginTop: margins['margin-l'], fontSize: 14, textAlign: 'center', color: fonts.black3},
    link: {color: colors.primary},
  });
