import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {TemplateBanner} from '@/api/types/template';
import {Carousel} from '@/components/Carousel';
import {XSize} from '@/components/kit';
import {PreviewImage} from '@/components/PreviewImage';
import {Tappable} from '@/components/Tappable';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {type HomeKind, useTemplateLinks} from './links';

/** Grows with the screen, so that the pictures keep their sides on a small phone. */
const HEIGHT = XSize(120);
const TURN = 5000;

type Props = {home: HomeKind; banners?: TemplateBanner[]; isLoading: boolean; isShown?: boolean};

/** The strip of pictures that turns by itself. */
export const AdvertBanner = memo(function AdvertBanner({home, banners, isLoading, isShown = true}: Props) {
  const styles = useStyles(createStyles);
  const open = useTemplateLinks(home, 'banner');
  const firstWidth = useWindowDimensions().width - 2 * spacing['margin-xs'];
  if (!banners?.length) return isLoading ? <View style={styles.card} /> : null;
  if (!isShown) return null;
  return (
    <Carousel
      data={banners}
      interval={TURN}
      firstWidth={firstWidth}
      style={styles.card}
      renderItem={(banner, index) => (
        <Tappable
          accessibilityRole="link"
          accessibilityLabel={`${index + 1}/${banners.length}`}
          onPress={() => open(banner)}
          style={styles.slide}
        >
          <PreviewImage source={banner.img} width="100%" height={HEIGHT} borderRadius={0} />
        </Tappable>
      )}
    >
      {index => (
        <View style={styles.count}>
          <Text allowFontScaling={false} style={styles.total}>
            <Text style={styles.current}>{index + 1}</Text>/{banners.length}
          </Text>
        </View>
      )}
    </Carousel>
  );
});

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    card: {
      height: HEIGHT,
      marginHorizontal: margins['margin-xs'],
      marginTop: margins['margin-xs'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    slide: {backgroundColor: colors.skeletonColor},
    count: {
      position: 'absolute',
      right: 12,
      bottom: 12,
      width: 40,
      height: 16,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.4)',
      pointerEvents: 'none',
    },
    current: {color: '#FFFFFF'},
    total: {fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.5)'},
  });
