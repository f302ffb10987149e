import {Image, type ImageContentFit, type ImageSource} from 'expo-image';
import {useRef} from 'react';
import {type ImageResizeMode, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

const FADE = 300;

const CONTENT_FIT: Record<ImageResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};

type Props = {
  /** Stands in for a picture that has no address. */
  thumbnailSource?: ImageSource | number;
  fullSource: {uri?: string | null};
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  accessibilityLabel?: string;
};

/** A picture that fades in when it has loaded. Later pictures in the same place show at once. */
export function ProgressiveImage({
  thumbnailSource,
  fullSource,
  style,
  resizeMode = 'cover',
  accessibilityLabel,
}: Props) {
  const hasLoaded = useRef(false);
  const placeholder = thumbnailSource ?? require('@assets/images/default_img.png');
  return (
    <View style={[styles.box, style]}>
      <Image
        accessible={accessibilityLabel !== undefined}
        accessibilityLabel={accessibilityLabel}
        source={fullSource.uri ? {uri: fullSource.uri} : placeholder}
        contentFit={CONTENT_FIT[resizeMode]}
        transition={hasLoaded.current ? 0 : FADE}
        onLoad={() => {
          hasLoaded.current = true;
        }}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
});
