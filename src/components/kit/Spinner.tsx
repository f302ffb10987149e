import {ActivityIndicator, type ActivityIndicatorProps} from 'react-native';
import {theme} from './theme';

/** Turns while something is under way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    testID="waiting"
    accessibilityRole="progressbar"
    color={theme.colors.primary}
    {...props}
  />
);
