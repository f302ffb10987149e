import {type Key, useCallback, useEffect, useRef} from 'react';
import type {Choice} from '@/components/FilterModal';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin} from '@/services/request';
import {useAskOnReturn} from '@/services/useAskOnReturn';
import {type ListAnswer, usePagedList} from '@/services/usePagedList';
import type {Keyword} from '@/services/useSearch';
import type {FilteredTab, TabLook} from './settings';

export type TabState<Row> = Pick<
  TabLook<Row>,
  'keyOf' | 'wordOf' | 'pageSize' | 'refreshOnReturn' | 'reloadWith'
> & {
  tab: FilteredTab<Row>;
  isOpen: boolean;
  keyword: Keyword<string>;
  chosen: Choice;
  /** Of each tab that has been opened: makes its rows load anew when it next shows. */
  expiry: Map<string, () => void>;
};

/** So many pages are asked for again when the buyer comes back. */
const FEW_PAGES = 5;

const idOf = (row: unknown) => (row as {id: Key}).id;

/** In one order, and without the groups in which nothing is chosen. */
const written = (chosen: Choice) =>
  JSON.stringify(
    Object.entries(chosen)
      .filter(([, value]) => value !== undefined)
      .sort(),
  );

function rowsOf<Row>(reply: ApiReply<ListAnswer<Row>> | null): Row[] | undefined {
  if (reply?.code !== CODE_SUCCESS) return undefined;
  return Array.isArray(reply.data) ? reply.data : (reply.data?.data ?? []);
}

/** The rows of one tab: what it was asked for last, while another tab is open, and what has changed since. */
export function useTabRows<Row>(state: TabState<Row>) {
  const {tab, isOpen, expiry, keyOf = idOf, wordOf, pageSize = 10, refreshOnReturn, reloadWith} = state;
  const question = useRef({keyword: state.keyword, chosen: state.chosen});
  if (isOpen) question.current = {keyword: state.keyword, chosen: state.chosen};
  const {keyword, chosen} = question.current;
  const list = usePagedList(ask, [tab.key, keyword, written(chosen)], {pageSize, isEnabled: isOpen});
  const {rows, refresh, reload, setRows, expire} = list;
  useEffect(() => {
    expiry.set(tab.key, expire);
  }, [expiry, tab.key, expire]);

  const lastCall = useAskOnReturn(Boolean(refreshOnReturn), lookAgain);
  /** Notes what it lacked: without a login it would open the login page again on each return. */
  async function ask(current: number) {
    try {
      const answer = await tab.ask({current, keyword: keyword.text, chosen});
      lastCall.current.lacksLogin = false;
      return answer;
    } catch (failure) {
      lastCall.current.lacksLogin = hasEndedLogin(failure);
      throw failure;
    }
  }
  const loadedWith = useRef(reloadWith);
  useEffect(() => {
    if (loadedWith.current === reloadWith) return;
    loadedWith.current = reloadWith;
    lastCall.current.isNew = true;
    if (isOpen) refresh();
    else expire();
  }, [reloadWith, isOpen, refresh, expire, lastCall]);

  const latest = useRef({tab, keyOf, wordOf});
  latest.current = {tab, keyOf, wordOf};
  const renew = useCallback(
    async (changed: Row): Promise<Row | undefined> => {
      lastCall.current.isNew = true;
      const {tab, keyOf, wordOf} = latest.current;
      for (const [key, expireTab] of expiry) if (key !== tab.key) expireTab();
      const loadAnew = () => refresh().then(() => undefined);
      if (!wordOf) return loadAnew();
      const query = {current: 1, keyword: wordOf(changed), chosen: question.current.chosen};
      const found = rowsOf(await tab.ask(query).catch(() => null));
      if (!found) return loadAnew();
      const isIt = (other: Row) => keyOf(other) === keyOf(changed);
      const now = found.find(isIt);
      setRows(rows =>
        now ? rows.map(other => (isIt(other) ? now : other)) : rows.filter(other => !isIt(other)),
      );
      return now;
    },
    [expiry, refresh, setRows, lastCall],
  );

  // The row that the buyer has opened, or done something with.
  const touched = useRef<Row>(undefined);
  async function lookAgain() {
    if (!isOpen) return expire();
    if (!wordOf || rows.length <= FEW_PAGES * pageSize) return refresh();
    // Of a long list only this row can have changed, unless there is a new one at its top.
    const top = rowsOf(await tab.ask({current: 1, keyword: keyword.text, chosen}).catch(() => null));
    if (top?.length && keyOf(top[0]) !== keyOf(rows[0])) reload();
    else if (touched.current) renew(touched.current);
  }

  return {list, renew, touched};
}
