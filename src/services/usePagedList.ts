import {useCallback, useEffect, useRef, useState} from 'react';
import {type ApiReply, CODE_SUCCESS} from './request';
import {checkMore} from './utilities';

/** What a paged endpoint gives: the rows of one page and how many there are in all. */
export type Page<Row> = {data: Row[] | null; totalCount: number | string};

type ListState<Row> = {
  rows: Row[];
  phase: 'loading' | 'refreshing' | 'loadingMore' | 'failed' | 'ready';
  hasMore: boolean;
  totalCount: number;
};

/**
 * A list that loads page by page. `load` asks for one page, counted from 1. A reload starts anew and keeps the old
 * rows on screen until the new ones are there; a reply that a newer request has overtaken is dropped.
 */
export function usePagedList<Row>(
  load: (current: number) => Promise<ApiReply<Page<Row>>>,
  {pageSize = 10, isEnabled = true} = {},
) {
  const [state, setState] = useState<ListState<Row>>({
    rows: [],
    phase: 'loading',
    hasMore: false,
    totalCount: 0,
  });
  const latest = useRef(load);
  latest.current = load;
  const run = useRef({number: 0, page: 0, isBusy: false, hasMore: false});

  const ask = useCallback(
    async (current: number, phase: ListState<Row>['phase']) => {
      const number = ++run.current.number;
      run.current.isBusy = true;
      setState(old => ({...old, phase}));
      const reply = await latest.current(current).catch(() => null);
      if (number !== run.current.number) return;
      run.current.isBusy = false;
      if (reply?.code !== CODE_SUCCESS) {
        setState(old => ({...old, phase: 'failed'}));
        return;
      }
      const rows = reply.data?.data ?? [];
      const totalCount = Number(reply.data?.totalCount ?? 0);
      const hasMore = checkMore(current, pageSize, rows.length, totalCount);
      run.current.page = current;
      run.current.hasMore = hasMore;
      setState(old => ({
        rows: current === 1 ? rows : [...old.rows, ...rows],
        phase: 'ready',
        hasMore,
        totalCount,
      }));
    },
    [pageSize],
  );

  const reload = useCallback(() => ask(1, 'refreshing'), [ask]);
  const loadMore = useCallback(() => {
    if (!run.current.isBusy && run.current.hasMore) ask(run.current.page + 1, 'loadingMore');
  }, [ask]);

  useEffect(() => {
    if (isEnabled) ask(1, 'loading');
    const {current} = run;
    return () => {
      current.number++;
    };
  }, [ask, isEnabled]);

  return {...state, reload, loadMore};
}
