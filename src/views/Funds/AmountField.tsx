import type {ReactNode} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, perUnit, type TextId} from '@/services/text';

type Props = {
  caption: TextId;
  value: string;
  onChange: (text: string) => void;
  onBlur?: () => void;
  /** What is wrong with the amount. */
  error?: string;
  /** Stands below the field. */
  children?: ReactNode;
};

/** The card with the one amount that a page asks for. */
export function AmountField({caption, value, onChange, onBlur, error, children}: Props) {
  const styles = useStyles(createStyles);
  const label = perUnit(formatMessage({id: caption}), formatMessage({id: 'pay.unit.y'}));
  return (
    <View style={styles.card}>
      <Text style={styles.caption}>{label}</Text>
      <View style={styles.line}>
        <Text style={styles.sign}>{formatMessage({id: 'common.unit$'})}</Text>
        <TextInput
          accessibilityLabel={label}
          inputMode="decimal"
          placeholder="0.00"
          placeholderTextColor={science.fonts.black4}
          value={value}
          onChangeText={onChange}
          onBlur={onBlur}
          style={styles.field}
        />
      </View>
      {Boolean(error) && (
        <Text accessibilityRole="alert" style={styles.error}>
          {error}
        </Text>
      )}
      {children}
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, gap: margins['margin-xs'], padding: paddings['padding-s']},
    caption: {fontSize: 14, lineHeight: 20, color: fonts.black2},
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    sign: {fontSize: 24, fontWeight: 'bold', color: fonts.black1},
    field: {flex: 1, minHeight: 56, fontSize: 32, fontWeight: 'bold', color: fonts.black1},
    error: {fontSize: 12, lineHeight: 16, color: colors.fault},
  });
