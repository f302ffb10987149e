import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';
import {interval} from '@/services/dates';
import type {Moment} from '@/services/moments';
import {formatMessage} from '@/services/text';

const UNITS = 'workbench.inquiryQuotation.inquiryQuotationList.fmtView';

type Props = {
  until: Moment | null | undefined;
  /** The word for hours where there is little room. */
  isShort?: boolean;
};

/** How long suppliers may still answer: days, hours and minutes, each digit in a box. Reckoned when it is drawn. */
export function TimeLeft({until, isShort}: Props) {
  const styles = useStyles(createStyles);
  const digits = interval(until);
  const parts = [
    [digits.slice(0, -4), formatMessage({id: `${UNITS}.1`})],
    [digits.slice(-4, -2), formatMessage({id: isShort ? 'workbench.hourShort' : `${UNITS}.2`})],
    [digits.slice(-2), formatMessage({id: `${UNITS}.3`})],
  ];
  return (
    <View accessible accessibilityLabel={parts.flat().join('')} style={styles.time}>
      {parts.map(([amount, unit]) => (
        <View key={unit} style={styles.part}>
          {[...amount].map((digit, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place.
            <Text key={place} style={styles.digit}>
              {digit}
            </Text>
          ))}
          <Text style={styles.unit}>{unit}</Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = ({colors, fonts}: Theme) =>
  StyleSheet.create({
    time: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4},
    part: {flexDirection: 'row', alignItems: 'center', gap: 2},
    digit: {
      minWidth: 16,
      borderRadius: 2,
      fontSize: 12,
      lineHeight: 18,
      textAlign: 'center',
      color: fonts.black1,
      backgroundColor: colors.border,
    },
    unit: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
