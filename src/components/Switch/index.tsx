import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, Easing, Pressable, View} from 'react-native';
import {onNativeDriver} from '@/components/nativeDriver';
import {useStyles} from '@/components/theme';
import {useFollowing} from '@/services/useFollowing';
import createStyles, {KNOB, TRACK} from './styles';

type Props = {
  /** With this property the owner holds the state, and the switch only asks for a change. */
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  /** Labels inside the track, shown only when both are given. */
  openNode?: ReactNode;
  closeNode?: ReactNode;
  accessibilityLabel?: string;
};

/** Turns something on and off. */
export function Switch(props: Props) {
  const {checked = false, onChange, disabled = false, openNode, closeNode, accessibilityLabel} = props;
  const styles = useStyles(createStyles);
  const isOwned = 'checked' in props;
  const [isOn, setIsOn] = useFollowing(checked);

  const position = useRef(new Animated.Value(isOn ? 1 : 0)).current;
  const [trackWidth, setTrackWidth] = useState(TRACK.width);
  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: isOn ? 1 : 0,
      duration: 150,
      easing: Easing.linear,
      useNativeDriver: onNativeDriver,
    });
    slide.start();
    return () => slide.stop();
  }, [isOn, position]);

  function press() {
    onChange?.(!isOn);
    if (!isOwned || !onChange) setIsOn(!isOn);
  }

  const translateX = position.interpolate({inputRange: [0, 1], outputRange: [0, trackWidth - KNOB - 4]});
  return (
    <Pressable
      accessibilityRole="switch"
      aria-checked={isOn}
      aria-disabled={disabled}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={11}
      onPress={press}
      onLayout={({nativeEvent}) => setTrackWidth(nativeEvent.layout.width || TRACK.width)}
      style={[styles.track, isOn && styles.on, disabled && styles.disabled]}
    >
      {Boolean(openNode && closeNode) && (
        <View style={isOn ? styles.openLabel : styles.closeLabel}>{isOn ? openNode : closeNode}</View>
      )}
      <Animated.View style={[styles.knob, {transform: [{translateX}]}]} />
    </Pressable>
  );
}
