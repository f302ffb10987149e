/*
 * Wraps its children in a panel styled from the theme; the caller's `style` comes last and wins
 * over it.
 */
import {theme} from './theme';
import {View, type ViewProps} from './View';

/** A white rounded panel. */
export const Card = ({style, children}: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[look, style]}>{children}</View>
);

const look = {
  borderRadius: theme.card.borderRadius,
  backgroundColor: theme.card.defaultBg,
  paddingHorizontal: theme.card.paddingHorizontal,
};
