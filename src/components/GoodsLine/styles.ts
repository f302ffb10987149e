import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    line: {flexDirection: 'row', gap: margins['margin-xs']},
    content: {flex: 1, gap: 4},
    title: {flexDirection: 'row', alignItems: 'flex-start', gap: 4},
    name: {flexShrink: 1, fontSize: 14, lineHeight: 20, color: fonts.black1},
    faded: {color: fonts.black3},
    attributes: {fontSize: 12, lineHeight: 16, color: fonts.black3},
    // A long price takes a line of its own; what stands beside it moves below, still at the right.
    deal: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      rowGap: 4,
      marginTop: 'auto',
    },
    price: {flexDirection: 'row', alignItems: 'baseline', flexShrink: 1},
    unit: {flexShrink: 1, marginLeft: 3, fontSize: 12, color: fonts.black3},
    count: {marginLeft: 'auto', fontSize: 14, color: fonts.black2},
    gifts: {marginTop: margins['margin-xs'], gap: 4},
    gift: {
      flexDirection: 'row',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-xs'],
      paddingVertical: 6,
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    giftLabel: {flex: 1, fontSize: 12, color: fonts.black2},
    giftAmount: {fontSize: 12, color: fonts.black3},
  });
