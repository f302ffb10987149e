/*
 * Gives the app's styled button a look for coupons, with smaller corners and the promotion colour
 * for 'danger'.
 */
import {StyleSheet} from 'react-native';
import {type AppButtonProps, appButtonStyles, StyledButton} from '@/components/AppButton';
import type {Theme} from '@/components/theme';

type Props = Omit<AppButtonProps<'danger'>, 'size'> & {size?: 'small'};

/** The button that takes or uses a coupon. */
export const CouponButton = (props: Props) => <StyledButton look={createStyles} {...props} />;

/**
 * The ordinary styles are spread first, so keys written below win. `button` merges with its
 * ordinary version, while keys such as 'button-small' replace theirs whole.
 */
function createStyles(theme: Theme) {
  const ordinary = appButtonStyles(theme);
  return StyleSheet.create({
    ...ordinary,
    button: {...ordinary.button, paddingVertical: 8, borderRadius: 4, borderColor: theme.colors.border},
    'button-small': {paddingHorizontal: 8, paddingVertical: 4},
    'button-danger': {borderColor: theme.colors.promotion, backgroundColor: theme.colors.promotion},
    'button-danger-text': {color: '#FFFFFF'},
    'button-danger-text__plain': {color: theme.colors.promotion},
  });
}
