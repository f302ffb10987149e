/*
 * Turns the theme into the styles that the grid and its cells share.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * `divider` is placed absolutely, so it takes no width from the cell, and it stops 12 short of
 * both ends.
 */
export default ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    grid: {flexDirection: 'row'},
    wrapping: {flexWrap: 'wrap'},
    content: {
      flexGrow: 1,
      padding: paddings['padding-s'],
      borderColor: colors.border,
      backgroundColor: colors.card,
    },
    icon: {alignItems: 'center', marginBottom: margins['margin-xs']},
    title: {width: '100%', fontSize: 12, textAlign: 'center', color: colors.text},
    divider: {position: 'absolute', left: 0, top: 12, bottom: 12, width: 0.5, backgroundColor: colors.border},
  });
