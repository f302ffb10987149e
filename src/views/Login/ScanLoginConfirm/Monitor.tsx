import Svg, {Defs, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

/** The computer that is about to be logged in. */
export function Monitor() {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160">
      <Defs>
        <LinearGradient id="metal" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#D4D1D1" />
          <Stop offset="1" stopColor="#979797" />
        </LinearGradient>
      </Defs>
      <Rect x={12} y={24} width={136} height={88} rx={8} fill="url(#metal)" />
      <Rect x={20} y={32} width={120} height={72} rx={3} fill="#FFFFFF" />
      <Path d="M68 112h24l4 20H64z" fill="url(#metal)" />
      <Rect x={48} y={130} width={64} height={6} rx={3} fill="#979797" />
    </Svg>
  );
}
