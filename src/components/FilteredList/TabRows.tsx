import {type Key, type ReactNode, useCallback, useEffect, useMemo, useRef} from 'react';
import {StyleSheet} from 'react-native';
import type {Choice} from '@/components/FilterModal';
import {PagedList} from '@/components/PagedList';
import {paddings} from '@/components/theme/spacing';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {type ListAnswer, usePagedList} from '@/services/usePagedList';

/** What a tab is asked for: `keyword` is empty while nothing is searched for, `chosen` holds the filter's choices. */
export type ListQuery = {current: number; keyword: string; chosen: Choice};

export type FilteredTab<Row> = {
  key: string;
  title: string;
  ask: (query: ListQuery) => Promise<ApiReply<ListAnswer<Row>>>;
  /** Filters that come with the tab, in place of those chosen before; `undefined` takes one away. */
  sets?: Choice;
};

export type RowTools<Row> = {
  /** The tab in which the row stands. */
  tab: string;
  /** The row is no longer what it was: shows it as it is now, or takes it out. The other tabs follow when they open. */
  renew: (row: Row) => Promise<void>;
};

export type TabLook<Row> = {
  /** Draws one row. Keep it outside of the page or in `useCallback`, so that rows redraw alone. */
  row: (item: Row, tools: RowTools<Row>) => ReactNode;
  keyOf?: (row: Row) => Key;
  /** A search that finds this row, such as its number. Without it a changed row makes the list load anew. */
  wordOf?: (row: Row) => string;
  /** As many rows as the tabs ask for. */
  pageSize?: number;
  refreshOnReturn?: boolean;
  /** Another value, such as the page's new parameters, loads all tabs anew. */
  reloadWith?: unknown;
  canPull?: boolean;
  empty?: ReactNode;
};

type Props<Row> = TabLook<Row> & {
  tab: FilteredTab<Row>;
  isOpen: boolean;
  keyword: string;
  chosen: Choice;
  /** Of each tab that has been opened: makes its rows load anew when it next shows. */
  expiry: Map<string, () => void>;
};

const idOf = (row: unknown) => (row as {id: Key}).id;

/** In one order, and without the groups in which nothing is chosen. */
const written = (chosen: Choice) =>
  JSON.stringify(
    Object.entries(chosen)
      .filter(([, value]) => value !== undefined)
      .sort(),
  );

/** The rows of one tab. While another is open they stay as they were left. */
export function TabRows<Row>(props: Props<Row>) {
  const {tab, isOpen, expiry, row, keyOf = idOf, wordOf, reloadWith, empty, canPull, ...options} = props;
  const question = useRef({keyword: props.keyword, chosen: props.chosen});
  if (isOpen) question.current = {keyword: props.keyword, chosen: props.chosen};
  const {keyword, chosen} = question.current;
  const list = usePagedList(
    current => tab.ask({current, keyword, chosen}),
    [tab.key, keyword, written(chosen)],
    {pageSize: options.pageSize, refreshOnReturn: options.refreshOnReturn, isEnabled: isOpen},
  );

  const {refresh, setRows, expire} = list;
  useEffect(() => {
    expiry.set(tab.key, expire);
  }, [expiry, tab.key, expire]);

  const loadedWith = useRef(reloadWith);
  useEffect(() => {
    if (loadedWith.current === reloadWith) return;
    loadedWith.current = reloadWith;
    if (isOpen) refresh();
    else expire();
  }, [reloadWith, isOpen, refresh, expire]);

  const latest = useRef({tab, keyOf, wordOf});
  latest.current = {tab, keyOf, wordOf};
  const renew = useCallback(
    async (changed: Row) => {
      const {tab, keyOf, wordOf} = latest.current;
      for (const [key, expireTab] of expiry) if (key !== tab.key) expireTab();
      if (!wordOf) return refresh();
      const query = {current: 1, keyword: wordOf(changed), chosen: question.current.chosen};
      const reply = await tab.ask(query).catch(() => null);
      if (reply?.code !== CODE_SUCCESS) return refresh();
      const found = Array.isArray(reply.data) ? reply.data : (reply.data?.data ?? []);
      const isIt = (other: Row) => keyOf(other) === keyOf(changed);
      const now = found.find(isIt);
      setRows(rows =>
        now ? rows.map(other => (isIt(other) ? now : other)) : rows.filter(other => !isIt(other)),
      );
    },
    [expiry, refresh, setRows],
  );

  const tools = useMemo(() => ({tab: tab.key, renew}), [tab.key, renew]);
  const draw = useCallback((item: Row) => row(item, tools), [row, tools]);
  return (
    <PagedList
      list={list}
      row={draw}
      keyOf={keyOf}
      separator={8}
      empty={empty}
      canPull={canPull}
      contentStyle={styles.rows}
    />
  );
}

const styles = StyleSheet.create({rows: {padding: paddings['padding-xs']}});
