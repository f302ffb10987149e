import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {GoodsList} from '@/components/GoodsList';
import {presetOf} from '@/components/GoodsList/presets';
import {Tabs} from '@/components/kit';
import {science} from '@/components/theme';
import {MALL_GOODS} from '@/services/goodsSource';
import type {PageProps} from '@/services/navigation';
import type {Given} from '@/services/route';
import {formatMessage} from '@/services/text';
import {useOpening} from '@/services/useOpening';
import {AutoComplete} from '../AutoComplete';
import type {SearchParams} from '../routes';
import {SearchHistory} from '../SearchHistory';
import {useKeyword} from '../useKeyword';
import {CommodityHotRank} from './CommodityHotRank';
import type {PanelProps} from './panel';
import {ShopsSearch} from './ShopsSearch';

const GOODS = 1;
const SHOPS = 2;

/** The search among all goods and shops of the mall. */
export default function SearchPage({route}: PageProps<SearchParams, 'SearchPage'>) {
  return <MallSearch key={useOpening()} {...route.params} />;
}

function MallSearch({type, ...wanted}: Given<SearchParams['SearchPage']>) {
  const {typed, setTyped, keyword, search} = useKeyword();
  const [tab, setTab] = useState(0);
  // A link gives the type as text.
  const kind = Number(type) || 0;
  const placeholder = kind === GOODS || kind === SHOPS ? kind : 3;
  const panel = {keyword, wanted, onSearch: search};
  return (
    <AutoComplete
      placeholder={formatMessage({id: `searchView.showPlaceHolder.${placeholder}`})}
      value={typed}
      onChange={setTyped}
      onSearch={search}
      showCancel
      startsTyping={!presetOf(wanted, MALL_GOODS).length}
    >
      {kind === GOODS && <CommoditySearch {...panel} />}
      {kind === SHOPS && <ShopsSearch {...panel} />}
      {kind === 0 && (
        <Tabs
          index={tab}
          onChange={setTab}
          style={styles.tabs}
          tabBarProps={{activeColor: science.colors.primary}}
          indicatorStyle={styles.underline}
        >
          <Tabs.TabItem activeKey="first" title={formatMessage({id: 'searchView.tab.first'})}>
            <View style={styles.panel}>
              <CommoditySearch {...panel} isShown={tab === 0} />
            </View>
          </Tabs.TabItem>
          <Tabs.TabItem activeKey="second" title={formatMessage({id: 'searchView.tab.second'})}>
            <View style={styles.panel}>
              <ShopsSearch {...panel} isShown={tab === 1} />
            </View>
          </Tabs.TabItem>
        </Tabs>
      )}
    </AutoComplete>
  );
}

const CommoditySearch = ({keyword, wanted, onSearch, isShown}: PanelProps) => (
  <GoodsList
    source={MALL_GOODS}
    keyword={keyword}
    preset={presetOf(wanted, MALL_GOODS)}
    sorts={['sales', 'credit', 'price']}
    sections={['category', 'brand', 'price', 'priceType']}
    pageSize={10}
    isShown={isShown}
    idle={
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <SearchHistory onChoose={onSearch} />
        <CommodityHotRank />
      </ScrollView>
    }
  />
);

const styles = StyleSheet.create({
  tabs: {flex: 1},
  underline: {backgroundColor: science.colors.primary},
  panel: {flex: 1},
});
