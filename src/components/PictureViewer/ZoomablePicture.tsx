import {useMemo, useRef, useState} from 'react';
import {ActivityIndicator, Animated, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {Icons} from '@/components/kit';
import {onNativeDriver} from '@/components/nativeDriver';
import {Picture} from '@/components/Picture';
import {science} from '@/components/theme';

const LARGEST = 4;
const DOUBLE_TAP_ZOOM = 2.5;

type Props = {
  uri: string;
  width: number;
  height: number;
  onTap: () => void;
  onZoom: (isZoomed: boolean) => void;
};

type Place = {scale: number; x: number; y: number};

/** Keeps an enlarged picture over the screen: it cannot be pushed further than its own edge. */
export function withinScreen({scale, x, y}: Place, width: number, height: number): Place {
  const size = Math.min(Math.max(scale, 1), LARGEST);
  const held = (shift: number, length: number) => {
    const furthest = (length * (size - 1)) / 2;
    return Math.min(Math.max(shift, -furthest), furthest);
  };
  return {scale: size, x: held(x, width), y: held(y, height)};
}

/** One picture as large as the screen. Two fingers or a double tap enlarge it, one finger moves it. */
export function ZoomablePicture({uri, width, height, onTap, onZoom}: Props) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [isZoomed, setIsZoomed] = useState(false);
  const scale = useRef(new Animated.Value(1)).current;
  const shift = useRef(new Animated.ValueXY()).current;
  const rest = useRef<Place>({scale: 1, x: 0, y: 0});
  const latest = useRef({onTap, onZoom});
  latest.current = {onTap, onZoom};

  const gesture = useMemo(() => {
    let moving = rest.current;

    function follow(place: Place) {
      moving = withinScreen(place, width, height);
      scale.setValue(moving.scale);
      shift.setValue(moving);
    }
    function settle() {
      rest.current = moving;
      setIsZoomed(moving.scale > 1);
      latest.current.onZoom(moving.scale > 1);
    }
    function toggle() {
      moving = {scale: rest.current.scale > 1 ? 1 : DOUBLE_TAP_ZOOM, x: 0, y: 0};
      const spring = {useNativeDriver: onNativeDriver, bounciness: 0};
      Animated.parallel([
        Animated.spring(scale, {toValue: moving.scale, ...spring}),
        Animated.spring(shift, {toValue: {x: 0, y: 0}, ...spring}),
      ]).start();
      settle();
    }

    const pinch = Gesture.Pinch()
      .runOnJS(true)
      .onUpdate(event => follow({...rest.current, scale: rest.current.scale * event.scale}))
      .onEnd(settle);
    const drag = Gesture.Pan()
      .runOnJS(true)
      .enabled(isZoomed)
      .maxPointers(1)
      .onUpdate(event =>
        follow({
          scale: rest.current.scale,
          x: rest.current.x + event.translationX,
          y: rest.current.y + event.translationY,
        }),
      )
      .onEnd(settle);
    const doubleTap = Gesture.Tap().runOnJS(true).numberOfTaps(2).maxDelay(250).onEnd(toggle);
    const tap = Gesture.Tap()
      .withTestId('tap')
      .runOnJS(true)
      .onEnd(() => latest.current.onTap());
    return Gesture.Race(Gesture.Simultaneous(pinch, drag), Gesture.Exclusive(doubleTap, tap));
  }, [width, height, scale, shift, isZoomed]);

  return (
    <GestureDetector gesture={gesture} touchAction={isZoomed ? 'none' : 'pan-x'}>
      <View style={[styles.page, {width, height}]} testID="picture">
        <Animated.View style={[styles.picture, {transform: [...shift.getTranslateTransform(), {scale}]}]}>
          <Picture
            source={{uri}}
            contentFit="contain"
            onLoad={() => setState('ready')}
            onError={() => setState('failed')}
            style={styles.picture}
          />
        </Animated.View>
        {state === 'loading' && <ActivityIndicator color="#FFFFFF" style={styles.state} />}
        {state === 'failed' && (
          <Icons name="picture" size={64} color={science.fonts.black2} style={styles.state} />
        )}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  page: {overflow: 'hidden', alignItems: 'center', justifyContent: 'center'},
  picture: {width: '100%', height: '100%'},
  state: {position: 'absolute'},
});
