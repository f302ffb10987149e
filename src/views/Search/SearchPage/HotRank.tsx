import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props<Row> = {
  title: string;
  of: LoadedAnswer<{data: Row[]}>;
  /** Draws a row, given its place from 1. */
  children: (row: Row, place: number) => ReactNode;
};

/** What is wanted most now, to begin with. */
export function HotRank<Row>({title, of, children}: Props<Row>) {
  const styles = useStyles(createStyles);
  return (
    <Loaded
      of={of}
      isSection
      empty={null}
      placeholder={null}
      isEmpty={({data}) => !Array.isArray(data) || !data.length}
    >
      {({data}) => (
        <View style={styles.block}>
          <View style={styles.head}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Icons name="fire" size={16} color="#F2583E" />
          </View>
          {data.map((row, index) => children(row, index + 1))}
        </View>
      )}
    </Loaded>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    block: {gap: margins['margin-s'], padding: paddings['padding-m']},
    head: {flexDirection: 'row', alignItems: 'center', gap: 4},
    title: {fontSize: 14, fontWeight: '600', color: fonts.black1},
  });
