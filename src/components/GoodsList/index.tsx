import {observer} from 'mobx-react-lite';
import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Commodity, CommoditySearch} from '@/api/types/commodity';
import {PagedList} from '@/components/PagedList';
import {ProductCard, ProductCardSkeleton, recordOf} from '@/components/ProductCard';
import type {ListType} from '@/components/SwitchListButton';
import {type Theme, useStyles} from '@/components/theme';
import type {GoodsSource} from '@/services/goodsSource';
import {successWith} from '@/services/request';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import type {Keyword} from '@/services/useSearch';
import {useStores} from '@/stores';
import {FilterDrawerContent} from './FilterDrawer';
import {type FilterItem, type FilterSection, filterParamsOf} from './filters';
import {SortBar, SortButton} from './SortBar';
import {GOODS_SORTS, type GoodsSort, sortedBy, sortOf} from './sorts';

export type GoodsListProps = {
  /** Where the goods are searched for; without one there are none. Another record is another question. */
  source: GoodsSource | undefined;
  keyword: Keyword;
  /** What the list is filtered by when the page opens. */
  preset?: FilterItem[];
  /** Limits that the buyer doesn't see. A filter for the same field takes their place. */
  limits?: Pick<CommoditySearch, 'priceTypeList' | 'idInList' | 'carriageType'>;
  sorts: readonly GoodsSort[];
  /** Of the filter drawer. */
  sections: readonly FilterSection[];
  /** Asks for one category or brand as a list, too. */
  onlyLists?: boolean;
  pageSize?: number;
  type?: ListType;
  /** Stands in the place of the list while there is neither a keyword nor a filter. */
  idle?: ReactNode;
  /** False in a tab that is not the one on screen. */
  isShown?: boolean;
};

const NO_GOODS = successWith([]);

const rows = {
  default: (goods: Commodity) => <ProductCard data={recordOf(goods)} />,
  larger: (goods: Commodity) => <ProductCard data={recordOf(goods)} type="larger" />,
};

/** Goods that are searched for, sorted and filtered. Each list keeps its own filters and sort. */
export const GoodsList = observer(function GoodsList(props: GoodsListProps) {
  const {source, keyword, preset = [], limits, sorts, sections, onlyLists, pageSize = 8} = props;
  const {type = 'default', idle, isShown = true} = props;
  const styles = useStyles(createStyles);
  const {provinceCode, cityCode} = useStores().locationStore.currentCity ?? {};
  const [filters, setFilters] = useState(preset);
  const [isFiltering, setIsFiltering] = useState(false);

  const isIdle = idle !== undefined && !keyword.text && !filters.length;
  const search = {...limits, ...filterParamsOf(filters, onlyLists)};
  const list = usePagedList<Commodity>(
    async current =>
      source?.findGoods({current, pageSize, provinceCode, cityCode, name: keyword.text, ...search}) ??
      NO_GOODS,
    [source, keyword, provinceCode, cityCode, JSON.stringify(search)],
    {pageSize, isEnabled: isShown && !isIdle},
  );
  if (isIdle) return idle;

  const order = sortOf(filters);
  return (
    <View style={styles.list}>
      <SortBar filters={filters} onFilter={() => setIsFiltering(true)}>
        {sorts.map(sort => {
          const {label, keys} = GOODS_SORTS[sort];
          const [falling, rising] = keys;
          return (
            <SortButton
              key={sort}
              label={formatMessage({id: label})}
              isChosen={keys.some(key => key === order)}
              direction={rising ? (order === rising ? 'up' : order === falling ? 'down' : 'none') : undefined}
              onPress={() => setFilters(sortedBy(filters, sort))}
            />
          );
        })}
      </SortBar>
      <PagedList
        // Another kind of cards is another list, from its top.
        key={type}
        list={list}
        row={rows[type]}
        columns={type === 'larger' ? 2 : 1}
        separator={8}
        placeholder={<ProductCardSkeleton type={type} />}
        empty={formatMessage({id: 'commodityList.status.noData'})}
        contentStyle={styles.rows}
      />
      {source && (
        <FilterDrawerContent
          visible={isFiltering}
          onClose={() => setIsFiltering(false)}
          source={source}
          sections={sections}
          filters={filters}
          onApply={setFilters}
        />
      )}
    </View>
  );
});

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    list: {flex: 1, backgroundColor: colors.border},
    rows: {padding: paddings['padding-xs']},
  });
