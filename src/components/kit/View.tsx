import type {ComponentProps, ReactNode} from 'react';
import {
  type FlexStyle,
  View as NativeView,
  Platform,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {ResetStyle} from './scale';
import {Text} from './Text';

export type ViewProps = ComponentProps<typeof NativeView> & {
  /** Takes the style's lengths as they are. */
  raw?: boolean;
  justifyContent?: FlexStyle['justifyContent'];
  alignItems?: FlexStyle['alignItems'];
  /** Style of the text, when the only child is one. */
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** How far the view fades while pressed; 1 leaves it as it is. */
  activeOpacity?: number;
  children?: ReactNode;
};

/** Lays its children out in a row, unless its style says otherwise, with lengths scaled to the phone. */
export function View(props: ViewProps) {
  const {
    style,
    raw,
    justifyContent,
    alignItems,
    textStyle,
    onPress,
    activeOpacity = 0.8,
    children,
    ...rest
  } = props;
  const look: StyleProp<ViewStyle> = [
    {flexDirection: 'row', justifyContent, alignItems},
    raw ? style : ResetStyle(style),
  ];
  const isText = typeof children === 'string' || typeof children === 'number';
  const content = isText ? <Text style={textStyle}>{children}</Text> : children;
  if (!onPress) {
    return (
      <NativeView {...rest} style={look}>
        {content}
      </NativeView>
    );
  }
  return (
    <Tappable
      // In a browser this role makes a button element, which must not hold other buttons.
      accessibilityRole={isText || Platform.OS !== 'web' ? 'button' : undefined}
      // A line of text alone is too low for a finger.
      hitSlop={isText ? {top: 12, bottom: 12} : undefined}
      {...rest}
      onPress={() => onPress()}
      style={look}
      fade={activeOpacity}
    >
      {content}
    </Tappable>
  );
}
