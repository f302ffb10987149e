import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {GoodsListPage} from '@/components/GoodsList/GoodsListPage';
import {presetOf} from '@/components/GoodsList/presets';
import {goodsOf, MALL_GOODS, sellerOf} from '@/services/goodsSource';
import type {PageProps} from '@/services/navigation';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/services/order/constants';
import {useOpening} from '@/services/useOpening';
import {useStores} from '@/stores';
import type {GoodsParams} from '../routes';

type Code = 'StocksSourcingIndex' | 'SoleSourcingIndex';

/** The goods of the whole mall that have a price, or those with a price on request; also as main tabs. */
export default observer(function GoodsIndex({route}: PageProps<GoodsParams, Code>) {
  const {userStore, templateStore} = useStores();
  const {idInList, ...wanted} = route.params;
  // The tabs go by names of their own.
  const isOnRequest = route.name.startsWith('SoleSourcing');
  const isSelfOperated = sellerOf(userStore.shopAndSite) === 'own';
  const {memberId} = templateStore.selfInfo ?? userStore.currentSelfMallInfo ?? {};
  const source = useMemo(
    () => (isSelfOperated && !isOnRequest ? goodsOf('own', memberId) : MALL_GOODS),
    [isSelfOperated, isOnRequest, memberId],
  );
  return (
    <GoodsListPage
      key={useOpening()}
      hasBack={route.name.endsWith('Index')}
      source={source}
      preset={presetOf(wanted, source)}
      limits={{
        priceTypeList: [isOnRequest ? PRICE_TYPE_CONSULTING : PRICE_TYPE_SPOT],
        idInList: idInList?.length ? idInList : undefined,
      }}
      sorts={['sales', 'credit', 'price']}
      sections={['category', 'brand', 'price']}
      onlyLists
    />
  );
});
