import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {CityFilter} from '@/api/types/area';
import type {ActivityCommodities, ActivityCommodity} from '@/api/types/marketing';
import {SearchHeader} from '@/components/GoodsList/SearchHeader';
import {PagedList} from '@/components/PagedList';
import {ProductCard, ProductCardSkeleton, recordOf} from '@/components/ProductCard';
import {useSwitchListChange} from '@/components/SwitchListButton';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {usePagedList} from '@/services/usePagedList';
import {useSearch} from '@/services/useSearch';
import {useStores} from '@/stores';
import {CampaignPoster} from '../CampaignPoster';
import type {GoodsParams} from '../routes';

type RouteOf<Code extends keyof GoodsParams> = PageProps<GoodsParams, Code>['route'];
type Route = RouteOf<'SalesCampaignList'> | RouteOf<'ConponSimilarList'>;
type Search = CityFilter & {shopId?: number; productName: string};

/** The goods; those of an activity come with what a poster says of it. */
function askForGoods(
  route: Route,
  search: Search,
): Promise<ApiReply<ActivityCommodities | ActivityCommodity[] | null>> {
  if (route.name === 'ConponSimilarList') {
    const {couponId, belongType} = route.params;
    return PublicApi.postMarketingMobileCouponGoodsList({...search, couponId, belongType});
  }
  const {activityId, belongType, skuId} = route.params;
  return PublicApi.postMarketingMobileActivityGoodsRelationTag({
    ...search,
    activityId,
    belongType,
    skuId: Number(skuId),
  });
}

const cardOf = ({productId, productName, price, ...goods}: ActivityCommodity) => ({
  ...recordOf({...goods, id: productId, name: productName, min: price}),
  // The price is already that of the promotion.
  preferentialPrice: undefined,
});

const rows = {
  default: (goods: ActivityCommodity) => <ProductCard data={cardOf(goods)} />,
  larger: (goods: ActivityCommodity) => <ProductCard data={cardOf(goods)} type="larger" />,
};

/** The goods that an activity or a coupon holds for, so that the buyer can collect more of them. */
export default observer(function PromotionGoods({route}: {route: Route}) {
  const styles = useStyles(createStyles);
  const {userStore, locationStore} = useStores();
  const {shopId} = userStore.shopAndSite ?? {};
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const [keyword, searchFor] = useSearch('');
  const [activity, setActivity] = useState<ActivityCommodities>();
  const {listType, next} = useSwitchListChange();
  const list = usePagedList<ActivityCommodity>(
    async () => {
      const search = {shopId, productName: keyword.text, provinceCode, cityCode};
      const reply = await askForGoods(route, search);
      if (!reply.data || Array.isArray(reply.data)) return {...reply, data: reply.data};
      setActivity(reply.data);
      return {...reply, data: reply.data.commodityList ?? []};
    },
    [route.params, keyword, shopId, provinceCode, cityCode],
    // Under their poster the goods stay while others are searched for.
    {keepsOld: route.name === 'SalesCampaignList'},
  );

  const nothing = formatMessage({id: 'stocksSourcing.meiyougengduoshang'});
  return (
    <View style={styles.page}>
      <SearchHeader onSearch={searchFor} listType={listType} onSwitch={next} />
      <PagedList
        // Another kind of cards is another list, from its top.
        key={listType}
        list={list}
        keyOf={({productId}) => productId}
        row={rows[listType]}
        columns={listType === 'larger' ? 2 : 1}
        separator={8}
        head={
          activity && (
            <View style={styles.poster}>
              <CampaignPoster activity={activity} />
            </View>
          )
        }
        placeholder={<ProductCardSkeleton type={listType} />}
        empty={nothing}
        endText={nothing}
        contentStyle={styles.rows}
      />
    </View>
  );
});

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    rows: {padding: paddings['padding-xs']},
    poster: {marginBottom: margins['margin-xs']},
  });
