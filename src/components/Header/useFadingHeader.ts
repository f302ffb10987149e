import {useCallback, useRef, useState} from 'react';
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

/**
 * For a `transparent` header that fades in as the page scrolls, and stands fully from `distance` on. The page draws it
 * while `isShown`: unseen, it must take neither the taps beneath it nor the colour of the clock.
 */
export function useFadingHeader(distance: number) {
  const opacity = useRef(new Animated.Value(0)).current;
  const [isShown, setIsShown] = useState(false);
  const shown = useRef(0);
  const onScroll = useCallback(
    ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      const next = Math.max(0, Math.min(nativeEvent.contentOffset.y / distance, 1));
      // A header that stands fully is not drawn again with every step of the scroll.
      if (next !== shown.current) {
        opacity.setValue(next);
        setIsShown(next > 0);
      }
      shown.current = next;
    },
    [opacity, distance],
  );
  return {onScroll, isShown, style: {opacity}};
}
