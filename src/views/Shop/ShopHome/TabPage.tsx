import {type ComponentType, useMemo} from 'react';
import type {Digits} from '@/api/types/common';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {goesByMembers} from '@/services/goodsSource';
import {page} from '@/services/route';
import {useStores} from '@/stores';
import {useVisitedShop} from '../visitedShop';
import {type ShopTab, type ShopTabName, tabParams} from './tabs';

type TabProps = {route: {key: string; name: string; params: object}};

const shopApply = page(() => import('../ShopApply'));

/** The code of a tab loads when it first opens. */
const PAGES = {
  ShopIndex: page(() => import('../ShopIndex')),
  CommodityList: page(() => import('../CommodityList')),
  ShopClassify: page(() => import('../CommonClassify')),
  ShopPointExchange: page(() => import('../ShopPointExchange')),
  ShopApply: shopApply,
  ShopAbout: page(() => import('../ShopAbout')),
  ShopMember: shopApply,
} as Record<ShopTabName, ComponentType<TabProps>>;

type Props = {tab: ShopTab; shopId: Digits; route: {key: string; name: string; params?: object}};

/** One tab of a shop's home. It is told of the shop, and of what the link that opened it has given. */
export function TabPage({tab, shopId, route}: Props) {
  const shop = useVisitedShop()!;
  const {data} = shop;
  const given = route.params;
  const isByMember = goesByMembers(useStores().userStore.shopAndSite);
  const params = useMemo(
    () => ({...tabParams(shopId, data, isByMember), ...given}),
    [shopId, data, isByMember, given],
  );
  const TabView = PAGES[tab.name];
  const draw = () => <TabView route={{...route, params}} />;
  // The index has placeholders of its own; the others have nothing to ask for before they know the shop.
  if (tab.name === 'ShopIndex' || data) return draw();
  return (
    <Page isWhite title={tab.label}>
      <Loaded of={shop}>{draw}</Loaded>
    </Page>
  );
}
