import {View} from 'react-native';
import Svg, {Defs, LinearGradient, Stop, Text as SvgText} from 'react-native-svg';

const WIDTH = 272;
const SIZE = 20;

/** About how many letters' widths a text takes; Latin letters take half of a Chinese one. */
const lengthOf = (text: string) => [...text].reduce((sum, letter) => sum + (letter > '\u02ff' ? 1 : 0.58), 0);

/** The title of the red packet, its letters filled from orange to red. A long one is written smaller. */
export function PopupTitle({children}: {children: string}) {
  const fontSize = Math.min(SIZE, WIDTH / lengthOf(children));
  return (
    <View accessible accessibilityRole="header" accessibilityLabel={children}>
      <Svg width={WIDTH} height={24}>
        <Defs>
          <LinearGradient id="coupon-title" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#FB9332" />
            <Stop offset="1" stopColor="#DC3A0B" />
          </LinearGradient>
        </Defs>
        <SvgText
          x={WIDTH / 2}
          y={19}
          fontSize={fontSize}
          fontWeight="bold"
          textAnchor="middle"
          fill="url(#coupon-title)"
        >
          {children}
        </SvgText>
      </Svg>
    </View>
  );
}
