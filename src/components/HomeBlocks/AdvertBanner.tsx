/*
 * Shows a template's banners in a self-turning carousel, where a tap on a picture opens its link
 * and a counter tells the place in the row. Loading, empty and hidden states are settled first, so
 * the carousel is mounted only with something to show.
 */
import {memo} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {TemplateBanner} from '@/api/types/template';
import {Carousel} from '@/components/Carousel';
import {PageCount} from '@/components/Carousel/PageCount';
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
  // Matches the width of `card`, which has this margin on both sides: with a margin of 8, a window
  // of 360 leaves 344. Change the two together.
  const firstWidth = useWindowDimensions().width - 2 * spacing['margin-xs'];
  // While loading, an empty card of the same height keeps the place, so the blocks below do not
  // jump. An empty list that has finished loading takes no room.
  if (!banners?.length) return isLoading ? <View style={styles.card} /> : null;
  // Stands after the hooks, which must run on every render.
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
      {index => <PageCount current={index} count={banners.length} />}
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
  });
