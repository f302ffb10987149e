import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Page} from '@/components/Page';
import {type Theme, useStyles} from '@/components/theme';

/** The frame of a document that is only read: cards under its title. */
export function ReadPage({title, children}: {title: string; children: ReactNode}) {
  const styles = useStyles(createStyles);
  return (
    <Page title={title}>
      <ScrollView contentContainerStyle={styles.cards}>{children}</ScrollView>
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {flexGrow: 1, gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
