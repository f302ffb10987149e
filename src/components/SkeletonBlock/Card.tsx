/*
 * Draws grey placeholders in the layout of a goods list, with one Avatar for each picture and each
 * line of text.
 */
import {StyleSheet, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {Avatar} from './shapes';

/** A list of goods that is still loading: a title, and rows of a picture beside three lines. */
export function Card({row = 1}: {row?: number}) {
  const styles = useStyles(createStyles);
  // The title bar is drawn whatever the number of rows is; a row of 0 leaves just that bar.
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

/**
 * The three lines are meant to be read beside the picture of 115: bars of 24 with 8 below each
 * make 96, and the extra 24 above the last one brings them to 120. Margins don't collapse in React
 * Native, so the 8 and the 24 add up. The lines are thus what sets the height of a row.
 */
const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {paddingTop: margins['margin-l'], paddingHorizontal: paddings['padding-xs']},
    rows: {marginTop: margins['margin-xs'], padding: paddings['padding-xs']},
    row: {flexDirection: 'row', marginBottom: margins['margin-s']},
    picture: {marginRight: margins['margin-xs']},
    lines: {flex: 1},
    line: {marginBottom: 8},
    lastLine: {marginTop: 24},
  });
