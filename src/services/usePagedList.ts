import {type DependencyList, useCallback, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin} from './request';
import {formatMessage} from './text';
import {useAskOnReturn} from './useAskOnReturn';
import {checkMore} from './utilities';

/** What a list endpoint answers: one page of rows and how many there are in all, or simply all rows. */
export type ListAnswer<Row> = Row[] | {data?: Row[] | null; totalCount?: number | string | null} | null;

/** Asks the gateway for one page, counted from 1. */
export type AskPage<Row> = (current: number) => Promise<ApiReply<ListAnswer<Row>>>;

export type ListOptions = {
  /** As many rows as `ask` asks for. */
  pageSize?: number;
  /** False leaves the list alone, for example in a tab that nobody has opened yet. */
  isEnabled?: boolean;
  /** Asks anew for the rows on screen when the buyer comes back to the page. */
  refreshOnReturn?: boolean;
  /** Shows the rows of the former question until the new ones are there. */
  keepsOld?: boolean;
};

type Held<Row> = {
  rows: Row[];
  /** `failed`: no rows, or no next page; `loadMore` tries again. */
  phase: 'loading' | 'refreshing' | 'loadingMore' | 'failed' | 'ready';
  /** What the gateway said when it refused, or that a login is needed; nothing where no answer came. */
  why?: string;
  hasMore: boolean;
  /** How many there are in all, as far as the gateway has told. */
  totalCount: number;
};

export type PagedRows<Row> = Held<Row> & {
  /** Stands for the question that the rows answer: those of another begin at their top. */
  asked: object;
  /** The next page; after a failure the one that has failed. */
  loadMore: () => void;
  /** From the first page on, as after a pull. The old rows stay until the new ones are there. */
  reload: () => Promise<void>;
  /** All rows that are on screen, in their place: after one was changed or removed. */
  refresh: () => Promise<void>;
  /**
   * Changes rows on screen without asking the gateway. When some go because the gateway has removed them, all later
   * ones have moved up there: the next page then begins with what is still missing.
   */
  setRows: (change: (rows: Row[]) => Row[]) => void;
  /** Something has changed elsewhere: a list that is not enabled asks anew for its rows once it is. */
  expire: () => void;
};

const NOTHING = {rows: [], phase: 'loading', hasMore: false, totalCount: 0, removed: 0} as const;

/** `removed`: so many rows have gone since the last page came. */
type Kept<Row> = Held<Row> & {asked: object; removed: number};

/**
 * A list that loads page by page. `question` holds what `ask` depends on (keyword, tab, filters): when it changes, the
 * old rows go at once and the new ones are asked for. A reply that a newer call has overtaken is dropped.
 */
export function usePagedList<Row>(
  ask: AskPage<Row>,
  question: DependencyList,
  {pageSize = 10, isEnabled = true, refreshOnReturn = false, keepsOld = false}: ListOptions = {},
): PagedRows<Row> {
  const latest = useRef(ask);
  latest.current = ask;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what his call depends on.
  const asked = useMemo(() => ({}), question);
  const [held, setHeld] = useState<Kept<Row>>({...NOTHING, rows: [], asked});
  const removed = useRef(0);
  removed.current = held.removed;
  const run = useRef({
    call: 0,
    busy: '' as Held<Row>['phase'] | '',
    page: 0,
    hasMore: true,
    isWaiting: false,
  });
  const isFresh = useRef(false);
  const lastCall = useAskOnReturn(refreshOnReturn, () => {
    // A list in a closed tab waits until that opens.
    if (isEnabled) refresh();
    else isFresh.current = false;
  });

  const load = useCallback(
    async (from: number, to: number, phase: Held<Row>['phase'], known = 0): Promise<void> => {
      const now = run.current;
      const gone = removed.current;
      const call = ++now.call;
      lastCall.current = {isNew: true, lacksLogin: false};
      if (from === 1) isFresh.current = true;
      now.busy = phase;
      setHeld(old => {
        // The first call finds its phase: the page is not drawn a second time for it.
        if (old.asked === asked) return old.phase === phase ? old : {...old, phase};
        if (keepsOld && old.rows.length) return {...old, phase: 'loadingMore'};
        return {...NOTHING, rows: [], asked, phase};
      });
      const pages = Array.from({length: to - from + 1}, (_, index) => from + index);
      const answers = await Promise.all(pages.map(page => askFor(latest.current, page, pageSize)));
      if (call !== now.call) return;
      now.busy = '';
      const last = answers[answers.length - 1];
      const refusal = answers.find(answer => !answer.rows);
      if (refusal) {
        lastCall.current = {isNew: false, lacksLogin: refusal.lacksLogin ?? false};
        // A tab asks again when the buyer comes back to it. Without a login that would only lead to the login page.
        if (from === 1 && !refusal.lacksLogin) isFresh.current = false;
        // A refused refresh has been told, and leaves what is on screen: also that the next page is still missing.
        const next = phase === 'refreshing' && !(now.isWaiting && now.hasMore) ? 'ready' : 'failed';
        setHeld(old => ({...old, phase: next, why: refusal.why}));
        return;
      }
      Object.assign(now, {page: to, hasMore: last.hasMore});
      const fresh = answers.flatMap(answer => answer.rows ?? []).slice(known);
      setHeld(old => {
        const rows = from === 1 && !known ? withFormer(old.rows, fresh) : [...old.rows, ...fresh];
        return {
          asked,
          rows,
          phase: 'ready',
          hasMore: last.hasMore,
          totalCount: last.total ?? rows.length,
          // What went while the page was on its way had still been counted there.
          removed: Math.max(0, old.removed - gone),
        };
      });
      now.isWaiting &&= phase === 'refreshing' && last.hasMore;
      if (now.isWaiting) load(to + 1, to + 1, 'loadingMore');
    },
    [asked, pageSize, keepsOld, lastCall],
  );

  // Pages above keep these two, and call them when another question has long been asked.
  const newest = useRef(load);
  newest.current = load;
  const reload = useCallback(() => newest.current(1, 1, run.current.page ? 'refreshing' : 'loading'), []);
  const refresh = useCallback(
    () => newest.current(1, run.current.page || 1, run.current.page ? 'refreshing' : 'loading'),
    [],
  );
  const loadMore = useCallback(() => {
    const {busy, page, hasMore} = run.current;
    if (!busy && !hasMore) return;
    // The next page stays wanted until it comes: after a failure, or a refresh that overtakes it, it follows the refresh.
    run.current.isWaiting = page > 0;
    if (busy) return;
    const end = page * pageSize - removed.current;
    const next = Math.floor(end / pageSize) + 1;
    load(next, next, page ? 'loadingMore' : 'loading', end % pageSize);
  }, [load, pageSize]);
  const setRows = useCallback(
    (change: (rows: Row[]) => Row[]) =>
      setHeld(old => {
        const rows = change(old.rows);
        const gone = old.rows.length - rows.length;
        return {...old, rows, totalCount: old.totalCount - gone, removed: old.removed + gone};
      }),
    [],
  );

  const expire = useCallback(() => {
    isFresh.current = false;
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another question starts from nothing.
  useLayoutEffect(
    () => () => {
      Object.assign(run.current, {
        call: run.current.call + 1,
        busy: '',
        page: 0,
        hasMore: true,
        isWaiting: false,
      });
      isFresh.current = false;
    },
    [asked, pageSize],
  );
  // The call goes out before what is drawn meanwhile is on screen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question is asked at once.
  useLayoutEffect(() => {
    if (isEnabled && !isFresh.current) refresh();
  }, [asked, pageSize, refresh, isEnabled]);

  const {removed: _, ...shown} = held.asked === asked || keepsOld ? held : {...NOTHING, rows: [], asked};
  return {...shown, loadMore, reload, refresh, setRows, expire};
}

/** A row that reads as before stays the same record, so that it is not drawn again. */
function withFormer<Row>(former: Row[], fresh: Row[]): Row[] {
  if (!former.length) return fresh;
  const known = new Map(former.map(row => [JSON.stringify(row), row]));
  return fresh.map(row => known.get(JSON.stringify(row)) ?? row);
}

type Answer<Row> = {rows?: Row[]; hasMore: boolean; total?: number; why?: string; lacksLogin?: boolean};

async function askFor<Row>(ask: AskPage<Row>, page: number, pageSize: number): Promise<Answer<Row>> {
  let reply: ApiReply<ListAnswer<Row>>;
  try {
    reply = await ask(page);
  } catch (failure) {
    if (!hasEndedLogin(failure)) return {hasMore: true};
    return {hasMore: true, lacksLogin: true, why: formatMessage({id: 'myCardBag.word.title'})};
  }
  if (reply.code !== CODE_SUCCESS) return {hasMore: true, why: reply.message};
  const {data} = reply;
  if (Array.isArray(data)) return {rows: data, hasMore: false, total: data.length};
  const rows = Array.isArray(data?.data) ? data.data : [];
  const told = data?.totalCount;
  // Without a count a full page means more.
  if (told === undefined || told === null) return {rows, hasMore: rows.length >= pageSize};
  return {rows, hasMore: checkMore(page, pageSize, rows.length, told), total: Number(told)};
}
