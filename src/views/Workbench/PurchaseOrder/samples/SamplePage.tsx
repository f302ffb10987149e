import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Header, type HeaderProps} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';

type Props = HeaderProps & {
  /** Between header and cards. */
  head?: ReactNode;
  /** Stays below the cards. */
  foot?: ReactNode;
  /** The cards. */
  children: ReactNode;
};

/** A page that shows how a document looks, with made-up content. It asks for nothing and changes nothing. */
export function SamplePage({head, foot, children, ...header}: Props) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar {...header} />
      {head}
      <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
        {children}
      </ScrollView>
      {foot}
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
