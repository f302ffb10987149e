import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {
  data?: {name?: string; slogan?: string; sellingPoint?: unknown};
  /** Above the name: what the goods cost. */
  price?: ReactNode;
  /** A strip across the top of the card. */
  head?: ReactNode;
  foot?: ReactNode;
};

/** What the goods are called, what they cost, and what speaks for them. */
export function BasicInfoCard({data, price, head, foot}: Props) {
  const styles = useStyles(createStyles);
  const points = Array.isArray(data?.sellingPoint) ? data.sellingPoint.filter(Boolean).map(String) : [];
  return (
    <View style={styles.card}>
      {head}
      <View style={styles.body}>
        {price}
        <Text numberOfLines={2} accessibilityRole="header" style={styles.name}>
          {data?.name}
        </Text>
        {Boolean(data?.slogan) && (
          <Text numberOfLines={1} style={styles.slogan}>
            {data?.slogan}
          </Text>
        )}
        {points.length > 0 && (
          <View style={styles.points}>
            {[...new Set(points)].map(point => (
              <Text key={point} style={styles.point}>
                {point}
              </Text>
            ))}
          </View>
        )}
      </View>
      {foot}
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {borderRadius: 8, overflow: 'hidden', backgroundColor: colors.background},
    body: {gap: margins['margin-xs'], padding: paddings['padding-s']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '500', color: fonts.black1},
    slogan: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    points: {flexDirection: 'row', flexWrap: 'wrap', gap: margins['margin-xs']},
    point: {
      paddingHorizontal: paddings['padding-xxs'],
      paddingVertical: 2,
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      color: '#B57A35',
      backgroundColor: '#FCF7F2',
    },
  });
