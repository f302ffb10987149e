import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Commodity} from '@/api/types/commodity';
import {type FilterItem, filterParamsOf} from '@/components/GoodsList/filters';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {PointsSorts} from '@/components/PointsGoodsCard/PointsSorts';
import {ProductCardSkeleton} from '@/components/ProductCard';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {SHOP_TYPE_POINTS} from '@/stores/shopTypes';
import {pointsCard} from '../pointsCard';
import type {PointsParams} from '../routes';
import {usePointsMall} from '../usePointsMall';

const PAGE_SIZE = 8;

/** The points goods of one category. */
export default observer(function IngralCommodityList({
  route,
}: PageProps<PointsParams, 'IngralCommodityList'>) {
  const styles = useStyles(createStyles);
  const {categoryId, categoryName} = route.params;
  const mall = usePointsMall();
  const {userStore, locationStore} = useStores();
  const type = String(userStore.shopAndSite?.shopType ?? SHOP_TYPE_POINTS);
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const [sorting, setSorting] = useState<FilterItem[]>([]);
  const {orderType} = filterParamsOf(sorting);
  return (
    <Page title={categoryName}>
      <View style={styles.sorts}>
        <PointsSorts sorting={sorting} onChange={setSorting} />
      </View>
      <PagedList<Commodity>
        ask={current =>
          mall.findGoods(
            {
              current,
              pageSize: PAGE_SIZE,
              customerCategoryId: categoryId,
              provinceCode,
              cityCode,
              orderType,
            },
            {type},
          )
        }
        question={[mall, type, categoryId, provinceCode, cityCode, orderType]}
        pageSize={PAGE_SIZE}
        row={pointsCard}
        columns={2}
        separator={8}
        placeholder={<ProductCardSkeleton type="larger" />}
        empty={formatMessage({id: 'shop.other.no_now'})}
        contentStyle={styles.rows}
      />
    </Page>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    sorts: {
      flexDirection: 'row',
      gap: margins['margin-m'],
      height: 44,
      paddingHorizontal: paddings['padding-xs'],
      backgroundColor: colors.background,
    },
    rows: {padding: paddings['padding-xs']},
  });
