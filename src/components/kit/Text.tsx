import type {ReactNode} from 'react';
import {Text as NativeText, type TextProps as NativeTextProps, StyleSheet} from 'react-native';
import {ResetStyle} from './scale';
import {theme} from './theme';

export type TextProps = NativeTextProps & {
  /** Sizes the text by a heading name. */
  tags?: keyof typeof theme.size;
  /** Has no effect. */
  styles?: unknown;
  children?: ReactNode;
};

/** A text whose style is scaled to the phone. The phone's own text size does not enlarge it. */
export function Text({style, styles: _, tags = 'h3', ...rest}: TextProps) {
  const fontSize = theme.size[tags];
  return (
    <NativeText
      accessibilityRole={rest.onPress ? 'button' : undefined}
      {...rest}
      allowFontScaling={false}
      style={[styles.base, {fontSize}, ResetStyle(style)]}
    />
  );
}

const styles = StyleSheet.create({
  base: {color: theme.colors.font1, includeFontPadding: false},
});
