/*
 * Tracks touches on the frame around the scrolled content and turns a downward pull at the top
 * into the height of a header. Letting go past the threshold calls the refresh handler, and the
 * refreshing flag then holds the header open until the reload ends.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Spinner} from '../Spinner';
import type {PullHeaderProps} from './PullHeader';

const OPEN = 56;

/** A browser has no pull-to-refresh of its own: this header opens above the content as the finger pulls it down. */
export function PullHeader({refreshing, onRefresh, headerStyle, style, children}: PullHeaderProps) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  // The listeners are attached once, on mount, and would keep calling the first render's handler;
  // the ref gives them the latest one.
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  useEffect(() => {
    const node = frame.current as unknown as HTMLElement;
    let start: number | undefined;
    let distance = 0;
    const begin = (event: TouchEvent) => {
      // The scrolled content follows the header, so it is the last child. A touch that starts
      // further down leaves start undefined, and its moves are ignored.
      const isAtTop = (node.lastElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop ? event.touches[0].clientY : undefined;
      distance = 0;
    };
    const move = (event: TouchEvent) => {
      if (start === undefined) return;
      // The header follows at half the finger's speed: 112 pixels of travel give 56, just enough
      // to refresh. An upward move gives 0 and stays an ordinary scroll.
      distance = Math.max(0, (event.touches[0].clientY - start) / 2);
      if (distance > 0 && event.cancelable) event.preventDefault();
      setPulled(Math.min(distance, 2 * OPEN));
    };
    const end = () => {
      if (start !== undefined && distance >= OPEN) refresh.current?.();
      start = undefined;
      setPulled(0);
    };
    node.addEventListener('touchstart', begin, {passive: true});
    // The browser ignores preventDefault in a passive listener, so this one must not be passive.
    node.addEventListener('touchmove', move, {passive: false});
    node.addEventListener('touchend', end);
    node.addEventListener('touchcancel', end);
    return () => {
      node.removeEventListener('touchstart', begin);
      node.removeEventListener('touchmove', move);
      node.removeEventListener('touchend', end);
      node.removeEventListener('touchcancel', end);
    };
  }, []);

  // A pull of 80 during a reload shows 80, and letting go falls back to 56 rather than 0.
  const height = Math.max(pulled, refreshing ? OPEN : 0);
  return (
    <View ref={frame} style={[styles.frame, style]}>
      <View style={[styles.header, headerStyle, {height}]}>
        {height > 0 && <Spinner animating={refreshing || pulled >= OPEN} hidesWhenStopped={false} />}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {flexGrow: 1, flexShrink: 1, overflow: 'hidden'},
  header: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
});
