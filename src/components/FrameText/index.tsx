import {Text, type TextProps} from 'react-native';
import {FRAME_GROWTH} from '@/components/theme';

/** Text of the app's frame: titles, tabs, buttons, names under icons. Their places have no room for letters of twice the size. */
export const FrameText = (props: TextProps) => <Text maxFontSizeMultiplier={FRAME_GROWTH} {...props} />;
