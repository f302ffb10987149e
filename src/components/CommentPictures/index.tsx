import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PictureViewer} from '@/components/PictureViewer';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {formatMessage} from '@/services/text';

type Props = {
  pics?: (string | null)[] | null;
  /** Of each picture; without it four fill the line. */
  size?: number;
};

const GAP = 8;

/** The pictures that belong to a comment. A tap opens them in the full screen, to leaf through. */
export function CommentPictures({pics, size}: Props) {
  const [opened, setOpened] = useState<number>();
  const shown = (pics ?? []).filter(pic => !!pic) as string[];
  if (!shown.length) return null;
  const box = size ? {width: size + GAP, height: size + GAP} : styles.quarter;
  return (
    <View style={styles.pictures}>
      {shown.map((uri, index) => (
        <Tappable
          key={uri}
          accessibilityLabel={formatMessage({id: 'components.previewImage.view'})}
          onPress={() => setOpened(index)}
          style={[styles.picture, box]}
        >
          <ProgressiveImage fullSource={{uri}} style={styles.fill} />
        </Tappable>
      ))}
      <PictureViewer
        visible={opened !== undefined}
        pictures={shown}
        startIndex={opened}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: {flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2},
  picture: {padding: GAP / 2},
  quarter: {width: '25%', aspectRatio: 1},
  fill: {width: '100%', height: '100%', borderRadius: 4, overflow: 'hidden'},
});
