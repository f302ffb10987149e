/*
 * Draws a row of numbered circles with a label under each, in one look for steps before the
 * current position, one for the current step and one for those after it. The component lays the
 * caller's overrides over the defaults, then hands each step's distance from the current one to
 * markerOf, which turns it into sizes and colours. Connectors belong to the steps: each step draws
 * half a line on either side of its circle, and neighbouring halves meet.
 */
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {ThemeColor} from '../colors';
import {Text} from '../Text';
import {theme} from '../theme';

const {primary, primaryText, whiteText} = theme.colors;

const LOOK = {
  stepIndicatorSize: 30,
  currentStepIndicatorSize: 40,
  separatorStrokeWidth: 3,
  currentStepStrokeWidth: 5,
  separatorFinishedColor: primary,
  separatorUnFinishedColor: ThemeColor.blue[3],
  stepIndicatorFinishedColor: primary,
  stepIndicatorUnFinishedColor: ThemeColor.blue[3],
  stepIndicatorCurrentColor: '#ffffff',
  stepStrokeCurrentColor: primary,
  stepStrokeFinishedColor: primary,
  stepStrokeUnFinishedColor: primary,
  stepIndicatorLabelFontSize: 15,
  currentStepIndicatorLabelFontSize: 15,
  stepIndicatorLabelCurrentColor: '#000000',
  stepIndicatorLabelFinishedColor: whiteText as string,
  stepIndicatorLabelUnFinishedColor: 'rgba(255,255,255,0.5)',
  labelColor: '#666666',
  labelSize: 12,
  currentStepLabelColor: primary,
};

export type StepCircleProps = {
  /** One text for each step. */
  labels: string[];
  /** Position of the current step. */
  currentPosition: number;
  /**
   * Falls back to the number of labels. A larger count still draws its circles, with no text below
   * those past the last label.
   */
  stepCount?: number;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Laid last, over labelStyle and the current step's own colour, so a colour given here wins.
   */
  activeLabelStyle?: StyleProp<TextStyle>;
  customStyles?: Partial<typeof LOOK>;
};

/** Numbered circles joined by lines, each with its label below. */
export function StepCircle(props: StepCircleProps) {
  const {
    labels,
    currentPosition,
    stepCount = labels.length,
    labelStyle,
    activeLabelStyle,
    customStyles,
  } = props;
  // A shallow merge: {stepIndicatorSize: 24} changes that one size and keeps the rest, but a key
  // passed as undefined also replaces its default.
  const look = {...LOOK, ...customStyles};
  // Half a connector. It takes its width even when not drawn, which keeps the first and last
  // circles centred. The left half is called with <= and the right with <, so both halves of a gap
  // agree: with position 2 current, the gap from 1 to 2 is finished on both sides and the gap from
  // 2 to 3 on neither.
  const line = (isFinished: boolean, isDrawn: boolean) => (
    <View
      style={[
        styles.line,
        {height: look.separatorStrokeWidth},
        isDrawn && {
          backgroundColor: isFinished ? look.separatorFinishedColor : look.separatorUnFinishedColor,
        },
      ]}
    />
  );
  return (
    <View style={styles.row}>
      {Array.from({length: stepCount}, (_, position) => {
        const isCurrent = position === currentPosition;
        // Negative for steps already passed: with position 2 current, position 0 gets -2 and
        // position 3 gets 1.
        const marker = markerOf(look, position - currentPosition);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a step is its position.
          <View key={position} aria-current={isCurrent ? 'step' : undefined} style={styles.step}>
            <View style={[styles.markers, {height: look.currentStepIndicatorSize}]}>
              {line(position <= currentPosition, position > 0)}
              <View style={[styles.marker, marker.circle]}>
                <Text style={marker.number}>{position + 1}</Text>
              </View>
              {line(position < currentPosition, position < stepCount - 1)}
            </View>
            <Text
              style={[
                styles.label,
                labelStyle,
                isCurrent && {color: primaryText},
                isCurrent && activeLabelStyle,
              ]}
            >
              {labels[position]}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

/** The circle and number of a step before, at or after the current one. */
function markerOf(look: typeof LOOK, distance: number) {
  // A radius of half the size makes the square box round: size 30 gets radius 15.
  const circle = (size: number, borderWidth: number, borderColor: string, backgroundColor: string) => ({
    ...{width: size, height: size, borderRadius: size / 2},
    ...{borderWidth, borderColor, backgroundColor},
  });
  if (distance === 0) {
    return {
      circle: circle(
        look.currentStepIndicatorSize,
        look.currentStepStrokeWidth,
        look.stepStrokeCurrentColor,
        look.stepIndicatorCurrentColor,
      ),
      number: {fontSize: look.currentStepIndicatorLabelFontSize, color: look.stepIndicatorLabelCurrentColor},
    };
  }
  const isFinished = distance < 0;
  return {
    circle: circle(
      look.stepIndicatorSize,
      1,
      isFinished ? look.stepStrokeFinishedColor : look.stepStrokeUnFinishedColor,
      isFinished ? look.stepIndicatorFinishedColor : look.stepIndicatorUnFinishedColor,
    ),
    number: {
      fontSize: look.stepIndicatorLabelFontSize,
      color: isFinished ? look.stepIndicatorLabelFinishedColor : look.stepIndicatorLabelUnFinishedColor,
    },
  };
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  step: {flex: 1, alignItems: 'center'},
  markers: {alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center'},
  marker: {alignItems: 'center', justifyContent: 'center'},
  line: {flex: 1},
  label: {marginTop: 8, paddingHorizontal: 2, fontSize: 14, color: '#606060', textAlign: 'center'},
});
