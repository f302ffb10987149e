import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {FieldRows} from '@/components/InfoList';
import {spacing} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';
import type {TextId} from '@/services/text';

type Props = {title: string; rows: [label: TextId, value: ReactNode][]};

/** A request for quotation, or a quotation, that waits for a step; a row without a value isn't shown. */
export const WaitingCard = ({title, rows}: Props) => (
  <View style={styles.card}>
    <CardTitle>{title}</CardTitle>
    <FieldRows colon={false} fontSize={12} rows={rows} />
  </View>
);

const styles = StyleSheet.create({card: {paddingBottom: spacing['padding-s']}});
