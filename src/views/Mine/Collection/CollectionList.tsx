import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {BusyBox} from '@/components/BusyBox';
import {PagedList} from '@/components/PagedList';
import {SwipeToDelete} from '@/components/SwipeToDelete';
import {science, type Theme, useStyles} from '@/components/theme';
import type {ApiReply} from '@/services/request';
import {type AskPage, usePagedList} from '@/services/usePagedList';
import {useSave} from '@/services/useSave';

type Props<Row> = {
  ask: AskPage<Row>;
  idOf: (row: Row) => number | undefined;
  /** Takes an entry out of the collection. */
  remove: (row: Row) => Promise<ApiReply>;
  row: (row: Row) => ReactNode;
};

/** What the user has collected of one kind. An entry that is swiped to the left can be removed. */
export function CollectionList<Row>({ask, idOf, remove, row}: Props<Row>) {
  const styles = useStyles(createStyles);
  const list = usePagedList(ask, []);
  const [removeEntry, isRemoving] = useSave(remove, {
    keyOf: row => idOf(row) ?? '',
    tell: (_, gone) => list.setRows(rows => rows.filter(other => idOf(other) !== idOf(gone))),
  });
  return (
    <>
      <PagedList
        list={list}
        keyOf={idOf}
        row={entry => <SwipeToDelete onDelete={() => removeEntry(entry)}>{row(entry)}</SwipeToDelete>}
        separator={science.margins['margin-xs']}
        contentStyle={styles.list}
      />
      <BusyBox visible={isRemoving} />
    </>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({list: {padding: paddings['padding-xs'], paddingBottom: 0}});
