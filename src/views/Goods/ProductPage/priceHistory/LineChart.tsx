/*
 * Draws values as a line over a round scale and tells the value under a finger. The scale and the
 * labelled places come from plot.ts, while the width is measured by onLayout, so nothing is drawn
 * in the first render. `place` and `level` turn an index and a value into coordinates, and `touch`
 * goes the other way, from a coordinate to an index. That index is the state behind the circle and
 * the tip.
 */
import {useState} from 'react';
import {type GestureResponderEvent, StyleSheet, Text, View} from 'react-native';
import Svg, {Circle, G, Line, Polyline, Text as SvgText} from 'react-native-svg';
import {science, type Theme, useStyles} from '@/components/theme';
import {type ChartPoint, labelledPlaces, scaleOf} from './plot';

type Props = {
  points: ChartPoint[];
  height: number;
  color?: string;
  /** Names the values, above their scale. */
  unit?: string;
  /** What is said of the point under the finger. */
  tip: (point: ChartPoint, index: number) => string;
};

/**
 * Space around the plot: the scale's numbers stand on the left, the unit above and the labels
 * below. ROOM_OF_LABEL is the width reckoned for a label: a chart 360 wide has room for floor(316
 * / 52) = 6 of them.
 */
const LEFT = 44;
const RIGHT = 16;
const TOP = 28;
const BOTTOM = 28;
const ROOM_OF_LABEL = 52;

/** How a value went, as a line. A finger on it reads single points. */
export function LineChart({points, height, color = science.colors.promotion, unit, tip}: Props) {
  const styles = useStyles(createStyles);
  const [width, setWidth] = useState(0);
  const [touched, setTouched] = useState<number>();

  const scale = scaleOf(points.map(({value}) => value));
  // These are the ends of the scale, not of the data: 9.2 to 12.6 gives 9 and 13. A scale of real
  // points has two values at least, so `level` does not divide by zero. Without points both are
  // undefined, but then nothing is drawn.
  const [low, high] = [scale[0], scale[scale.length - 1]];
  // Points stand in the middle of equal slots. With a width of 360 and three points the slots are
  // 100 wide, and the points lie at 94, 194 and 294.
  const place = (index: number) =>
    LEFT + ((width - LEFT - RIGHT) * (index + 0.5)) / Math.max(1, points.length);
  // The y axis of SVG runs downwards, hence `high - value`. At a height of 250 and a scale from 9
  // to 13, the value 11 lies at 28 + 194 * 2 / 4 = 125.
  const level = (value: number) => TOP + ((height - TOP - BOTTOM) * (high - value)) / (high - low);

  function touch({nativeEvent}: GestureResponderEvent) {
    // Finds the slot under the finger, with the same margins as `place`. At a width of 360 and
    // three points, x = 200 gives 0.52, then 1.56, so index 1. A finger in the margins is held to
    // the first or last point.
    const share = (nativeEvent.locationX - LEFT) / (width - LEFT - RIGHT);
    setTouched(Math.min(points.length - 1, Math.max(0, Math.floor(share * points.length))));
  }

  // Compared with undefined because 0 is a valid index. No release handler clears it, so the last
  // point read stays marked.
  const pointed = touched === undefined ? undefined : points[touched];
  const label = {fontSize: 10, fill: science.fonts.black3};
  // A single point makes no visible line, so it gets its circle without a touch. The tip stands on
  // the side away from the point, so as not to cover it.
  return (
    <View
      style={{height}}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderGrant={touch}
      onResponderMove={touch}
    >
      {width > 0 && points.length > 0 && (
        <Svg width={width} height={height} style={styles.drawing}>
          {Boolean(unit) && (
            <SvgText x={4} y={14} {...label}>
              {unit}
            </SvgText>
          )}
          {scale.map(value => (
            <G key={value}>
              <Line
                x1={LEFT}
                x2={width - RIGHT}
                y1={level(value)}
                y2={level(value)}
                stroke={science.colors.border}
              />
              <SvgText x={LEFT - 6} y={level(value) + 4} textAnchor="end" {...label}>
                {value}
              </SvgText>
            </G>
          ))}
          {labelledPlaces(points.length, Math.floor((width - LEFT) / ROOM_OF_LABEL)).map(index => (
            <SvgText key={index} x={place(index)} y={height - 8} textAnchor="middle" {...label}>
              {points[index].label}
            </SvgText>
          ))}
          <Polyline
            points={points.map(({value}, index) => `${place(index)},${level(value)}`).join(' ')}
            fill="none"
            stroke={color}
            strokeWidth={2}
            strokeLinejoin="round"
          />
          {(points.length === 1 || pointed) && (
            <Circle cx={place(touched ?? 0)} cy={level((pointed ?? points[0]).value)} r={4} fill={color} />
          )}
        </Svg>
      )}
      {pointed && touched !== undefined && (
        <View style={[styles.tip, place(touched) > width / 2 ? {left: LEFT} : {right: RIGHT}]}>
          <Text style={styles.tipText}>{tip(pointed, touched)}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The tip lets touches through as well, since locationX is measured from the element that is
 * touched.
 */
const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    // The finger is measured against the whole chart, not against the line that it meets.
    drawing: {pointerEvents: 'none'},
    tip: {
      position: 'absolute',
      top: TOP,
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: 'rgba(0, 0, 0, 0.79)',
      pointerEvents: 'none',
    },
    tipText: {fontSize: 12, lineHeight: 18, color: '#FFFFFF'},
  });
