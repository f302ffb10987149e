import {StyleSheet, Text, View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {type Theme, useStyles} from '@/components/theme';
import {circumference} from './circumference';
import type {ProgressProps} from './types';

/** How much of its box the drawing fills, so that thick strokes are not cut off. */
const SCALE = 0.9;

type Props = ProgressProps & Required<Pick<ProgressProps, 'width' | 'strokeWidth'>> & {isHalf: boolean};

/** A full circle that fills from the top, or a half one that fills from its left end. */
export function Arc(props: Props) {
  const styles = useStyles(createStyles);
  const {isHalf, percent, showInfo, strokeColor, strokeWidth, trailColor, width} = props;
  const share = Array.isArray(percent) ? percent[0] : (percent ?? 0);
  const whole = circumference(width);
  const dash = isHalf ? whole / 2 : whole;
  const middle = width / 2;
  const circle = {
    cx: middle,
    cy: middle,
    r: middle,
    fill: 'none',
    strokeWidth,
    strokeLinecap: 'round' as const,
    strokeDasharray: isHalf ? [dash, whole] : [dash],
    transform: `translate(${middle} ${middle}) rotate(${isHalf ? -180 : -90}) scale(${SCALE}) translate(${-middle} ${-middle})`,
  };
  return (
    <View style={[styles.box, isHalf && styles.half, {width, height: isHalf ? middle + 5 : width}]}>
      <Svg width={width} height={width} style={styles.drawing}>
        <Circle {...circle} stroke={trailColor} />
        {/* A stroke of no length would still show its round ends. */}
        {share > 0 && (
          <Circle
            {...circle}
            stroke={Array.isArray(strokeColor) ? strokeColor[0] : strokeColor}
            strokeDashoffset={(1 - Math.min(share, 100) / 100) * dash}
          />
        )}
      </Svg>
      {showInfo &&
        (props.customRenderText ?? (
          <Text
            allowFontScaling={false}
            style={[styles.info, {fontSize: Math.floor(width * 0.28)}, props.customTextStyle]}
          >
            {share}%
          </Text>
        ))}
    </View>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    box: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden'},
    half: {justifyContent: 'flex-end'},
    drawing: {position: 'absolute', top: 0, left: 0},
    info: {fontWeight: '500', color: fonts.black1},
  });
