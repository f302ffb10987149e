import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {paddingHorizontal: paddings['padding-l'], paddingBottom: paddings['padding-xl']},
    logo: {width: 40, height: 40, borderRadius: 8, marginTop: margins['margin-m']},
    greeting: {
      marginTop: margins['margin-m'],
      fontSize: 24,
      lineHeight: 34,
      fontWeight: 'bold',
      color: fonts.black1,
    },
    tabs: {flexDirection: 'row', gap: margins['margin-m'], marginTop: margins['margin-xl']},
    tab: {flexShrink: 1, alignItems: 'center', justifyContent: 'flex-end', gap: margins['margin-xs']},
    tabText: {fontSize: 15, textAlign: 'center', color: fonts.black3},
    activeText: {fontWeight: '600', color: fonts.black1},
    bar: {width: 24, height: 3, borderRadius: 2},
    activeBar: {backgroundColor: colors.primary},
    others: {flexDirection: 'row', justifyContent: 'space-between', marginTop: margins['margin-m']},
    forgotten: {paddingVertical: paddings['padding-xs'], fontSize: 14, color: fonts.black2},
    register: {paddingVertical: paddings['padding-xs'], fontSize: 14, color: colors.primary},
  });
