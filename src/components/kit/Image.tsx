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
export function Image({style, width, height, borderRadius, raw, source, ...rest}: ImageProps) {
  const base: ImageStyle =
    StyleSheet.flatten(raw ? style : ResetStyle(style)) ??
    (raw || validReferSize() ? {} : {width: 20, height: 20});
  const size = (length?: number) => (length && !raw ? XSize(length) : length);
  return (
    <NativeImage
      {...rest}
      source={isBlank(source) ? undefined : source}
      style={[
        {borderRadius: size(borderRadius)},
        base,
        {width: size(width) || base.width, height: size(height) || base.height},
      ]}
    />
  );
}

/** A record with an empty address would make the native image complain; without it the box stays empty. */
const isBlank = (source: ImageProps['source']) =>
  typeof source === 'object' && source !== null && 'uri' in source && !source.uri;
