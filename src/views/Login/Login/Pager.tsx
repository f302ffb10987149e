import {Children, type ReactNode, useEffect, useRef, useState} from 'react';
import {Platform, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {spacing} from '@/components/theme';

type Props = {
  index: number;
  /** Told when a swipe has brought another page into view. */
  onChange: (index: number) => void;
  children: ReactNode;
};

/** Pages side by side. Those out of view keep what was typed, but take no keys and are not spoken. */
export function Pager({index, onChange, children}: Props) {
  const scroll = useRef<ScrollView>(null);
  // None while another page of the app covers this one in a browser, which then forgets how far it was scrolled.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const shown = useRef(index);
  /** Whether a finger, or a wheel, moves the pages. They also report our own slides, and a browser's that hides them. */
  const isSwiped = useRef(false);
  const swipe = () => {
    isSwiped.current = true;
  };
  const pages = Children.toArray(children);

  useEffect(() => {
    isSwiped.current = false;
    if (!width) return;
    scroll.current?.scrollTo({x: index * width, animated: shown.current !== index});
    shown.current = index;
  }, [index, width]);

  function onScroll(x: number) {
    if (!isSwiped.current || !width) return;
    const page = Math.round(x / width);
    const hasArrived = Math.abs(x - page * width) < 1;
    if (!hasArrived || page === shown.current) return;
    shown.current = page;
    onChange(page);
  }

  return (
    <ScrollView
      ref={scroll}
      horizontal
      pagingEnabled
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onScrollBeginDrag={swipe}
      // Browsers tell of no drag.
      onTouchMove={swipe}
      {...{onWheel: swipe}}
      onScroll={({nativeEvent}) => onScroll(nativeEvent.contentOffset.x)}
      style={styles.pager}
    >
      {pages.map((page, position) => (
        <View
          // The pages never change their places.
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          key={position}
          ref={node => setInert(node, position !== index)}
          aria-hidden={position !== index}
          style={[styles.page, {width}]}
        >
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

/** Keeps a browser's tab key from wandering into a page out of view. */
function setInert(node: unknown, isInert: boolean) {
  if (node && Platform.OS === 'web') (node as HTMLElement).inert = isInert;
}

const MARGIN = spacing['margin-l'];

// A swipe moves the whole width of the screen, so that two forms never touch.
const styles = StyleSheet.create({
  pager: {flexGrow: 0, marginHorizontal: -MARGIN},
  page: {paddingHorizontal: MARGIN},
});
