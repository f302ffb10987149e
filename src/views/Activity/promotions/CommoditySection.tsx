import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type Theme, useStyles} from '@/components/theme';

type Props = {title?: string; children: ReactNode};

/** A titled section on the coloured ground of an activity page. */
export function CommoditySection({title, children}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.section}>
      {Boolean(title) && (
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    section: {gap: margins['margin-xs'], paddingHorizontal: paddings['padding-xs']},
    title: {fontSize: 20, fontWeight: 'bold', color: colors.background},
  });
