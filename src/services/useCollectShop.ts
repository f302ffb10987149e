import {PublicApi} from '@/api';
import type {ShopProfile} from '@/api/types/mall';
import {Toast} from '@/components/kit';
import {useStores} from '@/stores';
import {sendEvent} from './events';
import {formatMessage} from './text';
import {useSave} from './useSave';

/**
 * Whether the user has collected a shop, and the button's action that turns it round. All buttons of one shop agree, on
 * whichever page they stand. Call it inside an observer.
 */
export function useCollectShop(shop: Pick<ShopProfile, 'id' | 'collectStatus'> | null | undefined) {
  const {templateStore} = useStores();
  const id = shop?.id;
  const known = id === undefined ? undefined : templateStore.collectedShops.get(id);
  const isCollected = known ?? shop?.collectStatus ?? false;

  const [toggle, isBusy] = useSave(
    () =>
      id === undefined
        ? undefined
        : PublicApi.postTemplateMobileMemberShopMobileCollect({id, status: !isCollected}),
    {
      tell: () => {
        templateStore.setCollected(id!, !isCollected);
        Toast.show(formatMessage({id: isCollected ? 'shopView.about.show.2' : 'shopView.about.show.1'}));
        sendEvent('collectShopChange');
      },
    },
  );
  return {isCollected, toggle, isBusy};
}
