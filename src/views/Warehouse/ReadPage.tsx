import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {type Theme, useStyles} from '@/components/theme';

/** The frame of a document that is only read: cards under its title. */
export function ReadPage({title, children}: {title: string; children: ReactNode}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.page}>
      <Header statusBar title={title} />
      <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
    </View>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    cards: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
