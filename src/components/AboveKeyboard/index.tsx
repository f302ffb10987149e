import {type ReactNode, useCallback, useContext, useEffect, useMemo, useRef, useState} from 'react';
import {Keyboard, type KeyboardMetrics, View, type ViewProps} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

type Props = ViewProps & {
  /** False while nothing of the content shows. */
  isActive?: boolean;
  children?: ReactNode;
};

/**
 * Keeps its content above the phone's keyboard: the app draws behind the phone's bars, where Android doesn't shrink the
 * window. What the keyboard covers of this view becomes its padding, so its lower edge has to stand by itself
 * (`flex: 1`, `inset: 0`).
 */
export function AboveKeyboard({isActive = true, style, onLayout, children, ...rest}: Props) {
  const frame = useRef<View>(null);
  const keyboardTop = useRef<number>(undefined);
  const [covered, setCovered] = useState(0);

  const measure = useCallback(() => {
    const top = keyboardTop.current;
    if (top === undefined) return;
    // `measureInWindow` would leave out the phone's upper bar, from whose top the keyboard is counted.
    frame.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
      if (keyboardTop.current === top) setCovered(Math.max(0, pageY + height - top));
    });
  }, []);

  useEffect(() => {
    if (!isActive) return;
    const show = ({screenY}: KeyboardMetrics) => {
      keyboardTop.current = screenY;
      measure();
    };
    // What the phone tells of a hidden keyboard isn't its height.
    const hide = () => {
      keyboardTop.current = undefined;
      setCovered(0);
    };
    // A browser knows no keyboard.
    const open = Keyboard.metrics?.();
    if (open) show(open);
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', event => show(event.endCoordinates)),
      Keyboard.addListener('keyboardDidHide', hide),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      hide();
    };
  }, [isActive, measure]);

  // The keyboard lies over the phone's lower bar, which then needs no room of its own.
  const insets = useContext(SafeAreaInsetsContext);
  const within = useMemo(
    () => insets && {...insets, bottom: Math.max(0, insets.bottom - covered)},
    [insets, covered],
  );
  return (
    <View
      {...rest}
      ref={frame}
      onLayout={event => {
        // Where something around it makes room, too, the frame gets smaller and less of it is covered.
        measure();
        onLayout?.(event);
      }}
      style={[style, covered > 0 && {paddingBottom: covered}]}
    >
      <SafeAreaInsetsContext value={within}>{children}</SafeAreaInsetsContext>
    </View>
  );
}
