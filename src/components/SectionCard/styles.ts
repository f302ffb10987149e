/*
 * Builds the section card's stylesheet from a theme, covering the caption, the head with its
 * ribbon, and the body.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * The theme's card is spread first, so the width and overflow after it win. The ribbon is placed
 * against the title area: top 50% puts its upper edge at the middle, and marginTop -7, half its
 * height of 14, moves it up to centre it. Change height and margin together.
 */
export default ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    outerTitleArea: {padding: paddings['padding-s']},
    outerTitle: {fontSize: 12, fontWeight: '400', color: fonts.black2},
    card: {...card, width: '100%', overflow: 'hidden'},
    head: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
      borderBottomWidth: 0.5,
      borderBottomColor: colors.border,
    },
    // A long end of the head goes on below itself, and leaves room for the title.
    titleArea: {flexGrow: 1, flexShrink: 1},
    extraArea: {maxWidth: '60%', flexShrink: 0, alignItems: 'flex-end'},
    title: {fontSize: 14, lineHeight: 18, fontWeight: '600', color: colors.text},
    extra: {fontSize: 12, lineHeight: 18, textAlign: 'right', color: fonts.black3},
    ribbon: {
      position: 'absolute',
      left: -12,
      top: '50%',
      width: 4,
      height: 14,
      marginTop: -7,
      borderTopRightRadius: 999,
      borderBottomRightRadius: 999,
      backgroundColor: colors.primary,
    },
    body: {padding: paddings['padding-s']},
    text: {fontSize: 14, color: colors.text},
  });
