import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  /** What was done, when, by whom, and what he had to say. */
  what?: string;
  when?: string;
  who?: string | null;
  opinion?: string | null;
  isNewest: boolean;
};

/** One thing that has happened to a document, on the line that joins it to the others. */
export function RecordLine({what, when, who, opinion, isNewest}: Props) {
  const styles = useStyles(createStyles);
  const past = !isNewest && styles.past;
  return (
    <View style={styles.record}>
      <View style={styles.rail}>
        <View style={[styles.dot, !isNewest && styles.pastDot]} />
        <View style={styles.line} />
      </View>
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text style={[styles.what, past]}>{what}</Text>
          <Text style={styles.when}>{when}</Text>
        </View>
        {Boolean(who) && <Text style={[styles.who, past]}>{who}</Text>}
        {Boolean(opinion) && <Text style={styles.opinion}>{opinion}</Text>}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    record: {flexDirection: 'row', gap: margins['margin-s']},
    rail: {alignItems: 'center', paddingTop: 6},
    dot: {width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primary},
    pastDot: {backgroundColor: colors.line},
    line: {flex: 1, width: 1, marginTop: 4, marginBottom: -2, backgroundColor: colors.line},
    texts: {flex: 1, gap: margins['margin-xxs'], paddingBottom: paddings['padding-m']},
    first: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
    what: {flexGrow: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: fonts.black1},
    when: {fontSize: 12, color: fonts.black3},
    who: {fontSize: 12, lineHeight: 18, color: fonts.black1},
    past: {color: fonts.black3},
    opinion: {
      padding: paddings['padding-xs'],
      borderRadius: 4,
      fontSize: 12,
      lineHeight: 18,
      color: fonts.black2,
      backgroundColor: colors.field,
    },
  });
