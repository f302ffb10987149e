import {StyleSheet, View} from 'react-native';
import {useSwitchListChange} from '@/components/SwitchListButton';
import {useSearch} from '@/services/useSearch';
import {GoodsList, type GoodsListProps} from '.';
import {SearchHeader} from './SearchHeader';

type Props = Omit<GoodsListProps, 'keyword' | 'type' | 'idle' | 'isShown'> & {
  /** False where the page stands in a tab of its own. */
  hasBack?: boolean;
};

/** A page of goods with a field to search among them, one below another or as tiles. */
export function GoodsListPage({hasBack, ...list}: Props) {
  const [keyword, search] = useSearch(undefined);
  const {listType, next} = useSwitchListChange();
  return (
    <View style={styles.page}>
      <SearchHeader hasBack={hasBack} onSearch={search} listType={listType} onSwitch={next} />
      <GoodsList {...list} keyword={keyword} type={listType} />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
