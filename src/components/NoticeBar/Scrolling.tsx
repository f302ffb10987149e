import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, Easing, ScrollView, StyleSheet} from 'react-native';
import {onNativeDriver} from '@/components/nativeDriver';

/** Blank room after the text, so that its end can be read. */
const GAP = 40;
/** Milliseconds for one unit of way. */
const PACE = 21.932;

/** Content that runs sideways, pass after pass, when it is wider than its box. */
export function Scrolling({delay, children}: {delay: number; children: ReactNode}) {
  const left = useRef(new Animated.Value(0)).current;
  const [boxWidth, setBoxWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const isWider = boxWidth > 0 && contentWidth - GAP > boxWidth;
  const way = contentWidth - boxWidth;

  useEffect(() => {
    left.setValue(0);
    if (!isWider) return;
    const step = (toValue: number, duration: number) =>
      Animated.timing(left, {
        toValue,
        duration,
        easing: Easing.linear,
        useNativeDriver: onNativeDriver,
        // Lists draw their next rows only when no interaction is under way, and this one would never end.
        isInteraction: false,
      });
    // The text stays at its end for a while and then begins anew.
    const passes = Animated.loop(
      Animated.sequence([Animated.delay(delay), step(0, 0), step(-way, way * PACE)]),
      {resetBeforeIteration: false},
    );
    passes.start();
    return () => passes.stop();
  }, [left, isWider, way, delay]);

  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      onLayout={({nativeEvent}) => setBoxWidth(old => nativeEvent.layout.width || old)}
      style={styles.box}
    >
      <Animated.View
        onLayout={({nativeEvent}) => setContentWidth(old => nativeEvent.layout.width || old)}
        style={[styles.content, {transform: [{translateX: left}]}]}
      >
        {children}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  box: {flexGrow: 1, flexShrink: 1},
  content: {paddingRight: GAP},
});
