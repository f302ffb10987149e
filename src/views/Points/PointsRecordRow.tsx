import {StyleSheet, Text, View} from 'react-native';
import type {PointsRecord} from '@/api/types/member';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  record: PointsRecord;
  /** The points do not stand out. */
  isPlain: boolean;
};

/** What has brought points, or cost some. */
export function PointsRecordRow({record: {operation, date, score}, isPlain}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.record}>
      <View style={styles.texts}>
        <Text style={styles.operation}>{operation}</Text>
        <Text style={styles.date}>{date}</Text>
      </View>
      <Text style={[styles.score, isPlain && styles.plain]}>{score}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    record: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    texts: {flex: 1, gap: margins['margin-xs']},
    operation: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    date: {fontSize: 12, color: fonts.black3},
    score: {fontSize: 14, fontWeight: '500', color: POINTS_COLOR},
    plain: {color: fonts.black1},
  });
