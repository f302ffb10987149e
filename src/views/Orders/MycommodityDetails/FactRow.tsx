import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {science, type Theme, useStyles} from '@/components/theme';

type Props = {
  label: string;
  value?: ReactNode;
  /** Shows an arrow, and takes a tap. */
  onPress?: () => void;
};

/** One thing about an order: its name at the left, what it is at the right. */
export function FactRow({label, value, onPress}: Props) {
  const styles = useStyles(createStyles);
  const row = (
    <>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        <TextOr style={styles.text}>{value}</TextOr>
      </View>
      {onPress && <Icons name="right" size={12} color={science.fonts.black4} />}
    </>
  );
  if (!onPress) return <View style={styles.row}>{row}</View>;
  return (
    <Tappable hitSlop={4} onPress={onPress} style={styles.row}>
      {row}
    </Tappable>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs'], minHeight: 36},
    label: {fontSize: 13, lineHeight: 20, color: fonts.black3},
    value: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end'},
    text: {flexShrink: 1, fontSize: 13, lineHeight: 20, textAlign: 'right', color: fonts.black1},
  });
