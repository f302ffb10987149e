/*
 * Builds the search bar's stylesheet from a theme, which supplies the spacing and colours, while
 * the 36-high field and its radii are fixed numbers.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * The input's vertical padding is set to 0 so that no platform default eats into the field's
 * height. The clear entry is positioned absolutely, so it takes no width from its siblings, and
 * clearableInput's right padding of 26 replaces the input's 8.
 */
export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
    },
    field: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 36,
      paddingLeft: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.field,
    },
    square: {borderRadius: 2},
    label: {marginRight: margins['margin-xs'], fontSize: 14, color: fonts.black1},
    input: {
      flex: 1,
      paddingVertical: 0,
      paddingHorizontal: 8,
      fontSize: 14,
      color: fonts.black1,
    },
    clearableInput: {paddingRight: 26},
    placeholder: {color: fonts.black3},
    clear: {position: 'absolute', right: 6},
    action: {marginLeft: margins['margin-s']},
    actionText: {fontSize: 14, color: fonts.black1},
  });
