import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Page} from '@/components/Page';
import {HEADLINE_GROWTH, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

type Props = {
  title: string;
  mark: ReactNode;
  /** What has moved the money. */
  name: string;
  amount: string;
  status?: {text: string; color: string};
  rows: [label: TextId, value: string | undefined][];
};

/** All that is known of one change of an account. */
export function RecordPage({title, mark, name, amount, status, rows}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.cards}>
        <View style={styles.summary}>
          <View style={styles.operation}>
            {mark}
            <Text style={styles.name}>{name}</Text>
          </View>
          <Text maxFontSizeMultiplier={HEADLINE_GROWTH} style={styles.amount}>
            {amount}
          </Text>
          {status && <Text style={[styles.status, {color: status.color}]}>{status.text}</Text>}
        </View>
        <Cell>
          {rows.map(([label, value]) => (
            <CellItem key={label} title={formatMessage({id: label})} value={value} />
          ))}
        </Cell>
      </ScrollView>
    </Page>
  );
}

const createStyles = ({card, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    summary: {...card, alignItems: 'center', gap: margins['margin-xs'], padding: paddings['padding-l']},
    operation: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    name: {fontSize: 15, lineHeight: 22, color: fonts.black1},
    amount: {fontSize: 32, lineHeight: 42, fontWeight: 'bold', color: fonts.black1},
    status: {fontSize: 14, lineHeight: 20},
  });
