import {useCallback, useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {FilterModal} from '@/components/FilterModal';
import {Header} from '@/components/Header';
import {Icons} from '@/components/kit';
import {PagedList} from '@/components/PagedList';
import {SearchBar} from '@/components/SearchBar';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useSearch} from '@/services/useSearch';
import type {WorklistSettings} from './settings';
import {WorklistCard} from './WorklistCard';

export {CardTitle} from './CardTitle';
export {byKeyword, type Opens, type RowButton, type WorklistSettings} from './settings';

type Props<Row> = {
  list: WorklistSettings<Row>;
  /** Another value, such as the page's new parameters, loads the list anew. */
  reloadWith?: unknown;
  /** Learns that a page which the list had opened has made it load anew. */
  onRefresh?: () => void;
};

/**
 * The documents that wait for one step of their way: to search, to look at, and to take the step from. From its title
 * it leads to the lists of the other steps.
 */
export function Worklist<Row>({list, reloadWith, onRefresh}: Props<Row>) {
  const styles = useStyles(createStyles);
  const [showsSiblings, setShowsSiblings] = useState(false);
  const [showsSearch, setShowsSearch] = useState(false);
  const [typed, setTyped] = useState('');
  const [keyword, search] = useSearch('');
  const rows = usePagedList(current => list.ask(current, keyword.text), [list, keyword], {
    pageSize: list.pageSize,
    // Colleagues work through the same list.
    refreshOnReturn: true,
  });

  const {reload, refresh: renewRows} = rows;
  const told = useRef(onRefresh);
  told.current = onRefresh;
  const refresh = useCallback(() => {
    told.current?.();
    renewRows();
  }, [renewRows]);
  const row = useCallback(
    (item: Row) => <WorklistCard row={item} list={list} refresh={refresh} />,
    [list, refresh],
  );

  const loadedWith = useRef(reloadWith);
  useEffect(() => {
    if (loadedWith.current !== reloadWith) reload();
    loadedWith.current = reloadWith;
  }, [reloadWith, reload]);

  const header = (
    <>
      <Header
        statusBar
        title={
          <Tappable
            aria-expanded={showsSiblings}
            hitSlop={12}
            onPress={() => setShowsSiblings(!showsSiblings)}
            style={styles.title}
          >
            <Text numberOfLines={2} style={styles.titleText}>
              {formatMessage({id: list.title})}
            </Text>
            <Icons name={showsSiblings ? 'caretup' : 'caretdown'} size={10} color={science.fonts.black3} />
          </Tappable>
        }
        extraText={
          <Icons
            name="search1"
            size={22}
            color={keyword.text ? science.colors.primary : science.fonts.black1}
            aria-selected={Boolean(keyword.text)}
            accessibilityLabel={formatMessage({id: 'search.btn.text'})}
            onPress={() => setShowsSearch(!showsSearch)}
          />
        }
      />
      {showsSearch && (
        <SearchBar
          clearable
          focus
          placeholder={formatMessage({id: list.searchHint})}
          value={typed}
          onChange={setTyped}
          onSearch={text => search(text.trim())}
        />
      )}
    </>
  );

  return (
    <View style={styles.page}>
      <FilterModal.Shortcut
        renderHeaderComponent={header}
        visible={showsSiblings}
        onClose={() => setShowsSiblings(false)}
        dataSource={list.siblings}
        current={list.code}
      />
      <PagedList
        list={rows}
        row={row}
        keyOf={list.keyOf}
        separator={8}
        firstRows={4}
        empty={formatMessage({id: 'workbench.zanwushuju~'})}
        canPull={list.canPull}
        contentStyle={styles.rows}
      />
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    title: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    titleText: {
      flexShrink: 1,
      fontSize: 16,
      lineHeight: 20,
      fontWeight: 'bold',
      textAlign: 'center',
      color: fonts.black1,
    },
    rows: {padding: paddings['padding-xs']},
  });
