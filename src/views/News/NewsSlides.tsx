import {type ReactNode, useCallback} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native';
import type {NewsRecord} from '@/api/types/content';
import {Carousel} from '@/components/Carousel';
import {Tappable} from '@/components/Tappable';
import {spacing, type Theme, useStyles} from '@/components/theme';
import {useOpenNews} from '@/services/useOpenNews';

type Props = {
  news: NewsRecord[];
  /** Milliseconds from one slide to the next. */
  interval: number;
  loop?: boolean;
  style: StyleProp<ViewStyle>;
  /** Draws what fills a slide. */
  slide: (news: NewsRecord) => ReactNode;
  /** The dots stand on the pictures. */
  isOnPicture?: boolean;
};

/** News that the operator shows off, one slide each, with a dot for each of several. */
export function NewsSlides({news, interval, loop = false, style, slide, isOnPicture = false}: Props) {
  const styles = useStyles(createStyles);
  const open = useOpenNews();
  const firstWidth = useWindowDimensions().width - 2 * spacing['margin-s'];
  const drawSlide = useCallback(
    (entry: NewsRecord) => (
      <Tappable accessibilityRole="link" accessibilityLabel={entry.title} onPress={() => open(entry)}>
        {slide(entry)}
      </Tappable>
    ),
    [open, slide],
  );
  if (!news.length) return null;
  return (
    <Carousel
      data={news}
      renderItem={drawSlide}
      interval={interval}
      loop={loop}
      firstWidth={firstWidth}
      style={[styles.slides, style]}
    >
      {shown =>
        news.length > 1 && (
          <View style={[styles.dots, isOnPicture && styles.onPicture]}>
            {news.map(({id}, place) => (
              <View
                key={id}
                style={[
                  styles.dot,
                  isOnPicture && styles.lightDot,
                  place === shown && styles.shown,
                  place === shown && isOnPicture && styles.lightShown,
                ]}
              />
            ))}
          </View>
        )
      }
    </Carousel>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    slides: {margin: margins['margin-s'], borderRadius: 8},
    dots: {
      position: 'absolute',
      bottom: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: 4,
      pointerEvents: 'none',
    },
    onPicture: {bottom: 12, left: 12, justifyContent: 'flex-start'},
    dot: {width: 4, height: 4, borderRadius: 2, backgroundColor: colors.line},
    shown: {width: 12, backgroundColor: colors.primary},
    lightDot: {backgroundColor: 'rgba(255, 255, 255, 0.5)'},
    lightShown: {backgroundColor: '#FFFFFF'},
  });
