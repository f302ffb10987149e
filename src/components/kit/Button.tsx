/*
 * Draws a pressable button whose look follows from a type and a few switches. `colorsOf` turns
 * type, disabled and bordered into one fill and one label colour; `SplitStyle` divides the
 * caller's style between the container and the text. Plain text children are wrapped in a styled
 * `Text`, while children that hold an element are drawn as they come.
 */
import type {ReactNode} from 'react';
import {
  type AccessibilityProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {SplitStyle, XSize} from './scale';
import {Text} from './Text';
import {theme} from './theme';

export type ButtonType = keyof typeof theme.button.backgroundColor;

export type ButtonProps = AccessibilityProps & {
  type?: ButtonType;
  onPress?: () => void;
  disabled?: boolean;
  /** Spans the width of its container. */
  block?: boolean;
  /** Outlined, without a fill. */
  bordered?: boolean;
  /** Fully rounded ends. */
  rounded?: boolean;
  /** Laid over the button's own style; what concerns text goes to the label. */
  style?: StyleProp<ViewStyle & TextStyle>;
  testID?: string;
  children?: ReactNode;
};

export function Button(props: ButtonProps) {
  const {
    type = 'success',
    onPress,
    disabled = false,
    block,
    bordered,
    rounded,
    style,
    children,
    ...rest
  } = props;
  const {external, internal} = SplitStyle(style);
  const {fill, label} = colorsOf(type, disabled, bordered);
  // Strings, numbers, booleans, null and undefined count as text: `['Buy ', 3]` becomes one label.
  // A single element among the children turns this off, so the caller then has to wrap and colour
  // the text itself.
  const isLabel = [children].flat().every(child => typeof child !== 'object' || child === null);
  // The order of the style arrays matters: the caller's style overrides the type's colours, but
  // the disabled colours come last, so a custom colour can't make a disabled button look active.
  // `onPress` is wrapped, so the handler gets no press event.
  return (
    <Tappable
      aria-disabled={disabled}
      {...rest}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        styles.button,
        {backgroundColor: fill, borderRadius: rounded ? 999 : XSize(theme.number.borderRadius)},
        bordered && {borderWidth: 1, borderColor: type === 'basic' ? theme.colors.disabled : label},
        block && styles.block,
        external,
        disabled && {backgroundColor: fill},
      ]}
    >
      {isLabel ? (
        <Text style={[styles.label, {color: label}, internal, disabled && {color: label}]}>{children}</Text>
      ) : (
        children
      )}
    </Tappable>
  );
}

/**
 * Disabled is decided first, so a disabled button looks the same for each type. Otherwise the
 * light types 'basic' and 'control' take the dark-on-light text colour `clearText`.
 */
function colorsOf(type: ButtonType, disabled: boolean, bordered = false) {
  const fill = theme.button.backgroundColor[type];
  const isLight = type === 'basic' || type === 'control';
  if (disabled) {
    return bordered
      ? {fill: 'transparent', label: theme.colors.disabled}
      : {fill: theme.colors.disabled, label: theme.colors.whiteText};
  }
  // Without a fill, the type's own colour moves to the label, and from there to the border: a
  // bordered 'success' has both in the success colour.
  if (bordered) return {fill: 'transparent', label: isLight ? theme.colors.clearText : fill};
  return {fill, label: isLight ? theme.colors.clearText : theme.colors.whiteText};
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: XSize(theme.size.buttonMiddle),
    paddingHorizontal: XSize(theme.button.paddingHor.medium),
    paddingVertical: XSize(theme.size.buttonPadding),
  },
  block: {width: '100%', flexShrink: 1},
  label: {fontSize: theme.size.fontMiddle, textAlign: 'center'},
});
