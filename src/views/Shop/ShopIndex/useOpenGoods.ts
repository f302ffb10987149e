import type {Digits} from '@/api/types/common';
import type {ShopProfile} from '@/api/types/mall';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import {isChannel} from '@/stores/shopTypes';

/** By which id `CommodityList` knows a shop: in a channel by its member's. Call it inside an observer. */
export function useGoodsOwner(shop: ShopProfile | null | undefined) {
  const {userStore} = useStores();
  return isChannel(userStore.shopAndSite?.shopType) ? shop?.memberId : shop?.id;
}

/** Opens all goods of a shop, or those of one of its categories. Call it inside an observer. */
export function useOpenGoods(shop: ShopProfile) {
  const navigation = usePageNavigation();
  const id = useGoodsOwner(shop);
  return (categoryId?: Digits) => navigation.navigate('CommodityList', {id, categoryId});
}
