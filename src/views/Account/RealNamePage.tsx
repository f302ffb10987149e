import {LinearGradient} from 'expo-linear-gradient';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';

type Props = {
  /** Below the title, on the coloured ground. */
  head: ReactNode;
  children: ReactNode;
  /** Stays below what scrolls. */
  foot?: ReactNode;
};

/** The frame of the pages on who the member is: cards that lie over the edge of a coloured head. */
export function RealNamePage({head, children, foot}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <ScrollView>
        <LinearGradient
          colors={['#00D4B0', '#0091D2']}
          start={{x: 0.05, y: 0.05}}
          end={{x: 0.95, y: 0.79}}
          style={styles.head}
        >
          <Header
            statusBar
            backgroundColor="transparent"
            title={formatMessage({id: 'common.shimingrenzheng'})}
          />
          {head}
        </LinearGradient>
        <View style={styles.cards}>{children}</View>
      </ScrollView>
      {foot}
    </View>
  );
}

/** How far the first card reaches into the head. */
const OVERLAP = 40;

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    head: {paddingBottom: OVERLAP + paddings['padding-m']},
    cards: {gap: margins['margin-xs'], marginTop: -OVERLAP, padding: paddings['padding-xs'], paddingTop: 0},
  });
