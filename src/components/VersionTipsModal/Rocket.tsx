import Svg, {Circle, Defs, LinearGradient, Path, Rect, Stop} from 'react-native-svg';

/** A rocket on its way up: the picture of a new version. */
export function Rocket() {
  return (
    <Svg width="100%" height={132} viewBox="0 0 280 132" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#00C4A7" />
          <Stop offset="1" stopColor="#00A98F" />
        </LinearGradient>
      </Defs>
      <Rect width={280} height={132} fill="url(#sky)" />
      <Circle cx={44} cy={36} r={3} fill="#FFFFFF" opacity={0.6} />
      <Circle cx={78} cy={78} r={2} fill="#FFFFFF" opacity={0.6} />
      <Circle cx={214} cy={30} r={2} fill="#FFFFFF" opacity={0.6} />
      <Circle cx={240} cy={70} r={3} fill="#FFFFFF" opacity={0.6} />
      <Path
        d="M0 132c14-22 38-26 54-16 10-16 38-18 50-2 14-12 34-10 42 2 12-16 42-14 52 2 16-12 50-8 82 14z"
        fill="#FFFFFF"
      />
      <Path d="M128 86 112 102v-20l14-16zM152 86l16 16v-20l-14-16z" fill="#FFD166" />
      <Path d="M140 18c14 12 20 28 16 68h-32c-4-40 2-56 16-68z" fill="#FFFFFF" />
      <Circle cx={140} cy={54} r={8} fill="#00A98F" />
      <Path d="M132 88h16l-8 22z" fill="#FF991F" />
    </Svg>
  );
}
