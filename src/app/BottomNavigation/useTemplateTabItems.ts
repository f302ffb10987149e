import {useEffect, useState} from 'react';
import type {AdornContent} from '@/api/types/mall';
import {usePageNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {isChannel, SHOP_PROPERTY_CUSTOMER, SHOP_TYPE_ENTERPRISE} from '@/stores/shopTypes';
import type {TemplateTabItem} from './tabTables';

const tabItemsOf = (blocks?: AdornContent | null) => (blocks?.bottom?.details ?? []) as TemplateTabItem[];

/** Has the current mall's template loaded, and gives the tabs that it asks for. */
async function loadTabItems({userStore, templateStore}: RootStore): Promise<TemplateTabItem[]> {
  const {shopAndSite: mall, currentSelfMallInfo: merchant, currentMemberSuperChannel: channel} = userStore;
  if (mall?.shopType === SHOP_TYPE_ENTERPRISE) {
    if (mall.self) {
      // Such a mall keeps the two fixed tabs; its home page reads the template from the store.
      if (merchant) await templateStore.getSelfMallDesignConfig(mall.siteId, mall.id, merchant.memberId);
      return [];
    }
    const isForConsumers = mall.property === SHOP_PROPERTY_CUSTOMER;
    const template = await (isForConsumers
      ? templateStore.getClientMallDesignConfig()
      : templateStore.getMallDesignConfig());
    return tabItemsOf(template?.adornContent);
  }
  if (mall && isChannel(mall.shopType)) {
    if (templateStore.channelMallDesignConfig) return tabItemsOf(templateStore.channelMallDesignConfig);
    if (!channel) return [];
    return tabItemsOf(
      await templateStore.getChannelDesignConfig(mall.shopId, channel.memberId, channel.roleId),
    );
  }
  return [];
}

/** What the store has of the current mall's template. */
function loadedBlocks({userStore, templateStore}: RootStore): AdornContent | null | undefined {
  const {shopType, self, property} = userStore.shopAndSite ?? {};
  if (shopType !== SHOP_TYPE_ENTERPRISE) return templateStore.channelMallDesignConfig;
  if (self) return undefined;
  const {clientMallDesignConfig, mallDesignConfig} = templateStore;
  return (property === SHOP_PROPERTY_CUSTOMER ? clientMallDesignConfig : mallDesignConfig)?.adornContent;
}

const NO_ITEMS: TemplateTabItem[] = [];

/** The tabs of the current mall's template; none while it loads. Without a mall the choice of one opens. */
export function useTemplateTabItems(): TemplateTabItem[] {
  const navigation = usePageNavigation();
  const store = useStores();
  const {shopAndSite, userInfo, currentMemberSuperChannel, currentSelfMallInfo, navigationUrl} =
    store.userStore;
  // Until the start has ended, the only mall may still be entered by itself.
  const lacksMall = !shopAndSite && navigationUrl !== null;
  const merchantId = currentSelfMallInfo?.memberId;
  const mallId = shopAndSite?.shopId;
  const [loaded, setLoaded] = useState<{mallId?: number; items: TemplateTabItem[]}>({items: []});

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new mall, user, channel or merchant loads anew
  useEffect(() => {
    if (lacksMall) navigation.navigate('ShopAndSite');
    if (!shopAndSite) return undefined;
    let isWanted = true;
    loadTabItems(store).then(items => {
      if (isWanted) setLoaded({mallId, items});
    });
    return () => {
      isWanted = false;
    };
  }, [lacksMall, shopAndSite, userInfo, currentMemberSuperChannel, merchantId]);

  // Within one mall the old tabs stay until the new ones are there: after a login the buyer is still on his.
  if (loaded.mallId !== mallId) return NO_ITEMS;
  // A template that failed at first may have come later, with a pull of the home.
  return loaded.items.length ? loaded.items : tabItemsOf(loadedBlocks(store));
}
