import {useEffect, useRef} from 'react';
import {Animated, Easing, type StyleProp, type ViewStyle} from 'react-native';
import {Icons} from '@/components/kit';
import {onNativeDriver} from '@/components/nativeDriver';
import {science} from '@/components/theme';

type Props = {color?: string; size?: number; customStyle?: StyleProp<ViewStyle>};

/** A small turning mark: something is under way. */
export function LoadingIcon({color = science.fonts.black4, size = 14, customStyle}: Props) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 800,
        easing: Easing.ease,
        isInteraction: false,
        useNativeDriver: onNativeDriver,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);

  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '360deg']});
  return (
    <Animated.View testID="waiting" style={[{transform: [{rotate}]}, customStyle]}>
      <Icons name="loading2" size={size} color={color} />
    </Animated.View>
  );
}
