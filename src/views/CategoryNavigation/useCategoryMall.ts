import {useStores} from '@/stores';
import {
  isWithinChannel,
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT,
  SHOP_TYPE_ENTERPRISE,
} from '@/stores/shopTypes';

const SELF_OPERATED = [SHOP_PROPERTY_BUSINESS_SELF_SUPPORT, SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT];

/** Where the page's goods are sold. Call it inside an observer. */
export function useCategoryMall() {
  const {userStore, templateStore, locationStore} = useStores();
  const {id, shopId, shopType, property = 0} = userStore.shopAndSite ?? {};
  const {provinceCode, cityCode} = locationStore.currentCity ?? {};
  const place = {shopId, city: {provinceCode, cityCode}};
  if (isWithinChannel(shopType)) {
    return {...place, kind: 'channel', owner: templateStore.channelInfo} as const;
  }
  if (shopType === SHOP_TYPE_ENTERPRISE && SELF_OPERATED.includes(property)) {
    return {...place, kind: 'self', owner: templateStore.selfInfo, recordId: id ?? shopId} as const;
  }
  return {...place, kind: 'enterprise'} as const;
}

export type CategoryMall = ReturnType<typeof useCategoryMall>;
