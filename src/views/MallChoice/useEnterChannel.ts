import type {ShopRecord} from '@/api/types/mall';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import type {ShopAndSiteInput} from '@/stores/shopTypes';

/** Makes a channel the buyer's own, with the mall that it belongs to, and shows who runs it. */
export function useEnterChannel(mall: ShopAndSiteInput | undefined) {
  const navigation = usePageNavigation();
  const {templateStore, userStore} = useStores();
  return async (channel: ShopRecord) => {
    templateStore.resetChannelMallDesignConfig();
    await userStore.updateCurrMemberSuperiorChannel(channel);
    if (mall) await userStore.setShopAndSite(mall);
    navigation.navigate('ShopAbout', {shopInfo: channel, type: 'channel'});
  };
}
