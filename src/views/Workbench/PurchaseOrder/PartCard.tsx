import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Badge, type BadgeColor} from '@/components/Badge';
import {type Theme, useStyles} from '@/components/theme';
import {CardTitle} from '@/components/Worklist';

type Props = {
  title: string;
  state: {color: BadgeColor; text: string};
  children: ReactNode;
  /** Below a line: what can be done. */
  foot?: ReactNode;
};

/** One payment or one delivery of an order, and how it stands. */
export function PartCard({title, state, children, foot}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <CardTitle>{title}</CardTitle>
        </View>
        <Badge {...state} />
      </View>
      <View style={styles.body}>{children}</View>
      {foot && <View style={styles.foot}>{foot}</View>}
    </View>
  );
}

const createStyles = ({card, colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {...card, paddingHorizontal: paddings['padding-s']},
    head: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: margins['margin-xs']},
    title: {flexGrow: 1, flexShrink: 1},
    body: {gap: margins['margin-xs'], paddingBottom: paddings['padding-s']},
    foot: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
      minHeight: 44,
      paddingVertical: paddings['padding-xxs'],
      borderTopWidth: 1,
      borderTopColor: colors.border,
    },
  });
