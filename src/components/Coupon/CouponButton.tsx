import {StyleSheet} from 'react-native';
import {type AppButtonProps, StyledButton} from '@/components/AppButton';
import {PROMOTION_RED} from '@/components/Price';
import type {Theme} from '@/components/theme';

/** The button that takes or uses a coupon. */
export function CouponButton(props: AppButtonProps<'danger'>) {
  return <StyledButton look={createStyles} {...props} />;
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: colors.border,
      backgroundColor: '#FFFFFF',
    },
    'button-text': {fontSize: 14, color: fonts.black1},
    'button-small': {paddingHorizontal: 8, paddingVertical: 4},
    'button-small-text': {fontSize: 12},
    'button-danger': {borderColor: PROMOTION_RED, backgroundColor: PROMOTION_RED},
    'button-danger-text': {color: '#FFFFFF'},
    button__plain: {backgroundColor: '#FFFFFF'},
    'button-danger-text__plain': {color: PROMOTION_RED},
    button__round: {borderRadius: 999},
    'button-wrap__block': {width: '100%'},
    button__block: {width: '100%'},
    button__disabled: {borderColor: '#D9D9D9', backgroundColor: '#F5F5F5'},
    'button-text__disabled': {color: 'rgba(0, 0, 0, .25)'},
  });
