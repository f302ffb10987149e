import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import type {Digits} from '@/api/types/common';
import {PageBoundary} from '@/components/PageBoundary';
import {PAGE_TABS, tabLabel} from '@/components/pageTabs';
import type {PageProps} from '@/services/navigation';
import type {ShopParams} from '../routes';
import {useShopHome, VisitedShopProvider} from '../visitedShop';
import {TabIcon} from './TabIcon';
import {TabPage} from './TabPage';
import {shopTabs} from './tabs';

const Tabs = createBottomTabNavigator();

type Layout = {children: ReactNode; navigation: {goBack(): void}};

const screenLayout = ({children, navigation}: Layout) => (
  <PageBoundary onLeave={navigation.goBack}>{children}</PageBoundary>
);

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
        // From any tab the way back leads through the one that the shop opens with, wherever that stands in the bar.
        initialRouteName="ShopIndex"
        backBehavior="initialRoute"
        screenLayout={screenLayout}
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
