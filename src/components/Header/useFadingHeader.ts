import {useCallback, useRef, useState} from 'react';
import {Animated, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';

/**
 * For a `transparent` header that fades in as the page scrolls: `fade` is the distance from which on it stands fully, or
 * a function outside of the page that gives its opacity. The page draws it while `isShown`: unseen, it must take neither
 * the taps beneath it nor the colour of the clock.
 */
export function useFadingHeader(fade: number | ((offset: number) => number)) {
  const opacity = useRef(new Animated.Value(0)).current;
  const [isShown, setIsShown] = useState(false);
  const shown = useRef(0);
  const onScroll = useCallback(
    ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
      const offset = nativeEvent.contentOffset.y;
      const next = typeof fade === 'number' ? Math.max(0, Math.min(offset / fade, 1)) : fade(offset);
      // Most of the way nothing changes, and then nothing is drawn: what is being built would have to begin anew.
      if (next !== shown.current) {
        opacity.setValue(next);
        setIsShown(next > 0);
      }
      shown.current = next;
    },
    [opacity, fade],
  );
  return {onScroll, isShown, style: {opacity}};
}
