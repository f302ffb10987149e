/*
 * Builds the popup's styles from the theme. Content and body may both shrink, which lets a long
 * body scroll in the room that is left.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * The 56 beside the title covers the close control: 16 from the edge and 24 wide make 40, so 16
 * stay free.
 */
export default ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    head: {
      // Room for the close control on either side, so that the title stays in the middle.
      paddingHorizontal: 56,
      paddingVertical: paddings['padding-m'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    title: {fontSize: 16, lineHeight: 22, fontWeight: '500', textAlign: 'center', color: fonts.black1},
    content: {flexShrink: 1, minHeight: 48, backgroundColor: colors.card},
    body: {flexGrow: 0, flexShrink: 1},
    fill: {flexGrow: 1},
    close: {position: 'absolute', top: 15},
    right: {right: 16},
    left: {left: 16},
    disc: {
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#F2F3F5',
    },
  });
