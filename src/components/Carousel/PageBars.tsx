import {StyleSheet, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

/** Tells how many slides there are, and which one is in view. */
export function PageBars({count, current}: {count: number; current: number}) {
  const styles = useStyles(createStyles);
  if (count < 2) return null;
  return (
    <View style={styles.bars}>
      {Array.from({length: count}, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
        <View key={index} style={[styles.bar, index === current && styles.currentBar]} />
      ))}
    </View>
  );
}

const createStyles = ({colors}: Theme) =>
  StyleSheet.create({
    bars: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 8,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: 4,
    },
    bar: {width: 24, height: 3, borderRadius: 3, backgroundColor: '#EEF0F3'},
    currentBar: {backgroundColor: colors.primary},
  });
