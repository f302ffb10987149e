/*
 * Builds the button's look from the theme, as entries that `StyledButton` finds by names put
 * together from its props. A renamed entry is no longer found, and its style drops out without an
 * error.
 */
import {StyleSheet} from 'react-native';
import type {Theme} from '@/components/theme';

/**
 * Later entries win where `StyledButton` merges them: base, type, size, plain, round, block,
 * disabled. So a small button replaces the height of 44 with 0, and a plain primary one keeps its
 * primary border on the plain background. Plain "pure" has no text entry and stays `black1`.
 */
export const appButtonStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 44,
      paddingHorizontal: 12,
      paddingVertical: 12,
      borderWidth: 1,
      borderRadius: 2,
      // The theme's own border could not be seen on a white card.
      borderColor: colors.line,
      backgroundColor: colors.background,
    },
    'button-text': {fontSize: 14, color: fonts.black1},

    'button-small': {minHeight: 0, paddingHorizontal: 12, paddingVertical: 6},
    'button-small-text': {fontSize: 12},
    'button-large': {paddingHorizontal: 16, paddingVertical: 16},
    'button-large-text': {fontSize: 16},

    'button-primary': {borderColor: colors.primary, backgroundColor: colors.primary},
    'button-primary-text': {color: '#FFFFFF'},
    'button-elegant': {borderColor: '#F0F7FF', backgroundColor: '#F0F7FF'},
    'button-elegant-text': {color: colors.primary},
    'button-pure': {borderColor: 'transparent', backgroundColor: 'transparent'},
    'button-pure-text': {color: fonts.black1},

    button__round: {borderRadius: 999},
    button__plain: {backgroundColor: colors.background},
    'button-primary-text__plain': {color: colors.primary},
    'button-elegant-text__plain': {color: colors.primary},
    'button-wrap__block': {width: '100%'},
    button__block: {width: '100%'},
    button__disabled: {borderColor: '#d9d9d9', backgroundColor: '#f5f5f5'},
    'button-text__disabled': {color: 'rgba(0, 0, 0, .25)'},
  });
