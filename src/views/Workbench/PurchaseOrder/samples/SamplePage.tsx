import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import type {HeaderProps} from '@/components/Header';
import {Page} from '@/components/Page';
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
    <Page {...header}>
      {head}
      <ScrollView style={styles.scroller} contentContainerStyle={styles.cards}>
        {children}
      </ScrollView>
      {foot}
    </Page>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    scroller: {flex: 1},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
  });
