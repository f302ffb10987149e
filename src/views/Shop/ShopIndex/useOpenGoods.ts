import type {Digits} from '@/api/types/common';
import type {ShopProfile} from '@/api/types/mall';
import {goesByMembers} from '@/services/goodsSource';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';

/** By which id `CommodityList` knows a shop. Call it inside an observer. */
export function useGoodsOwner(shop: ShopProfile | null | undefined) {
  const {userStore} = useStores();
  return goesByMembers(userStore.shopAndSite) ? shop?.memberId : shop?.id;
}

/** Opens all goods of a shop, or those of one of its categories. Call it inside an observer. */
export function useOpenGoods(shop: ShopProfile) {
  const navigation = usePageNavigation();
  const id = useGoodsOwner(shop);
  return (categoryId?: Digits) => navigation.navigate('CommodityList', {id, categoryId});
}
