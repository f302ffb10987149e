import {memo, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Carousel} from '@/components/Carousel';
import {PageCount} from '@/components/Carousel/PageCount';
import {PictureViewer} from '@/components/PictureViewer';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const LEAST_HEIGHT = 359;
const TURN = 3000;

/** The pictures of the goods. A tap opens them in the full screen. */
export const DetailBanner = memo(function DetailBanner({banner}: {banner: string[]}) {
  const styles = useStyles(createStyles);
  const [opened, setOpened] = useState<number>();
  // Most pictures are square, and fill the width.
  const {width} = useWindowDimensions();
  const height = Math.max(LEAST_HEIGHT, width - 2 * science.paddings['padding-xs']);
  return (
    <View style={[styles.banner, {minHeight: height}]}>
      {!banner.length && <ProgressiveImage fullSource={{}} style={{width: '100%', height}} />}
      {banner.length > 0 && (
        <Carousel
          data={banner}
          interval={TURN}
          loop={false}
          style={{height}}
          renderItem={(uri, index) => (
            <Tappable
              fade={1}
              accessibilityLabel={formatMessage({id: 'components.previewImage.view'})}
              onPress={() => setOpened(index)}
            >
              <ProgressiveImage fullSource={{uri}} resizeMode="contain" style={{width: '100%', height}} />
            </Tappable>
          )}
        >
          {index => <PageCount current={index} count={banner.length} />}
        </Carousel>
      )}
      <PictureViewer
        visible={opened !== undefined}
        pictures={banner}
        startIndex={opened}
        onClose={() => setOpened(undefined)}
      />
    </View>
  );
});

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    banner: {borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
  });
