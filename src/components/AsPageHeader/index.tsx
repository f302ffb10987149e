import {type ReactNode, useRef} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {TextOr} from '@/components/TextOr';
import {FRAME_GROWTH, science, type Theme, useStyles} from '@/components/theme';

type Props = {
  title?: string;
  /** A short text at the right of the title. */
  extra?: ReactNode;
  /** In place of the large title; the small one that comes with scrolling stays. */
  customRenderTitle?: ReactNode;
  /** The cards of the page. */
  children?: ReactNode;
};

/** So far the page has scrolled when its title stands in the bar. */
const FADE = 140;

/** The frame of an after-sale page: cards that reach into a coloured head. A `BottomBar` stands behind it. */
export function AsPageHeader({title = '', extra, customRenderTitle, children}: Props) {
  const styles = useStyles(createStyles);
  const scrolled = useRef(new Animated.Value(0)).current;
  const opacity = scrolled.interpolate({inputRange: [0, FADE], outputRange: [0, 1], extrapolate: 'clamp'});
  return (
    <Page
      backgroundColor={science.colors.primary}
      title={
        <Animated.Text
          aria-hidden
          numberOfLines={1}
          maxFontSizeMultiplier={FRAME_GROWTH}
          style={[styles.smallTitle, {opacity}]}
        >
          {title}
        </Animated.Text>
      }
    >
      <InputScrollView
        scrollProps={{
          scrollEventThrottle: 16,
          onScroll: Animated.event([{nativeEvent: {contentOffset: {y: scrolled}}}], {useNativeDriver: false}),
        }}
      >
        <View style={styles.head}>
          {customRenderTitle ?? (
            <FrameText accessibilityRole="header" style={styles.title}>
              {title}
            </FrameText>
          )}
          <TextOr style={styles.extra}>{extra}</TextOr>
        </View>
        <View style={styles.cards}>{children}</View>
      </InputScrollView>
    </Page>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    smallTitle: {flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: '#FFFFFF'},
    head: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: margins['margin-s'],
      rowGap: margins['margin-xxs'],
      // Leaves no line of the page's ground below the bar.
      marginTop: -1,
      padding: paddings['padding-s'],
      paddingBottom: 40,
      backgroundColor: colors.primary,
    },
    title: {flexShrink: 1, fontSize: 20, fontWeight: '600', color: '#FFFFFF'},
    extra: {flexShrink: 1, fontSize: 12, color: '#FFFFFF'},
    cards: {
      marginTop: -30,
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-xs'],
      paddingBottom: paddings['padding-m'],
    },
  });
