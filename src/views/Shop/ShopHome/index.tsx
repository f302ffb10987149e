import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {observer} from 'mobx-react-lite';
import type {Digits} from '@/api/types/common';
import {PAGE_TABS, tabLabel} from '@/components/pageTabs';
import type {PageProps} from '@/services/navigation';
import type {ShopParams} from '../routes';
import {useShopHome, VisitedShopProvider} from '../visitedShop';
import {TabIcon} from './TabIcon';
import {TabPage} from './TabPage';
import {shopTabs} from './tabs';

const Tabs = createBottomTabNavigator();

/** The home of one shop, with tabs that the shop has chosen. */
export default function ShopHome({route}: PageProps<ShopParams, 'ShopHome'>) {
  const {shopId} = route.params;
  // Another shop is another home: nothing of the last one stays.
  return <Home key={shopId} shopId={shopId} />;
}

const Home = observer(function Home({shopId}: {shopId: Digits}) {
  const shop = useShopHome(shopId);
  return (
    <VisitedShopProvider value={shop}>
      <Tabs.Navigator
        // From any tab the way back leads through the shop's first one.
        backBehavior="firstRoute"
        screenOptions={PAGE_TABS}
      >
        {shopTabs(shop.data?.adornContent?.bottom?.details).map(tab => (
          <Tabs.Screen
            key={tab.name}
            name={tab.name}
            options={{
              // For the browser all tabs are one page.
              title: 'ShopHome',
              tabBarLabel: tabLabel(tab.label),
              tabBarIcon: ({focused, color}) => <TabIcon tab={tab} isSelected={focused} color={color} />,
            }}
          >
            {props => <TabPage tab={tab} shopId={shopId} route={props.route} />}
          </Tabs.Screen>
        ))}
      </Tabs.Navigator>
    </VisitedShopProvider>
  );
});
