import {
  type ImageStyle,
  Image as NativeImage,
  type ImageProps as NativeImageProps,
  StyleSheet,
} from 'react-native';
import {ResetStyle, validReferSize, XSize} from './scale';

export type ImageProps = NativeImageProps & {
  width?: number;
  height?: number;
  /** Takes the lengths as they are. */
  raw?: boolean;
};

/** A picture whose size is scaled to the phone. */
export function Image({style, width, height, raw, source, ...rest}: ImageProps) {
  const base: ImageStyle =
    StyleSheet.flatten(raw ? style : ResetStyle(style)) ??
    (raw || validReferSize() ? {} : {width: 20, height: 20});
  const size = (length?: number) => (length && !raw ? XSize(length) : length);
  return (
    <NativeImage
      {...rest}
      source={hasAddress(source) ? source : undefined}
      style={[base, {width: size(width) || base.width, height: size(height) || base.height}]}
    />
  );
}

/** A record without an address would make the native image complain; it draws an empty box instead. */
const hasAddress = (source: ImageProps['source']) =>
  Boolean(source) &&
  (typeof source !== 'object' || Array.isArray(source) || Boolean((source as {uri?: string}).uri));
