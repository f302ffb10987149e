import {StyleSheet, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  total?: number;
  /** The step on screen, from 1. */
  step: number;
  /** Small bars, for a short road. */
  thin?: boolean;
};

/** How far a road of several pages has come. Stands in the header, in place of a title. */
export function StepBar({total = 4, step, thin = false}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={total}
      aria-valuenow={step}
      style={styles.steps}
    >
      {Array.from({length: total}, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
          key={index}
          style={[styles.bar, thin && styles.thin, index < step && styles.done]}
        />
      ))}
    </View>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    steps: {flexDirection: 'row', gap: margins['margin-xxs']},
    bar: {width: 50, height: 4, borderRadius: 2, backgroundColor: '#EEF0F3'},
    thin: {width: 40, height: 2},
    done: {backgroundColor: colors.primary},
  });
