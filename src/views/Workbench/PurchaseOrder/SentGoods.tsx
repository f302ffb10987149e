import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts, type TextId} from '@/services/text';

type Props = {name?: string; counts: readonly (readonly [label: TextId, count: number | undefined])[]};

/** Goods of a delivery: how many were ordered, sent and taken in. */
export function SentGoods({name, counts}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.goods}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.counts}>
        {counts.map(([id, count]) => (
          <Text key={id} style={styles.count}>
            {joinTexts(formatMessage({id}), count ?? '')}
          </Text>
        ))}
      </View>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    goods: {
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      borderRadius: 4,
      backgroundColor: colors.field,
    },
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    counts: {flexDirection: 'row', flexWrap: 'wrap', rowGap: margins['margin-xxs']},
    count: {width: '50%', fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
