/*
 * Holds the looks that Cell and CellItem share, with colours and spacing taken from the theme.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * In `block` the padding follows the spread card and so wins over one set there. `chosen` holds
 * only a colour, to be laid over `value`.
 */
export default ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    block: {...card, paddingHorizontal: paddings['padding-s']},
    border: {borderBottomWidth: 0.5, borderBottomColor: colors.border},
    line: {flexDirection: 'row', alignItems: 'center', paddingVertical: 15},
    icon: {marginLeft: margins['margin-xxs'], marginRight: margins['margin-xs']},
    left: {flex: 1},
    title: {fontSize: 14, fontWeight: '400', color: fonts.black1},
    value: {fontSize: 14, fontWeight: '400', color: fonts.black3},
    right: {maxWidth: '60%', marginLeft: margins['margin-xs'], textAlign: 'right'},
    chosen: {color: fonts.black1},
    arrow: {marginLeft: margins['margin-xxs']},
    label: {paddingBottom: paddings['padding-s'], fontSize: 12, color: fonts.black2},
  });
