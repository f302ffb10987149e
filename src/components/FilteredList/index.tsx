import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type Choice, FilterModal, type OptionGroup} from '@/components/FilterModal';
import {Header} from '@/components/Header';
import {Icons, Tabs} from '@/components/kit';
import {SearchBar} from '@/components/SearchBar';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import {useFollowing} from '@/services/useFollowing';
import {useSearch} from '@/services/useSearch';
import {useStores} from '@/stores';
import type {FilteredTab, TabLook} from './settings';
import {TabRows} from './TabRows';

export type {FilteredTab, ListQuery, RowTools} from './settings';
export type {Choice, OptionGroup};

type Props<Row> = TabLook<Row> & {
  /** A single one has no bar. */
  tabs: FilteredTab<Row>[];
  /** The key of the tab to open, whenever it changes; the first one unless told. */
  tab?: string;
  /** What to search for, whenever it changes. */
  keyword?: string;
  /** Says what a search looks through. */
  searchHint: string;
  /** A text or a switch between kinds of records. Without it the search field stands in the header. */
  title?: ReactNode;
  /** Only the cross in the field ends a search; an empty text leaves it as it is. */
  keepsSearch?: boolean;
  /** The search field under the title shows only when asked for. */
  hidesSearch?: boolean;
  /** Takes the place of the header's arrow. */
  back?: ReactNode;
  /** What there is to filter by; without it no filter is offered. */
  groups?: OptionGroup[];
  /** The filter covers the header, too, under a title of its own. */
  filterTitle?: string;
  /** What is chosen at first and after a reset. */
  firstChoice?: Choice;
  /** Holds the filter for as long as the app runs, from one visit of the page to the next; made outside of the page. */
  kept?: KeptFilter;
};

/** `const kept: KeptFilter = {}` beside a page: the member who opens it again finds the list filtered as he left it. */
export type KeptFilter = {chosen?: Choice; accountKey?: string};

const NOTHING: Choice = {};

const given = (chosen: Choice = NOTHING) =>
  Object.fromEntries(Object.entries(chosen).filter(([, value]) => value !== undefined));

/** The tab that comes with these filters. */
const tabFor = <Row,>(tabs: FilteredTab<Row>[], chosen: Choice) =>
  tabs.find(({sets = {}}) => {
    const filters = Object.entries(sets).filter(([, value]) => value !== undefined);
    return filters.length > 0 && filters.every(([group, value]) => chosen[group] === value);
  });

/** The list shows less than its tab says. */
const isNarrowed = (chosen: Choice, firstChoice: Choice, sets: Choice = NOTHING) =>
  Object.entries(given(chosen)).some(
    ([group, value]) => value !== firstChoice[group] && value !== sets[group],
  );

/**
 * Records to look through: in tabs, of which each keeps its rows, with a search and a filter for all of them. Whatever
 * was typed or marked counts when it is confirmed, and then for every page of every tab.
 */
export function FilteredList<Row>(props: Props<Row>) {
  const {
    tabs,
    searchHint,
    title,
    keepsSearch = false,
    hidesSearch = false,
    back,
    groups,
    filterTitle,
    kept,
    ...rest
  } = props;
  const {tab: firstTab, keyword: firstKeyword = '', firstChoice = NOTHING, ...look} = rest;
  const styles = useStyles(createStyles);
  const {accountKey} = useStores().userStore;
  const [left] = useState(() => (kept?.accountKey === accountKey ? kept?.chosen : undefined));
  const [start] = useState<Choice>(() => ({...firstChoice, ...given(left)}));
  const [open, setOpen] = useState(() => firstTab ?? (tabFor(tabs, start) ?? tabs[0]).key);
  const [keyword, search] = useSearch(firstKeyword);
  const [typed, setTyped] = useFollowing(firstKeyword);
  const [showsSearch, setShowsSearch] = useState(!hidesSearch);
  const [showsFilter, setShowsFilter] = useState(false);
  const [marked, setMarked] = useState(start);
  const [chosen, setChosen] = useState(() =>
    left && !firstTab ? start : {...start, ...tabs.find(({key}) => key === open)?.sets},
  );
  useEffect(() => {
    if (kept) Object.assign(kept, {chosen, accountKey});
  }, [kept, chosen, accountKey]);
  const [expiry] = useState(() => new Map<string, () => void>());
  const [followed, setFollowed] = useState(firstTab);
  if (firstTab !== followed) {
    setFollowed(firstTab);
    openTab(firstTab);
  }

  function openTab(wanted?: string) {
    const {key, sets} = tabs.find(({key}) => key === wanted) ?? tabs[0];
    setOpen(key);
    if (sets) setChosen(old => ({...old, ...sets}));
  }

  function confirm() {
    setChosen(marked);
    setShowsFilter(false);
  }

  const field = (
    <SearchBar
      clearable
      placeholder={searchHint}
      value={typed}
      onChange={setTyped}
      searchOnClearAction={false}
      onClear={search}
      onSearch={text => (text.trim() || !keepsSearch) && search(text.trim())}
    />
  );
  const icon = (name: 'search1' | 'filter', id: TextId, isInForce: boolean, press: () => void) => (
    <Icons
      name={name}
      size={22}
      color={isInForce ? science.colors.primary : science.fonts.black1}
      accessibilityLabel={formatMessage({id})}
      aria-selected={isInForce}
      onPress={press}
    />
  );
  const isFiltered = isNarrowed(chosen, firstChoice, tabs.find(({key}) => key === open)?.sets);
  const header = (
    <>
      <Header
        statusBar
        isTitleWide={typeof title !== 'string'}
        title={title}
        search={!title && field}
        back={back}
        extraText={
          <View style={styles.icons}>
            {hidesSearch &&
              icon('search1', 'search.btn.text', Boolean(keyword.text), () => setShowsSearch(!showsSearch))}
            {groups && icon('filter', 'common.shaixuan', isFiltered, () => setShowsFilter(!showsFilter))}
          </View>
        }
      />
      {title && showsSearch && field}
    </>
  );
  const rows = (tab: FilteredTab<Row>) => (
    <TabRows
      {...look}
      tab={tab}
      isOpen={tab.key === open}
      keyword={keyword}
      chosen={chosen}
      expiry={expiry}
    />
  );

  return (
    <View style={styles.page}>
      {groups ? (
        <FilterModal.Groups
          renderHeaderComponent={header}
          title={filterTitle}
          visible={showsFilter}
          onClose={() => setShowsFilter(false)}
          groups={groups}
          chosen={marked}
          onChoose={(group, value) => setMarked({...marked, [group]: value})}
          onReset={() => setMarked(firstChoice)}
          onConfirm={confirm}
        />
      ) : (
        header
      )}
      {tabs.length === 1 ? (
        rows(tabs[0])
      ) : (
        <Tabs
          index={Math.max(
            0,
            tabs.findIndex(({key}) => key === open),
          )}
          onChange={index => openTab(tabs[index].key)}
          tabBarStyle={styles.bar}
          tabBarProps={{
            labelStyle: styles.label,
            activeColor: science.fonts.black1,
            activeLabelStyle: styles.active,
          }}
        >
          {tabs.map(tab => (
            <Tabs.TabItem key={tab.key} activeKey={tab.key} title={tab.title}>
              {rows(tab)}
            </Tabs.TabItem>
          ))}
        </Tabs>
      )}
    </View>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    icons: {flexDirection: 'row', gap: margins['margin-m']},
    bar: {minHeight: 44, backgroundColor: colors.background},
    label: {fontSize: 14, color: fonts.black2},
    active: {fontWeight: '600', color: fonts.black1},
  });
