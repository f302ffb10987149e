import {useEffect, useState} from 'react';
import type {AdornContent} from '@/api/types/mall';
import {useAnywhereNavigation} from '@/services/navigation';
import {useStores} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {isChannel, SHOP_PROPERTY_CUSTOMER, SHOP_TYPE_ENTERPRISE} from '@/stores/shopTypes';
import type {TemplateTabItem} from './tabTables';

const NO_ITEMS: TemplateTabItem[] = [];

const tabItemsOf = (blocks?: AdornContent | null) =>
  (blocks?.bottom?.details ?? NO_ITEMS) as TemplateTabItem[];

/** What decides on the template of the main tabs. */
const situationOf = ({userStore}: RootStore) => {
  const {shopAndSite, userInfo, currentMemberSuperChannel, currentSelfMallInfo} = userStore;
  return [shopAndSite, userInfo, currentMemberSuperChannel, currentSelfMallInfo?.memberId];
};

/** Has the current mall's template loaded; null when there is none. */
async function loadBlocks({userStore, templateStore}: RootStore): Promise<AdornContent | null> {
  const {shopAndSite: mall, currentSelfMallInfo: merchant, currentMemberSuperChannel: channel} = userStore;
  if (mall?.shopType === SHOP_TYPE_ENTERPRISE) {
    if (mall.self) {
      return merchant ? templateStore.getSelfMallDesignConfig(mall.siteId, mall.id, merchant.memberId) : null;
    }
    const isForConsumers = mall.property === SHOP_PROPERTY_CUSTOMER;
    const template = await (isForConsumers
      ? templateStore.getClientMallDesignConfig()
      : templateStore.getMallDesignConfig());
    return template?.adornContent ?? null;
  }
  if (!mall || !isChannel(mall.shopType)) return null;
  if (templateStore.channelMallDesignConfig) return templateStore.channelMallDesignConfig;
  return channel ? templateStore.getChannelDesignConfig(mall.shopId, channel.memberId, channel.roleId) : null;
}

/** What the splash page has begun to load, until the main tabs take it. */
let early: {situation: unknown[]; begun: number; blocks: Promise<AdornContent | null>} | undefined;

/** Milliseconds after which a load that has failed is worth another try. */
const JUST_NOW = 3000;

/** Has the template ready when the main tabs open. */
export function loadTemplateEarly(store: RootStore) {
  early = {situation: situationOf(store), begun: Date.now(), blocks: loadBlocks(store)};
}

/** Has the template loaded, unless the splash page already has, and gives the tabs that it asks for. */
async function loadTabItems(store: RootStore): Promise<TemplateTabItem[]> {
  const situation = situationOf(store);
  const {self, shopType} = store.userStore.shopAndSite ?? {};
  const ready = early?.situation.every((part, index) => part === situation[index]) ? early : undefined;
  early = undefined;
  let blocks = ready && (await ready.blocks);
  if (!blocks && !(ready && Date.now() - ready.begun < JUST_NOW)) blocks = await loadBlocks(store);
  // A self-operated mall keeps the two fixed tabs; its home page reads the template from the store.
  return self && shopType === SHOP_TYPE_ENTERPRISE ? NO_ITEMS : tabItemsOf(blocks);
}

/** What the store has of the current mall's template. */
function loadedBlocks({userStore, templateStore}: RootStore): AdornContent | null | undefined {
  const {shopType, self, property} = userStore.shopAndSite ?? {};
  if (shopType !== SHOP_TYPE_ENTERPRISE) return templateStore.channelMallDesignConfig;
  if (self) return undefined;
  const {clientMallDesignConfig, mallDesignConfig} = templateStore;
  return (property === SHOP_PROPERTY_CUSTOMER ? clientMallDesignConfig : mallDesignConfig)?.adornContent;
}

/** The tabs of the current mall's template; none while it loads. Without a mall the choice of one opens. */
export function useTemplateTabItems(): TemplateTabItem[] {
  const navigation = useAnywhereNavigation();
  const store = useStores();
  const {shopAndSite, navigationUrl} = store.userStore;
  // Until the start has ended, the only mall may still be entered by itself.
  const lacksMall = !shopAndSite && navigationUrl !== null;
  const mallId = shopAndSite?.shopId;
  const [loaded, setLoaded] = useState({mallId, items: NO_ITEMS});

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
  }, [lacksMall, ...situationOf(store)]);

  // Within one mall the old tabs stay until the new ones are there: after a login the buyer is still on his.
  if (loaded.mallId !== mallId) return NO_ITEMS;
  // A template that failed at first may have come later, with a pull of the home.
  return loaded.items.length ? loaded.items : tabItemsOf(loadedBlocks(store));
}
