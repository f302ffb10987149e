import {type ReactNode, useEffect, useMemo, useRef, useState} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type Props<Item> = {
  data: Item[];
  /** Draws one slide; it fills the carousel. */
  renderItem: (item: Item, index: number) => ReactNode;
  /** Milliseconds after which it turns by itself. Without it, only a swipe turns it. */
  interval?: number;
  /** How wide it will be, where the page knows: then the slides stand from the first frame. */
  firstWidth?: number;
  /** After the last slide comes the first. */
  loop?: boolean;
  onChange?: (index: number) => void;
  /** What stands above the slides: dots, a count. */
  children?: (index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Slides side by side, one in view. */
export function Carousel<Item>({
  data,
  renderItem,
  interval,
  firstWidth = 0,
  loop = true,
  onChange,
  children,
  style,
}: Props<Item>) {
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(firstWidth);
  const [index, setIndex] = useState(0);
  const isHeld = useRef(false);
  const isEndless = loop && data.length > 1;
  const offset = isEndless ? 1 : 0;
  const count = data.length + 2 * offset;
  const shown = Math.min(index, Math.max(0, data.length - 1));

  useEffect(() => {
    if (!interval || !width || data.length < 2) return undefined;
    const timer = setInterval(() => {
      if (isHeld.current || (!isEndless && shown === data.length - 1)) return;
      scroll.current?.scrollTo({x: (shown + offset + 1) * width, animated: true});
    }, interval);
    return () => clearInterval(timer);
  }, [interval, width, data.length, isEndless, shown, offset]);

  useEffect(() => {
    if (width) scroll.current?.scrollTo({x: offset * width, animated: false});
  }, [width, offset]);

  // Turning the carousel draws its dots anew, not its slides.
  const slides = useMemo(() => {
    // An endless carousel has the last slide before the first and the first behind the last.
    const places = isEndless ? [data[data.length - 1], ...data, data[0]] : data;
    return places.map((item, place) => {
      const itsIndex = (place - offset + data.length) % data.length;
      const isCopy = place - offset !== itsIndex;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: the copies at the ends are told apart by their place alone
        <View key={place} aria-hidden={isCopy} style={[styles.slide, {width}]}>
          {renderItem(item, itsIndex)}
        </View>
      );
    });
  }, [data, renderItem, width, isEndless, offset]);

  function onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!width) return;
    const {x} = nativeEvent.contentOffset;
    const place = Math.round(x / width);
    // Settled on a copy at either end: go on from the slide itself, unseen.
    if (isEndless && Math.abs(x - place * width) < 1 && (place === 0 || place === count - 1)) {
      scroll.current?.scrollTo({x: (place === 0 ? data.length : 1) * width, animated: false});
    }
    const next = (place - offset + data.length) % data.length;
    if (next === shown) return;
    setIndex(next);
    onChange?.(next);
  }

  return (
    <View
      style={[styles.carousel, style]}
      // Under another page it has no width: its slides stay until the buyer is back.
      onLayout={({nativeEvent}) => setWidth(old => nativeEvent.layout.width || old)}
    >
      {width > 0 && (
        <ScrollView
          ref={scroll}
          horizontal
          pagingEnabled
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          contentOffset={{x: offset * width, y: 0}}
          onScroll={onScroll}
          onTouchStart={() => {
            isHeld.current = true;
          }}
          onTouchEnd={() => {
            isHeld.current = false;
          }}
          onTouchCancel={() => {
            isHeld.current = false;
          }}
        >
          {slides}
        </ScrollView>
      )}
      {children?.(shown)}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: {overflow: 'hidden'},
  slide: {height: '100%'},
});
