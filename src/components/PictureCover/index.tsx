import {StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';

type Props = {
  /** Why the goods, or whatever the picture shows, can't be had. Without a text nothing lies there. */
  text?: string | false;
  /** Of the picture's corners. */
  radius?: number;
};

/** Lies over a picture of something that is gone. */
export const PictureCover = ({text, radius = 4}: Props) =>
  text ? (
    <View style={[styles.cover, {borderRadius: radius}]}>
      <FrameText style={styles.text}>{text}</FrameText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  text: {fontSize: 14, fontWeight: '600', textAlign: 'center', color: '#FFFFFF'},
});
