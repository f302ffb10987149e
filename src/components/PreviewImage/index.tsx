import {useState} from 'react';
import {
  type DimensionValue,
  type GestureResponderEvent,
  type ImageResizeMode,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {PictureViewer} from '@/components/PictureViewer';
import {Tappable} from '@/components/Tappable';
import {formatMessage} from '@/services/text';
import {ProgressiveImage} from './ProgressiveImage';

export {ProgressiveImage};

type Props = {
  /** The address of the picture. Without one a placeholder stands in its place. */
  source?: string | null;
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  resizeMode?: ImageResizeMode;
  /** A tap opens the picture in the full screen. */
  canPreview?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
  /** What the picture shows, for people who listen to their phone. */
  accessibilityLabel?: string;
  /** Learns the picture's own size. */
  onSize?: (width: number, height: number) => void;
};

/** A picture from the net in a box of fixed size. */
export function PreviewImage({
  source,
  width = 106,
  height = 106,
  borderRadius = 4,
  resizeMode = 'cover',
  canPreview = false,
  onPress,
  style,
  accessibilityLabel,
  onSize,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const box = {width, height, borderRadius};
  const picture = (
    <ProgressiveImage
      fullSource={{uri: source}}
      resizeMode={resizeMode}
      accessibilityLabel={accessibilityLabel}
      onSize={onSize}
      style={box}
    />
  );
  if (!source || !(canPreview || onPress)) return <View style={[styles.clip, style]}>{picture}</View>;

  return (
    <View style={[styles.clip, style]}>
      <Tappable
        accessibilityLabel={accessibilityLabel ?? formatMessage({id: 'components.previewImage.view'})}
        onPress={canPreview ? () => setIsOpen(true) : onPress}
        style={box}
      >
        {picture}
      </Tappable>
      {canPreview && <PictureViewer visible={isOpen} pictures={[source]} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({clip: {overflow: 'hidden'}});
