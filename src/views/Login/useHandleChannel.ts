import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {useStackReset} from '@/services/useStackReset';
import {useStores} from '@/stores';
import type {ShopAndSiteRecord} from '@/stores/shopTypes';

const LEAVING = ['Login', 'ShopAndSite', 'Role'] as const;

/** In a channel mall a login ends in the member's channel. Who has none is asked to join one. */
export function useHandleChannel() {
  const {userStore, templateStore} = useStores();
  const {resetRoute} = useStackReset({anywhere: true});

  return async function handleChannel({siteInfo}: {siteInfo: ShopAndSiteRecord}) {
    const {code, data} = await PublicApi.getTemplateMobileMemberChannelMobileFindUpperChannel();
    // The request layer has told why.
    if (code !== CODE_SUCCESS) return;
    const [channel] = data ?? [];
    if (!channel) {
      resetRoute({blackList: LEAVING, addList: [{name: 'JoinCode', params: {siteInfo}}]});
      return;
    }
    templateStore.resetChannelMallDesignConfig();
    const {shopId} = siteInfo;
    userStore.updateCurrMemberSuperiorChannel({...channel, id: shopId, shopId, inviteCode: ''});
    resetRoute({blackList: LEAVING});
  };
}
