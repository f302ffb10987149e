import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {SearchKind} from '@/stores/searchStore';

type Props = {
  /** Whose history it is: channels have one of their own. */
  kind?: SearchKind;
  onChoose: (keyword: string) => void;
};

/** What the buyer has searched for before, to search for again. */
export const SearchHistory = observer(function SearchHistory({kind = 'shop', onChoose}: Props) {
  const styles = useStyles(createStyles);
  const {searchStore} = useStores();
  useEffect(() => {
    searchStore.initSearchHistoryByStorage(kind);
  }, [searchStore, kind]);
  const entries = searchStore.historyOf(kind);
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          {formatMessage({id: 'searchView.searchHistory.title'})}
        </Text>
        <Tappable hitSlop={12} onPress={() => searchStore.clearSearchHistory(kind)}>
          <Text style={styles.clear}>{formatMessage({id: 'searchView.searchHistory.clearHistoryBtn'})}</Text>
        </Tappable>
      </View>
      {!entries.length && <Text style={styles.none}>{formatMessage({id: 'search.history.none'})}</Text>}
      <View style={styles.entries}>
        {entries.map(({name, time}) => (
          <Tappable key={`${time} ${name}`} hitSlop={4} onPress={() => onChoose(name)} style={styles.entry}>
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </Tappable>
        ))}
      </View>
    </View>
  );
});

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    block: {paddingHorizontal: paddings['padding-m'], paddingTop: paddings['padding-m']},
    head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    title: {fontSize: 14, fontWeight: '600', color: fonts.black1},
    clear: {fontSize: 12, color: fonts.black3},
    none: {marginTop: paddings['padding-s'], fontSize: 12, color: fonts.black3},
    // Four lines; what is older is cut off.
    entries: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 8,
      maxHeight: 148,
      marginTop: paddings['padding-s'],
      overflow: 'hidden',
    },
    entry: {
      maxWidth: '100%',
      height: 30,
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 15,
      backgroundColor: colors.border,
    },
    name: {fontSize: 12, color: fonts.black2},
  });
