import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import {formatMessage, type TextId} from '@/services/text';

type Props = {title: string; rows: [label: TextId, value: ReactNode][]};

/** A request for quotation, or a quotation, that waits for a step; a row without a value isn't shown. */
export function WaitingCard({title, rows}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <CardTitle>{title}</CardTitle>
      {rows.map(
        ([label, value]) =>
          value && (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{formatMessage({id: label})}</Text>
              {typeof value === 'string' ? (
                <Text numberOfLines={1} style={styles.value}>
                  {value}
                </Text>
              ) : (
                value
              )}
            </View>
          ),
      )}
    </View>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {gap: margins['margin-xs'], paddingBottom: paddings['padding-s']},
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-s']},
    label: {minWidth: 72, maxWidth: 120, fontSize: 12, lineHeight: 18, color: fonts.black3},
    value: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black1},
  });
