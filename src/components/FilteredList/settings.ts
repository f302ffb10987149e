import type {Key, ReactNode} from 'react';
import type {Choice} from '@/components/FilterModal';
import type {ApiReply} from '@/services/request';
import type {ListAnswer} from '@/services/usePagedList';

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
  /**
   * The row is no longer what it was: shows it as it is now, and gives it, or takes it out. The other tabs follow when
   * they open.
   */
  renew: (row: Row) => Promise<Row | undefined>;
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
