import type {ImageContentFit, ImageSource} from 'expo-image';
import {useRef, useState} from 'react';
import {type ImageResizeMode, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Picture} from '@/components/Picture';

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
  /** Stands in for a picture that has no address, or can't be had. */
  thumbnailSource?: ImageSource | number;
  fullSource: {uri?: string | null};
  style?: StyleProp<ViewStyle>;
  resizeMode?: ImageResizeMode;
  accessibilityLabel?: string;
  /** Blurs the picture, to write on it. */
  blurRadius?: number;
  /** Learns the picture's own size once it has loaded; not that of a placeholder. */
  onSize?: (width: number, height: number) => void;
};

/** A picture that fades in when it has loaded. Later pictures in the same place show at once. */
export function ProgressiveImage({
  thumbnailSource,
  fullSource,
  style,
  resizeMode = 'cover',
  accessibilityLabel,
  blurRadius,
  onSize,
}: Props) {
  const hasLoaded = useRef(false);
  const [failed, setFailed] = useState<string>();
  const uri = fullSource.uri === failed ? undefined : fullSource.uri;
  const placeholder = thumbnailSource ?? require('@assets/images/default_img.png');
  return (
    <View style={[styles.box, style]}>
      <Picture
        accessible={accessibilityLabel !== undefined}
        accessibilityLabel={accessibilityLabel}
        source={uri ? {uri} : placeholder}
        blurRadius={blurRadius}
        contentFit={CONTENT_FIT[resizeMode]}
        transition={hasLoaded.current ? 0 : FADE}
        onLoad={({source}) => {
          hasLoaded.current = true;
          if (uri) onSize?.(source.width, source.height);
        }}
        onError={() => uri && setFailed(uri)}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
});
