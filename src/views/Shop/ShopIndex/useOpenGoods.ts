import type {Digits} from '@/api/types/common';
import type {ShopProfile} from '@/api/types/mall';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import {isChannel} from '@/stores/shopTypes';

/** Opens all goods of a shop, or those of one of its categories. */
export function useOpenGoods({id, memberId}: ShopProfile) {
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  return (categoryId?: Digits) =>
    navigation.navigate('CommodityList', {
      id: isChannel(userStore.shopAndSite?.shopType) ? memberId : id,
      categoryId,
    });
}
