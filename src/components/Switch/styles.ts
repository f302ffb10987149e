import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

export const TRACK = {width: 42, height: 22};
export const KNOB = 20;

export default ({colors}: Theme) =>
  StyleSheet.create({
    track: {
      alignSelf: 'flex-start',
      minWidth: TRACK.width,
      height: TRACK.height,
      justifyContent: 'center',
      borderRadius: 999,
      backgroundColor: '#BFBFBF',
    },
    on: {backgroundColor: colors.primary},
    disabled: {opacity: 0.4},
    // The label stands where the knob is not.
    openLabel: {marginLeft: 7, marginRight: 27},
    closeLabel: {marginLeft: 27, marginRight: 7},
    knob: {
      position: 'absolute',
      left: 2,
      width: KNOB,
      height: KNOB,
      borderRadius: KNOB / 2,
      backgroundColor: colors.background,
      boxShadow: '0 1px 3px rgba(0, 0, 0, 0.2)',
    },
  });
