import Svg, {Circle, G, Mask, Path, Rect} from 'react-native-svg';
import {science} from '@/components/theme';

/** Radio waves, struck through. */
export function NoNetworkIcon() {
  return (
    <Svg
      width={100}
      height={100}
      viewBox="0 0 100 100"
      fill="none"
      stroke={science.colors.line}
      strokeWidth={6}
      strokeLinecap="round"
    >
      <Mask id="beside-the-stroke" maskUnits="userSpaceOnUse">
        <Rect width={100} height={100} fill="#FFFFFF" stroke="none" />
        <Path d="M22 18 78 90" stroke="#000000" strokeWidth={14} />
      </Mask>
      <G mask="url(#beside-the-stroke)">
        <Path d="M14 42a52 52 0 0 1 72 0M27 56a33 33 0 0 1 46 0M39 69a16 16 0 0 1 22 0" />
        <Circle cx={50} cy={81} r={3} fill={science.colors.line} />
      </G>
      <Path d="M22 18 78 90" />
    </Svg>
  );
}
