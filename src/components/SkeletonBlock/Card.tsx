import {StyleSheet, View} from 'react-native';
import {spacing} from '@/components/theme';
import {Avatar} from './shapes';

/** A list of goods that is still loading: a title, and rows of a picture beside three lines. */
export function Card({row = 1}: {row?: number}) {
  return (
    <View style={styles.card}>
      <Avatar width={80} height={24} />
      <View style={styles.rows}>
        {Array.from({length: row}, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all rows are alike.
          <View key={index} style={styles.row}>
            <Avatar width={115} height={115} style={styles.picture} />
            <View style={styles.lines}>
              <Avatar width="85%" height={24} style={styles.line} />
              <Avatar width="45%" height={24} style={styles.line} />
              <Avatar width="75%" height={24} style={[styles.line, styles.lastLine]} />
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {paddingTop: spacing['margin-l'], paddingHorizontal: spacing['padding-xs']},
  rows: {marginTop: spacing['margin-xs'], padding: spacing['padding-xs']},
  row: {flexDirection: 'row', marginBottom: spacing['margin-s']},
  picture: {marginRight: spacing['margin-xs']},
  lines: {flex: 1},
  line: {marginBottom: 8},
  lastLine: {marginTop: 24},
});
