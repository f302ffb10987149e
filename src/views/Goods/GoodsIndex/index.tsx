import {observer} from 'mobx-react-lite';
import {useMemo} from 'react';
import {GoodsListPage} from '@/components/GoodsList/GoodsListPage';
import {presetOf} from '@/components/GoodsList/presets';
import {goodsOf, MALL_GOODS, sellerOf} from '@/services/goodsSource';
import type {PageProps} from '@/services/navigation';
import {useOpening} from '@/services/useOpening';
import {useStores} from '@/stores';
import {PRICE_TYPE_CONSULTING, PRICE_TYPE_SPOT} from '@/stores/orderConstants';
import type {GoodsParams} from '../routes';

type Code = 'StocksSourcingIndex' | 'SoleSourcingIndex';

/**
 * The goods of the whole mall that have a price, or those with a price on request; also as main tabs. In a self-operated
 * mall and in a channel they are those of its owner.
 */
export default observer(function GoodsIndex({route}: PageProps<GoodsParams, Code>) {
  const {userStore, templateStore} = useStores();
  const {idInList, ...wanted} = route.params;
  // The tabs go by names of their own.
  const isOnRequest = route.name.startsWith('SoleSourcing');
  const seller = sellerOf(userStore.shopAndSite);
  const owner =
    seller === 'own'
      ? (templateStore.selfInfo ?? userStore.currentSelfMallInfo)
      : userStore.currentMemberSuperChannel;
  const memberId = owner?.memberId;
  const source = useMemo(
    () => (seller && seller !== 'shop' ? goodsOf(seller, memberId) : MALL_GOODS),
    [seller, memberId],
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
