import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

const ORANGE = '#EA8000';

export default ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    panel: {flexShrink: 1},
    head: {
      flexDirection: 'row',
      gap: margins['margin-s'],
      padding: paddings['padding-m'],
      // The popup's close control stands in the corner.
      paddingRight: 48,
    },
    prices: {flex: 1, justifyContent: 'center', gap: margins['margin-xxs']},
    priceLine: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      columnGap: margins['margin-xxs'],
    },
    price: {fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.notification},
    unit: {fontSize: 12, color: fonts.black2},
    promotion: {fontSize: 12, lineHeight: 16, color: colors.notification},
    otherPrices: {fontSize: 12, lineHeight: 16, color: fonts.black3},

    groups: {flexGrow: 0, flexShrink: 1, paddingHorizontal: paddings['padding-m']},
    group: {marginBottom: margins['margin-m']},
    groupTitle: {marginBottom: margins['margin-xs'], fontSize: 12, fontWeight: '600', color: fonts.black1},
    values: {flexDirection: 'row', flexWrap: 'wrap', gap: margins['margin-xs']},
    value: {
      minWidth: 40,
      maxWidth: '100%',
      alignItems: 'center',
      paddingHorizontal: paddings['padding-s'],
      paddingVertical: paddings['padding-xs'],
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.border,
      backgroundColor: colors.border,
    },
    chosenValue: {borderColor: colors.primary, backgroundColor: colors.primary_d},
    disabledValue: {opacity: 0.6},
    valueName: {fontSize: 12, lineHeight: 16, color: fonts.black1},
    chosenName: {color: colors.primary},
    warningValue: {borderColor: ORANGE, backgroundColor: '#FFF7E6'},
    warningName: {color: '#C86A00'},
    disabledName: {color: fonts.black4},

    quantity: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
    quantityLabel: {flexShrink: 1, fontSize: 12, fontWeight: '600', color: fonts.black1},
    stock: {fontWeight: '400', color: fonts.black3},

    actions: {paddingHorizontal: paddings['padding-m'], paddingVertical: paddings['padding-xs']},
  });
