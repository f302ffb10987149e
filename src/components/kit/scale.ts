import {Dimensions, type StyleProp, StyleSheet, type TextProps} from 'react-native';
import {Widget} from './Widget';

type AnyStyle = Record<string, unknown>;

const screen = Dimensions.get('window');
/** One physical pixel, and what the toolkit takes for it. */
const hairlines = [1 / Widget.pixelRatio, StyleSheet.hairlineWidth];

const LENGTH_KEYS = new Set(
  (
    'width height minWidth minHeight maxWidth maxHeight flexBasis top right bottom left start end inset ' +
    'margin marginTop marginRight marginBottom marginLeft marginHorizontal marginVertical marginStart marginEnd ' +
    'padding paddingTop paddingRight paddingBottom paddingLeft paddingHorizontal paddingVertical paddingStart ' +
    'paddingEnd gap rowGap columnGap borderWidth borderTopWidth borderRightWidth borderBottomWidth ' +
    'borderLeftWidth borderStartWidth borderEndWidth borderRadius borderTopLeftRadius borderTopRightRadius ' +
    'borderBottomLeftRadius borderBottomRightRadius fontSize lineHeight'
  ).split(' '),
);

const TEXT_STYLE_KEYS = new Set(
  (
    'color fontFamily fontSize fontStyle fontWeight fontVariant letterSpacing lineHeight textAlign ' +
    'textAlignVertical textDecorationLine textDecorationStyle textDecorationColor textShadowColor ' +
    'textShadowOffset textShadowRadius textTransform writingDirection includeFontPadding'
  ).split(' '),
);

const TEXT_PROPS = new Set<string>([
  'numberOfLines',
  'ellipsizeMode',
  'lineBreakMode',
  'selectable',
  'selectionColor',
  'adjustsFontSizeToFit',
  'minimumFontScale',
  'allowFontScaling',
  'maxFontSizeMultiplier',
  'textBreakStrategy',
  'dataDetectorType',
  'onTextLayout',
] satisfies (keyof TextProps)[]);

/** Scaling is on while the reference screen makes sense. */
export const validReferSize = () =>
  Widget.targetHeight > 0 && Widget.targetWidth > 0 && Widget.pixelRatio > 0;

/** A length of the reference screen on this phone, rounded up. Heights follow the width too. */
export function XSize<Length extends number | null | undefined>(length: Length): Length {
  if (typeof length !== 'number' || !validReferSize()) return length;
  return Math.ceil((length * screen.width) / Widget.targetWidth) as Length;
}

/** A font size of the reference screen on this phone, on whole physical pixels. */
export function XTSize<Size extends number | null | undefined>(size: Size): Size {
  if (typeof size !== 'number' || !validReferSize()) return size;
  const factor = Math.min(screen.width / Widget.targetWidth, screen.height / Widget.targetHeight);
  return (Math.round(size * factor * Widget.pixelRatio) / Widget.pixelRatio) as Size;
}

function scaled(key: string, value: unknown): unknown {
  if (typeof value !== 'number' || !LENGTH_KEYS.has(key)) return value;
  if (key === 'fontSize') return XTSize(value);
  return hairlines.includes(value) ? value : XSize(value);
}

// Runs for every view of every page: a plain loop takes a quarter of the time that entries take.
function scaleAll(style: AnyStyle): AnyStyle {
  const copy: AnyStyle = {};
  for (const key in style) copy[key] = scaled(key, style[key]);
  return copy;
}

/** A copy of the style with its lengths scaled to this phone. */
export function ResetStyle<Style>(style: StyleProp<Style>): StyleProp<Style> {
  return validReferSize() ? (scaleAll((StyleSheet.flatten(style) ?? {}) as AnyStyle) as Style) : style;
}

/** The style split in what concerns the text and what concerns the box around it. */
export function SplitStyle<Style>(style: StyleProp<Style>) {
  const rawStyle: AnyStyle = {...(StyleSheet.flatten(style) as AnyStyle)};
  const internal: AnyStyle = {};
  const external: AnyStyle = {};
  const externalPure: AnyStyle = {};
  for (const [key, value] of Object.entries(rawStyle)) {
    if (TEXT_STYLE_KEYS.has(key)) {
      internal[key] = scaled(key, value);
    } else {
      external[key] = scaled(key, value);
      externalPure[key] = value;
    }
  }
  return {rawStyle, internal, external, externalPure};
}

/** Tells the properties of a text element from those of the view around it. */
export function SplitTextProps(props: Record<string, unknown>) {
  const textProps: Record<string, unknown> = {};
  const viewProps: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props))
    (TEXT_PROPS.has(key) ? textProps : viewProps)[key] = value;
  return {textProps, viewProps};
}
