import {StyleSheet, Text, View} from 'react-native';
import {Progress} from '@/components/Progress';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  hasSold?: number;
  /** How many the activity offers. Without it nobody can say how much is left. */
  restrictTotalNum?: number;
  unit?: string;
  /** Whether the count beside the share is of what is left, or of what is gone. */
  tells: 'left' | 'sold';
};

/** How far the goods of an activity are sold. */
export function StockLine({hasSold, restrictTotalNum, unit = '', tells}: Props) {
  const styles = useStyles(createStyles);
  const sold = Number(hasSold) || 0;
  const total = Number(restrictTotalNum) || 0;
  const left = Math.max(0, total - sold);
  if (!total && tells === 'left') return null;
  return (
    <View style={styles.line}>
      {total > 0 && (
        <View style={styles.bar}>
          <Progress
            percent={(sold / total) * 100}
            showInfo={false}
            strokeColor={science.colors.promotion}
            trailColor="#FFF0F2"
            strokeWidth={6}
          />
        </View>
      )}
      <Text style={styles.text}>
        {total > 0 && `${((left / total) * 100).toFixed(2)}% `}
        {formatMessage({id: tells === 'left' ? 'discount.status.remainder' : 'discount.status.send'})}
        <Text style={styles.count}>{tells === 'left' ? left : sold}</Text>
        {unit}
      </Text>
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6},
    bar: {flexGrow: 1, flexBasis: 48},
    text: {maxWidth: '100%', fontSize: 11, color: fonts.black3},
    count: {color: colors.promotion},
  });
