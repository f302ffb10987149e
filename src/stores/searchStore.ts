import {makeAutoObservable, observableRef, runInAction} from 'mobx';
import {priceFormat} from '@/services/money';
import {getAsyncStorage, removeAsyncStorage, setAsyncStorage} from '@/services/storage';
import {type FilterItem, type FilterParams, filterParamsOf, toggleFilter, withOrderedPrices} from './filters';
import type {RootStore} from './rootStore';

/** "channel" searches keep a history of their own; every other kind shares one. */
export type SearchKind = 'shop' | 'channel' | (string & {});

export type SearchHistoryEntry = {name: string; time: number};

const historyOf = (kind: SearchKind) =>
  kind === 'channel'
    ? ({key: 'channelSearchHistory', field: 'channelSearchHistory'} as const)
    : ({key: 'searchHistory', field: 'searchHistory'} as const);

/** The keyword, the search histories and the filters that search pages, lists and the filter drawer share. */
export class SearchStore {
  searchKeyword = '';
  searchHistory: SearchHistoryEntry[] = [];
  channelSearchHistory: SearchHistoryEntry[] = [];
  /** The applied chips. */
  filterList: FilterItem[] = [];
  /** The chips as the open filter drawer has them. */
  tempFilterList: FilterItem[] = [];
  /** The query that the chips amount to. */
  filterParams: FilterParams = {};
  /** The chips changed and the list has not yet taken new parameters. */
  filterUpdate = false;
  filterParamUpdate = false;
  prevFilterParams: FilterParams | undefined = undefined;
  /** The sections of the filter drawer, as `FILTER_CONFIG_TYPE` values. */
  filterConfig: string[] = [];
  listType = 'commodity';

  constructor(readonly rootStore: RootStore) {
    makeAutoObservable(
      this,
      {
        rootStore: false,
        searchHistory: observableRef,
        channelSearchHistory: observableRef,
        filterList: observableRef,
        tempFilterList: observableRef,
        filterParams: observableRef,
        prevFilterParams: observableRef,
        filterConfig: observableRef,
      },
      {autoBind: true},
    );
  }

  changeSearchKeyword(keyword?: string, kind: SearchKind = 'shop', isRecorded = true) {
    const name = (keyword ?? '').trim();
    this.searchKeyword = name;
    if (!name || !isRecorded) return;
    const {key, field} = historyOf(kind);
    if (this[field].some(entry => entry.name === name)) return;
    this[field] = [{name, time: Date.now()}, ...this[field]];
    setAsyncStorage(key, this[field]);
  }

  async initSearchHistoryByStorage(kind: SearchKind = 'shop') {
    const {key, field} = historyOf(kind);
    const entries = await getAsyncStorage<SearchHistoryEntry[]>(key).catch(() => null);
    runInAction(() => {
      this[field] = entries ?? [];
    });
  }

  clearSearchHistory(kind: SearchKind = 'shop') {
    const {key, field} = historyOf(kind);
    removeAsyncStorage(key);
    this[field] = [];
  }

  onFilter(chip: FilterItem, isMultiple = true) {
    this.filterList = toggleFilter(this.filterList, chip, isMultiple);
    this.filterUpdate = true;
    this.tempFilterList = this.filterList;
  }

  onTempFilter(chip: FilterItem, isMultiple = false) {
    this.tempFilterList = toggleFilter(this.tempFilterList, chip, isMultiple);
  }

  updateTempFilter(chips: FilterItem[]) {
    this.tempFilterList = chips;
  }

  /** Takes over the chips of the filter drawer. */
  updateFilter(chips: FilterItem[]) {
    this.filterUpdate = chips.length > 0;
    this.filterList = withOrderedPrices(chips, price => String(priceFormat(price)));
  }

  /** Turns the chips into the lists' query. Equal chips change nothing, so the lists don't load again. */
  onFilterParamChange(chips: FilterItem[], isMultiple = false) {
    const next = filterParamsOf(chips, isMultiple);
    if (JSON.stringify(next) === JSON.stringify(this.filterParams)) return;
    this.filterUpdate = false;
    this.filterParamUpdate = true;
    this.filterParams = next;
  }

  updateFilterParams() {
    this.filterParams = {};
  }

  updatePrevFilterParams(params: FilterParams) {
    this.prevFilterParams = params;
    this.filterParamUpdate = false;
  }

  updateFilterState(isChanged: boolean) {
    this.filterUpdate = isChanged;
  }

  updateFilterConfig(sections: string[]) {
    this.filterConfig = sections;
  }

  uploadListType(type: string) {
    this.listType = type;
  }
}
