import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {GoodsListPage} from '@/components/GoodsList/GoodsListPage';
import {presetOf} from '@/components/GoodsList/presets';
import {goodsOf, sellerOf} from '@/services/goodsSource';
import type {PageProps} from '@/services/navigation';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {useOpening} from '@/services/useOpening';
import {useStores} from '@/stores';
import type {ShopParams} from '../routes';

/** All goods of one owner: a shop, the merchant of a self-operated mall, or a channel. */
export default observer(function CommodityList({route}: PageProps<ShopParams, 'CommodityList'>) {
  const {userStore} = useStores();
  const {id, idInList, ...wanted} = route.params;
  const seller = sellerOf(userStore.shopAndSite);
  const source = useMemo(() => goodsOf(seller, id), [seller, id]);
  return (
    <GoodsListPage
      key={useOpening()}
      source={source}
      preset={presetOf(wanted, source)}
      limits={{priceTypeList: [PRICE_TYPE_SPOT, PRICE_TYPE_CONSULTING], idInList}}
      sorts={['sales', 'price']}
      sections={['category', 'brand', 'price']}
    />
  );
});
