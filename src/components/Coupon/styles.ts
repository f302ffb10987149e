import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

const PALE = '#FFF0F2';
const EDGE = '#F9B2B9';

/** The three forms of a coupon. */
export default ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    shrinking: {flexShrink: 1},

    sign: {fontSize: 12, fontWeight: '600', color: colors.promotion},
    amount: {fontSize: 22},
    condition: {fontSize: 11, color: colors.promotion},
    owner: {
      alignSelf: 'flex-start',
      maxWidth: '100%',
      paddingHorizontal: 4,
      borderRadius: 2,
      overflow: 'hidden',
      fontSize: 10,
      lineHeight: 15,
      color: '#FFFFFF',
      backgroundColor: colors.promotion,
    },
    greenOwner: {backgroundColor: colors.primary},
    name: {fontSize: 14, fontWeight: '600', color: fonts.black1},
    validity: {fontSize: 11, color: fonts.black3},

    ticket: {
      flexDirection: 'row',
      alignItems: 'center',
      borderWidth: 1,
      borderRadius: 8,
      borderColor: EDGE,
      backgroundColor: PALE,
    },
    ticketBody: {flex: 1, gap: 2, padding: paddings['padding-xs']},
    // Android draws dashes only around a whole box: all but its left edge is cut off.
    perforation: {width: 1, height: 64, overflow: 'hidden'},
    dashes: {
      width: 4,
      height: 68,
      marginTop: -2,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: colors.promotion,
    },
    ticketButton: {width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center'},
    // Two Chinese letters or one English word to a line.
    ticketButtonText: {width: 35, fontSize: 12, lineHeight: 17, textAlign: 'center', color: colors.promotion},

    card: {borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
    middle: {flexDirection: 'row', padding: paddings['padding-s']},
    content: {flex: 1, gap: 4, marginHorizontal: paddings['padding-xs']},
    atBottom: {alignSelf: 'flex-end'},

    wide: {flexDirection: 'row', alignItems: 'center', padding: paddings['padding-s']},
    worth: {width: '20%', alignItems: 'center'},
    opener: {flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%'},
    chevron: {
      width: 12,
      height: 12,
      borderWidth: StyleSheet.hairlineWidth,
      borderRadius: 6,
      borderColor: fonts.black3,
      alignItems: 'center',
      justifyContent: 'center',
    },
    stamp: {width: 40, height: 40, opacity: 0.2},
    ribbon: {
      position: 'absolute',
      top: 0,
      right: 0,
      minWidth: 42,
      height: 16,
      paddingHorizontal: 4,
      borderBottomLeftRadius: 8,
      fontSize: 10,
      lineHeight: 16,
      textAlign: 'center',
      color: colors.promotion,
      backgroundColor: PALE,
    },
    details: {gap: 4, paddingHorizontal: paddings['padding-s'], paddingBottom: paddings['padding-s']},
    detail: {fontSize: 11, lineHeight: 16, color: fonts.black3},
  });
