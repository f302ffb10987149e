import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {ShopWithProducts} from '@/api/types/mall';
import {FilterDrawerContent} from '@/components/GoodsList/FilterDrawer';
import {FILTER_TYPE, type FilterItem, filterParamsOf, toggleFilter} from '@/components/GoodsList/filters';
import {presetOf} from '@/components/GoodsList/presets';
import {SortBar, SortButton} from '@/components/GoodsList/SortBar';
import {PagedList} from '@/components/PagedList';
import {isOpenShop, ShopItem, ShopItemSkeleton} from '@/components/ShopItem';
import {type Theme, useStyles} from '@/components/theme';
import {MALL_GOODS} from '@/services/goodsSource';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useStores} from '@/stores';
import type {PanelProps} from './panel';
import {ShopCategory} from './ShopCategory';
import {ShopsHotRank} from './ShopsHotRank';
import {HIGHEST_CREDIT_FIRST} from './shops';

const shopRow = (shop: ShopWithProducts) =>
  isOpenShop(shop) && (
    <View style={rowStyles.row}>
      <ShopItem {...shop} />
    </View>
  );

/** The shops of the mall, by name and by what they sell. */
export const ShopsSearch = observer(function ShopsSearch({keyword, wanted, isShown = true}: PanelProps) {
  const styles = useStyles(createStyles);
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  // Of all that a page may be opened for, shops know categories alone.
  const [filters, setFilters] = useState<FilterItem[]>(() =>
    presetOf({categoryId: wanted.categoryId, categoryName: wanted.categoryName}, MALL_GOODS),
  );
  const [isFiltering, setIsFiltering] = useState(false);
  const isIdle = !keyword.text && !filters.length;
  const {categoryId, orderType = HIGHEST_CREDIT_FIRST} = filterParamsOf(filters);
  const list = usePagedList<ShopWithProducts>(
    current =>
      PublicApi.getTemplateMobileMemberShopMobileMemberShopList({
        current,
        pageSize: 10,
        memberName: keyword.text ?? '',
        orderType,
        provinceCode,
        cityCode,
        categoryId,
      }),
    [keyword, orderType, provinceCode, cityCode, categoryId],
    {isEnabled: isShown && !isIdle},
  );

  if (isIdle) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <ShopCategory
          onChoose={({id, name}) => {
            Keyboard.dismiss();
            setFilters([{type: FILTER_TYPE.category, key: id, title: name}]);
          }}
        />
        <ShopsHotRank />
      </ScrollView>
    );
  }
  const lowestFirst = {
    type: FILTER_TYPE.shopCreditSort,
    key: 'creditSort',
    title: formatMessage({id: 'searchView.shopsSearch.creditSort'}),
  };
  return (
    <View style={styles.list}>
      <SortBar filters={filters} onFilter={() => setIsFiltering(true)}>
        <SortButton
          label={formatMessage({id: 'searchView.shopsSearch.button.1'})}
          isChosen={orderType === HIGHEST_CREDIT_FIRST}
          onPress={() => setFilters(toggleFilter(filters, lowestFirst, false))}
        />
      </SortBar>
      <PagedList
        list={list}
        row={shopRow}
        placeholder={
          <View style={styles.waiting}>
            {[1, 2, 3, 4].map(place => (
              <ShopItemSkeleton key={place} />
            ))}
          </View>
        }
        empty={formatMessage({id: 'searchView.shopsSearch.listEmptyComponent'})}
        contentStyle={styles.rows}
      />
      <FilterDrawerContent
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        source={MALL_GOODS}
        sections={['category']}
        hasOneCategory
        filters={filters}
        onApply={setFilters}
      />
    </View>
  );
});

const rowStyles = StyleSheet.create({row: {marginBottom: 8}});

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    list: {flex: 1, backgroundColor: colors.border},
    rows: {padding: paddings['padding-xs']},
    waiting: {gap: 8},
  });
