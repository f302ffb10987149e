import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {flex: 1, paddingHorizontal: paddings['padding-m'], paddingBottom: paddings['padding-s']},
    body: {flex: 1},
    title: {fontSize: 24, fontWeight: '600', color: fonts.black1},
    subtitle: {marginTop: margins['margin-xs'], fontSize: 14, color: fonts.black3},
    // The tiles give way on a narrow phone, so that the row stays whole.
    tiles: {flexDirection: 'row', gap: margins['margin-m'], marginTop: margins['margin-xxl']},
    tile: {flex: 1, maxWidth: 104, minHeight: 150, borderRadius: 6},
    kind: {
      alignItems: 'center',
      paddingTop: paddings['padding-xl'],
      borderWidth: 1,
      borderColor: colors.border,
      backgroundColor: colors.border,
    },
    chosenKind: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    mark: {
      width: 48,
      height: 48,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.background,
    },
    chosenMark: {backgroundColor: colors.primary},
    kindName: {
      marginTop: margins['margin-s'],
      // Six characters stand in one line on the narrowest phone.
      fontSize: 13,
      lineHeight: 20,
      textAlign: 'center',
      color: fonts.black1,
    },
    chosenName: {fontWeight: '500', color: colors.primary},
    placeholder: {backgroundColor: colors.skeletonColor},
    button: {backgroundColor: colors.primary},
  });
