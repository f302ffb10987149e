import {useState} from 'react';
import {PublicApi} from '@/api';
import {dispatch} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';
import type {Product} from './useProductDetail';

/** Whether the goods are in the buyer's collection, and what puts them in or takes them out. Call it in an observer. */
export function useCommodityCollect({
  productInfo,
  source,
  settings,
}: Pick<Product, 'productInfo' | 'source' | 'settings'>) {
  const {userInfo, accountKey} = useStores().userStore;
  const id = productInfo?.id;
  const {data} = useLoaded(
    () =>
      userInfo && id && settings.canCollect
        ? PublicApi.getSearchShopCommodityCollectGetCommodityCollect({commodityId: String(id)})
        : undefined,
    [userInfo, id, settings],
  );
  // What the buyer has done here counts, also when an answer from before it comes only now.
  const collector = `${accountKey} ${id}`;
  const [done, setDone] = useState<{collector: string; isCollected: boolean}>();
  const isCollected = done?.collector === collector ? done.isCollected : Boolean(data?.isCollect);

  const [toggle] = useSave(
    () => {
      if (!id) return undefined;
      const {isStoreGoods, channelMemberId, shopType: type = ''} = source;
      const ofStore = {commodityId: id, type};
      const ofChannel = {channelCommodityId: id, type, channelMemberId};
      if (isCollected) {
        return isStoreGoods
          ? PublicApi.postSearchShopCommodityCollectDeleteCommodityCollect(ofStore)
          : PublicApi.postSearchMobileShopCommodityCollectChannelDeleteCommodityCollect(ofChannel);
      }
      return isStoreGoods
        ? PublicApi.postSearchShopCommodityCollectSaveCommodityCollect(ofStore)
        : PublicApi.postSearchMobileShopCommodityCollectChannelSaveCommodityCollect(ofChannel);
    },
    {
      success: formatMessage({
        id: isCollected ? 'stocksSourcing.quxiaoshoucang' : 'stocksSourcing.yishoucang',
      }),
      tell: () => setDone({collector, isCollected: !isCollected}),
    },
  );
  return {isCollected, handleCollect: () => (userInfo ? toggle() : dispatch('Login'))};
}
