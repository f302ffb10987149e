import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    card: {flexGrow: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
    row: {flexDirection: 'row', padding: paddings['padding-xs']},
    tilePicture: {width: '100%', aspectRatio: 1, backgroundColor: colors.skeletonColor},
    rowPicture: {
      width: 128,
      height: 128,
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: colors.skeletonColor,
    },
    content: {flexGrow: 1, flexShrink: 1, gap: 4, padding: paddings['padding-xs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    describe: {fontSize: 12, color: fonts.black3},
    deal: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      justifyContent: 'space-between',
      columnGap: 4,
      marginTop: 'auto',
    },
    pointsDeal: {flexDirection: 'column', gap: 8},
    price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline'},
    unit: {fontSize: 11, color: fonts.black3},
    sold: {fontSize: 11, color: fonts.black3},
    tags: {flexDirection: 'row', flexWrap: 'wrap', gap: 4},
    tag: {
      paddingHorizontal: 4,
      borderWidth: 0.5,
      borderRadius: 4,
      borderColor: colors.notification,
      fontSize: 9,
      lineHeight: 14,
      textAlign: 'center',
      color: colors.notification,
    },
  });
