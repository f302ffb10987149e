/*
 * Gives StyledButton a table of looks and passes the caller's props through. One thing is worked
 * out here, the edge of a plain warning button, and it travels as the first part of customStyle.
 */
import {StyleSheet} from 'react-native';
import {type AppButtonProps, StyledButton} from '@/components/AppButton';
import type {Theme} from '@/components/theme';

/**
 * Shared by the filled ground, the plain text and the plain edge, so that the three stay alike.
 */
const ORANGE = '#EA8000';

/** The button of the goods pages and their panels. */
export function DetailButton(props: AppButtonProps<'primary' | 'elegant' | 'pure' | 'warning'>) {
  const {type, plain, disabled} = props;
  // With type 'warning' and plain set this is the orange edge. With disabled set as well it is
  // false, which a style list ignores, so the grey edge of the disabled look isn't painted over.
  const edge = plain && !disabled && type === 'warning' && {borderColor: ORANGE};
  // customStyle has to follow the spread, or the caller's own would replace the list and the edge
  // would be lost. Within the list the caller's style comes last and wins.
  return <StyledButton look={createLook} {...props} customStyle={[edge, props.customStyle]} />;
}

const createLook = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: 12,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.line,
      backgroundColor: colors.background,
    },
    'button-text': {fontSize: 14, color: fonts.black1},

    'button-primary': {borderColor: colors.primary, backgroundColor: colors.primary},
    'button-primary-text': {color: '#FFFFFF'},
    'button-elegant': {borderColor: colors.primary_d, backgroundColor: colors.primary_d},
    'button-elegant-text': {color: colors.primary},
    'button-pure': {borderColor: 'transparent', backgroundColor: 'transparent'},
    'button-pure-text': {color: fonts.black1},
    'button-warning': {borderColor: ORANGE, backgroundColor: ORANGE},
    'button-warning-text': {color: '#FFFFFF'},

    'button-small': {paddingVertical: 6},
    'button-small-text': {fontSize: 12},
    'button-large': {paddingHorizontal: 16},
    'button-large-text': {fontSize: 14},

    button__plain: {backgroundColor: colors.background},
    'button-primary-text__plain': {color: colors.primary},
    'button-elegant-text__plain': {color: colors.primary},
    'button-warning-text__plain': {color: ORANGE},
    button__round: {borderRadius: 999},
    'button-wrap__block': {width: '100%'},
    button__block: {width: '100%'},
    button__disabled: {borderColor: '#F5F5F5', backgroundColor: '#F5F5F5'},
    'button-text__disabled': {color: 'rgba(0, 0, 0, .25)'},
  });
