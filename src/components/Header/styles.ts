/*
 * Builds the styles that `Header`, `HeaderRow` and `BackBtn` share from the theme's colours.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * `transparent` starts at opacity 0 and relies on the header's `style`, which is applied after it,
 * to become visible. `textTitle` has flex 4 against the 2 of each unmeasured side, so a text title
 * begins with 4 of 8 parts, half the row.
 */
export default ({colors}: Theme) =>
  StyleSheet.create({
    header: {flexDirection: 'row', backgroundColor: colors.background, zIndex: 9},
    transparent: {position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: 99},
    row: {flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44, padding: 10},
    left: {flexDirection: 'row', alignItems: 'center'},
    right: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
    slot: {flexDirection: 'row', alignItems: 'center', flexShrink: 0},
    textTitle: {flex: 4},
    ownTitle: {flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
    // The bar's own distances above and below are the header's.
    search: {flex: 1, marginVertical: -8},
    firstSearch: {marginLeft: -12},
    title: {marginHorizontal: 4, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.text},
    extra: {fontSize: 14, color: colors.text},
    lightTitle: {color: '#FFFFFF'},
    floatingBack: {position: 'absolute', left: 11, zIndex: 8},
  });
