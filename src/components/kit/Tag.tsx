/*
 * Draws a label whose ground and text colours come from one named palette, with the caller's style
 * laid over them.
 */
import type {ReactNode} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import {type PaletteName, ThemeColor} from './colors';
import {View} from './View';

export type TagProps = {
  type?: PaletteName;
  /** Style of the label. */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A small label on a pale ground of its colour. */
export function Tag({type, style, containerStyle, children}: TagProps) {
  // Takes the shades at positions 1 and 5 of the palette. Without a type both are undefined and no
  // colours are set.
  const [, tint, , , , hue] = (type && ThemeColor[type]) ?? [];
  return (
    <View style={containerStyle} textStyle={[base, tint ? {backgroundColor: tint, color: hue} : null, style]}>
      {children}
    </View>
  );
}

const base: TextStyle = {
  paddingHorizontal: 12,
  paddingVertical: 2,
  borderRadius: 2,
  overflow: 'hidden',
  fontSize: 14,
};
