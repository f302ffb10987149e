import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {getAsyncStorage, removeAsyncStorage, setAsyncStorage} from '@/services/storage';
import type {RootStore} from './rootStore';

/** "channel" searches keep a history of their own; every other kind shares one. */
export type SearchKind = 'shop' | 'channel' | (string & {});

export type SearchHistoryEntry = {name: string; time: number};

/** Each history is kept on the phone under its own name. */
const keyOf = (kind: SearchKind) => (kind === 'channel' ? 'channelSearchHistory' : 'searchHistory');

/** What the buyer has searched for, the newest first. Each list page holds its own keyword and filters. */
export class SearchStore {
  searchHistory: SearchHistoryEntry[] = [];
  channelSearchHistory: SearchHistoryEntry[] = [];

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {rootStore: false, searchHistory: observableRef, channelSearchHistory: observableRef},
      {autoBind: true},
    );
  }

  historyOf(kind: SearchKind) {
    return this[keyOf(kind)];
  }

  /** A keyword that is in the history already keeps its place there. */
  async recordSearch(keyword: string, kind: SearchKind = 'shop') {
    const name = keyword.trim();
    if (!name) return;
    // A search may come before the history was ever shown.
    await this.initSearchHistoryByStorage(kind);
    const history = keyOf(kind);
    if (this[history].some(entry => entry.name === name)) return;
    runInAction(() => {
      this[history] = [{name, time: Date.now()}, ...this[history]];
    });
    await setAsyncStorage(history, this[history]);
  }

  async initSearchHistoryByStorage(kind: SearchKind = 'shop') {
    const history = keyOf(kind);
    const entries = await getAsyncStorage<SearchHistoryEntry[]>(history).catch(() => null);
    runInAction(() => {
      this[history] = Array.isArray(entries) ? entries : [];
    });
  }

  clearSearchHistory(kind: SearchKind = 'shop') {
    const history = keyOf(kind);
    removeAsyncStorage(history);
    this[history] = [];
  }
}
