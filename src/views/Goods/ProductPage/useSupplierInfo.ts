import {PublicApi} from '@/api';
import type {CommodityDetail} from '@/api/types/commodity';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import {
  isChannel,
  SHOP_PROPERTY_BUSINESS,
  SHOP_PROPERTY_CUSTOMER,
  SHOP_TYPE_ENTERPRISE,
} from '@/stores/shopTypes';

/** The vendor's shop. A self-operated mall has none. Call it in an observer. */
export function useSupplierInfo(productInfo: CommodityDetail | undefined) {
  const {shopAndSite} = useStores().userStore;
  const {shopType, property = 0} = shopAndSite ?? {};
  const hasShops =
    shopType !== SHOP_TYPE_ENTERPRISE || [SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_CUSTOMER].includes(property);
  // A channel knows its shops by their members.
  const id = isChannel(shopType) ? productInfo?.memberId : productInfo?.storeId;
  return useLoaded(
    () =>
      hasShops && id ? PublicApi.getTemplateMobileMemberShopMobileFindById({id: String(id)}) : undefined,
    [hasShops, id],
  ).data;
}
