import {createContext, useContext, useEffect, useState} from 'react';
import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {ShopHome} from '@/api/types/mall';
import {useShopOfOwner} from '@/components/Membership';
import {type LoadedAnswer, useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

const VisitedShop = createContext<LoadedAnswer<ShopHome> | undefined>(undefined);

export const VisitedShopProvider = VisitedShop.Provider;

/** The shop in whose home the calling page stands as a tab; none for a page of its own. */
export const useVisitedShop = () => useContext(VisitedShop);

/** A shop's record with the layout of its home. Call it inside an observer. */
export function useShopHome(shopId: Digits | undefined): LoadedAnswer<ShopHome> {
  const {templateStore, userStore} = useStores();
  const mallId = userStore.shopAndSite?.shopId;
  const shop = useLoaded(
    () =>
      shopId && mallId
        ? PublicApi.getTemplateMobileMemberShopMobileMemberShopMain({
            siteId: 1,
            shopId: mallId,
            storeId: shopId,
          })
        : undefined,
    [shopId, mallId],
  );
  const {data} = shop;
  useEffect(() => {
    if (!data) return;
    templateStore.setVisitedShop(data);
    templateStore.setCollected(data.id, data.collectStatus ?? false);
  }, [data, templateStore]);

  // Whoever logs in on the page may have collected the shop before.
  const userId = userStore.userInfo?.userId;
  const [visitorId] = useState(userId);
  useShopOfOwner(data && userId !== visitorId ? data : {});
  return shop;
}
