import type {ReactElement} from 'react';
import {RefreshControl, type RefreshControlProps, type StyleProp, type ViewStyle} from 'react-native';
import {theme} from '../theme';

export type PullHeaderProps = Partial<RefreshControlProps> & {
  refreshing: boolean;
  onRefresh?: () => void;
  headerStyle?: StyleProp<ViewStyle>;
  /** The scrolled content, which the scroll view hands over. */
  children?: ReactElement;
};

/** The phone's own spinner floats over the content: no area is uncovered that a style could colour. */
export const PullHeader = ({headerStyle: _, ...rest}: PullHeaderProps) => (
  <RefreshControl {...rest} colors={[theme.colors.primary]} tintColor={theme.colors.primary} />
);
