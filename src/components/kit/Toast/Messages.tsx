/*
 * Draws the toast messages it is given, grouped into one column for each place, and fades each
 * bubble in and out. It only shows the list: the fade changes opacity and never removes a message,
 * so the owner of the list has to drop it when its time is up.
 */
import {useEffect, useRef} from 'react';
import {Animated, StyleSheet, Text, View} from 'react-native';
import {onNativeDriver} from '@/components/nativeDriver';

/** In the middle, at a distance from the top, or at the usual place, which no keyboard covers. */
export type Place = 'default' | 'center' | number;

export type Message = {
  id: number;
  text: string;
  place: Place;
  /** 0 stays until it is hidden. */
  seconds: number;
  /**
   * Kept for the owner of the list; the bubble runs its own animation and does not read it.
   */
  timer: ReturnType<typeof setTimeout> | undefined;
};

const FADE = 150;

function Bubble({text, seconds, place}: Message) {
  // Lives as long as the bubble. Because bubbles are keyed by message id, redrawing the list does
  // not restart a fade.
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {toValue, duration: FADE, useNativeDriver: onNativeDriver});
    // Both fades count towards the time on screen: 2 seconds are 150 + 1700 + 150 ms. Below 0.3
    // seconds the pause would be negative, so it is held at 0. With 0 seconds the bubble fades in
    // and stays.
    const run =
      seconds > 0
        ? Animated.sequence([fade(1), Animated.delay(Math.max(0, seconds * 1000 - 2 * FADE)), fade(0)])
        : fade(1);
    run.start();
    return () => run.stop();
  }, [opacity, seconds]);
  return (
    <Animated.View
      role="alert"
      accessibilityLiveRegion="polite"
      style={[styles.bubble, place === 'center' && styles.centerBubble, {opacity}]}
    >
      <Text allowFontScaling={false} style={styles.text}>
        {text}
      </Text>
    </Animated.View>
  );
}

/** The messages on screen; those at one place stand below each other. */
export function Messages({messages}: {messages: Message[]}) {
  // A Set keeps first appearance order and drops repeats, so each place gets one column with a
  // unique key.
  const places = [...new Set(messages.map(({place}) => place))];
  return places.map(place => (
    <View
      key={place}
      style={[
        styles.column,
        place === 'center' && styles.center,
        place === 'default' && styles.usual,
        typeof place === 'number' && {top: place},
      ]}
    >
      {messages
        .filter(message => message.place === place)
        .map(message => (
          <Bubble key={message.id} {...message} />
        ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    left: 32,
    right: 32,
    // Above every dialog.
    zIndex: 1000,
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'none',
  },
  usual: {top: '36%'},
  center: {top: 0, bottom: 0, justifyContent: 'center'},
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.82)',
  },
  centerBubble: {backgroundColor: '#444444'},
  text: {color: '#FFFFFF', fontSize: 14, lineHeight: 20, textAlign: 'center'},
});
