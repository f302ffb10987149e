import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Carousel} from '@/components/Carousel';
import {PictureViewer} from '@/components/PictureViewer';
import {ProgressiveImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

const HEIGHT = 359;
const TURN = 3000;

/** The pictures of the goods. A tap opens them in the full screen. */
export function DetailBanner({banner}: {banner: string[]}) {
  const styles = useStyles(createStyles);
  const [opened, setOpened] = useState<number>();
  return (
    <View style={styles.banner}>
      {banner.length > 0 && (
        <Carousel
          data={banner}
          interval={TURN}
          loop={false}
          style={styles.carousel}
          renderItem={(uri, index) => (
            <Tappable
              fade={1}
              accessibilityLabel={formatMessage({id: 'components.previewImage.view'})}
              onPress={() => setOpened(index)}
            >
              <ProgressiveImage fullSource={{uri}} resizeMode="contain" style={styles.picture} />
            </Tappable>
          )}
        >
          {index => (
            <View style={styles.place}>
              <Text style={styles.placeText}>
                {index + 1}
                <Text style={styles.count}>/{banner.length}</Text>
              </Text>
            </View>
          )}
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
}

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    banner: {minHeight: HEIGHT, backgroundColor: colors.background},
    carousel: {height: HEIGHT},
    picture: {width: '100%', height: HEIGHT},
    place: {
      position: 'absolute',
      right: paddings['padding-s'],
      bottom: paddings['padding-s'],
      minWidth: 40,
      height: 16,
      paddingHorizontal: paddings['padding-xs'],
      alignItems: 'center',
      borderRadius: 8,
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
    },
    placeText: {fontSize: 12, lineHeight: 16, color: '#FFFFFF'},
    count: {color: 'rgba(255, 255, 255, 0.7)'},
  });
