import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Header} from '@/components/Header';
import {SearchBar} from '@/components/SearchBar';
import {SwitchListButton, useSwitchListChange} from '@/components/SwitchListButton';
import {formatMessage} from '@/services/text';
import {GoodsList, type GoodsListProps, type Keyword} from '.';

type Props = Omit<GoodsListProps, 'keyword' | 'type' | 'idle' | 'isShown'> & {
  /** False where the page stands in a tab of its own. */
  hasBack?: boolean;
};

/** A page of goods with a field to search among them, one below another or as tiles. */
export function GoodsListPage({hasBack = true, ...list}: Props) {
  const [typed, setTyped] = useState('');
  const [keyword, setKeyword] = useState<Keyword>({});
  const {listType, next} = useSwitchListChange();
  return (
    <View style={styles.page}>
      <Header
        statusBar
        hasLeft={hasBack}
        title={
          <View style={styles.search}>
            <SearchBar
              clearable
              placeholder={formatMessage({id: 'commodityList.ple.commodityName'})}
              value={typed}
              onChange={setTyped}
              onSearch={text => setKeyword({text: text.trim()})}
            />
          </View>
        }
        extraText={<SwitchListButton type={listType} onSwitch={next} />}
      />
      <GoodsList {...list} keyword={keyword} type={listType} />
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}, search: {flex: 1, marginVertical: -8}});
