import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  /** What is left of it while it is pressed, 0 to 1. Small things need more of a change to be seen. */
  fade?: number;
  children?: ReactNode;
};

/** Whatever can be tapped: it answers the finger by fading, and is spoken as a button unless it has another role. */
export const Tappable = ({style, fade = 0.8, ...rest}: Props) => (
  <Pressable
    accessibilityRole="button"
    {...rest}
    style={({pressed}) => (pressed ? [style, {opacity: fade}] : style)}
  />
);
