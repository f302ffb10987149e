import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import type {ProgressProps} from './types';

const clamped = (percent: number) => Math.min(Math.max(percent || 0, 0), 100);

/** A bar with one fill, or with several that start at the same end and lie over one another. */
export function Line(props: ProgressProps & Required<Pick<ProgressProps, 'strokeColor' | 'strokeWidth'>>) {
  const styles = useStyles(createStyles);
  const {percent, showInfo, strokeColor, strokeWidth, trailColor} = props;
  // biome-ignore lint/performance/useDomNodeTextContent: a property of this widget, not of an element.
  const inside = props.innerText;
  const percents = Array.isArray(percent) ? percent : [percent ?? 0];
  const colourOf = (index: number) => (Array.isArray(strokeColor) ? strokeColor[index] : strokeColor);
  return (
    <View style={styles.row}>
      <View style={[styles.track, {height: strokeWidth, backgroundColor: trailColor}]}>
        {percents.map((share, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a fill is known by its position.
            key={index}
            style={[styles.fill, {width: `${clamped(share)}%`, backgroundColor: colourOf(index)}]}
          />
        ))}
        {Boolean(inside) && (
          <Text allowFontScaling={false} style={styles.inside}>
            {inside}
          </Text>
        )}
      </View>
      {showInfo &&
        (props.customRenderText ?? (
          <Text style={[styles.info, props.customTextStyle]}>{percents[0] ?? 0}%</Text>
        ))}
    </View>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center'},
    track: {flex: 1, justifyContent: 'center', borderRadius: 999, overflow: 'hidden'},
    fill: {position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 999},
    inside: {marginLeft: 5, fontSize: 12, color: '#FFFFFF'},
    info: {marginHorizontal: margins['margin-xs'], fontSize: 12, color: colors.text},
  });
