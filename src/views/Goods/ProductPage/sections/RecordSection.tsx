import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Page} from '@/api/types/common';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {LoadMore} from '@/components/LoadMore';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props<Row> = {
  title: string;
  /** At the right end of the head: it leads to all of the rows. */
  link: string;
  onOpen: () => void;
  rows: LoadedAnswer<Page<Row>>;
  row: (row: Row) => ReactNode;
  empty: string;
};

/** The first rows of a list that has a page of its own. */
export function RecordSection<Row>({title, link, onOpen, rows, row, empty}: Props<Row>) {
  const styles = useStyles(createStyles);
  return (
    <SectionCard
      title={title}
      extra={
        <View style={styles.link}>
          <Text style={styles.text}>{link}</Text>
          <Icons name="right" size={10} color={science.fonts.black4} />
        </View>
      }
      onHeaderClick={onOpen}
      headStyle={styles.head}
      bodyStyle={styles.body}
    >
      <Loaded
        isSection
        of={rows}
        placeholder={<LoadMore loading />}
        empty={<LoadMore noMore noMoreText={empty} customStyle={styles.empty} />}
      >
        {({data}) =>
          data.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: transactions have no name of their own, and never move.
            <View key={index} style={index > 0 && styles.next}>
              {row(entry)}
            </View>
          ))
        }
      </Loaded>
    </SectionCard>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    head: {borderBottomWidth: 0},
    body: {padding: 0},
    link: {flexDirection: 'row', alignItems: 'center', gap: 4},
    text: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    next: {borderTopWidth: 1, borderTopColor: colors.border},
    empty: {paddingBottom: paddings['padding-m']},
  });
