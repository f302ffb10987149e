import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {PageBoundary} from '@/components/PageBoundary';
import {PAGE_TABS, tabLabel} from '@/components/pageTabs';
import {UpdateOffer} from '@/components/VersionTipsModal/UpdateOffer';
import {useBackTwice} from '@/services/useBackTwice';
import {useShareCodeWatcher} from '@/services/useShareCodeWatcher';
import {useStores} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {TabIcon} from './TabIcon';
import {tabPages} from './tabPages';
import {fixedTabs, templateTabs} from './tabTables';
import {usePreloadedPages} from './usePreloadedPages';
import {loadTemplateEarly, useTemplateTabItems} from './useTemplateTabItems';

const Tabs = createBottomTabNavigator();

/** Leaving the page of a tab, the buyer would not see what came of its request. */
const screenListeners = {
  tabPress: (event: {preventDefault(): void}) => LoadingOverlay.isShown() && event.preventDefault(),
};

const screenLayout = ({children}: {children: ReactNode}) => <PageBoundary>{children}</PageBoundary>;

/** Makes the mall's home page ready: its code and its template. */
export async function preloadHome(store: RootStore) {
  loadTemplateEarly(store);
  await tabPages[fixedTabs(store.userStore.shopAndSite)[0].page].preload?.();
}

/** The main tabs. Which there are follows from the mall's kind and its template. */
export default observer(function BottomNavigation() {
  const {userStore} = useStores();
  const items = useTemplateTabItems();
  useBackTwice();
  useShareCodeWatcher();
  usePreloadedPages();

  const asked = templateTabs(items, userStore);
  const tabs = asked.length ? asked : fixedTabs(userStore.shopAndSite);
  return (
    <>
      <Tabs.Navigator
        initialRouteName="Home"
        backBehavior="none"
        screenLayout={screenLayout}
        screenListeners={screenListeners}
        screenOptions={PAGE_TABS}
      >
        {tabs.map(tab => (
          <Tabs.Screen
            key={tab.name}
            // A tab with another page, or for another channel, is a new one: nothing of the old one stays. Nor does a web
            // page, which shows what its visitor has done there, once somebody else is logged in.
            navigationKey={[
              tab.page,
              JSON.stringify(tab.params),
              tab.page === 'WebViewInfo' && userStore.accountKey,
            ].join(' ')}
            name={tab.name}
            component={tabPages[tab.page] as never}
            initialParams={tab.params ?? {}}
            options={{
              tabBarLabel: tabLabel(tab.label, 10),
              tabBarIcon: ({focused}) => <TabIcon tab={tab} isSelected={focused} />,
            }}
          />
        ))}
      </Tabs.Navigator>
      <UpdateOffer />
    </>
  );
});
