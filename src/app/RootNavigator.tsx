import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {observer} from 'mobx-react-lite';
import {type ReactNode, useEffect} from 'react';
import {AboveBottomBar} from '@/components/AboveBottomBar';
import {isReadyRef, markReady, navigationRef} from '@/services/navigation';
import {page, type RouteEntry} from '@/services/route';
import {useStores} from '@/stores';
import {checked} from './checked';
import {linking} from './linking';
import {MainTabs} from './mainTabs';
import {navigationTheme} from './navigationTheme';
import {PageBoundary} from './PageBoundary';
import {rootRouter} from './rootRouter';
import {rootRoutes} from './routes';
import {SplashView} from './SplashView';

const Stack = createNativeStackNavigator();

const beforeConsent = [
  {code: 'PrivacyClause', component: page(() => import('./PrivacyClause')), isFullScreen: true},
  {code: 'WebViewInfo', component: page(() => import('@/views/WebPage/WebViewInfo'))},
] as RouteEntry[];

const afterConsent = [
  {code: 'SplashView', component: SplashView},
  {code: 'BottomNavigation', component: MainTabs},
  ...rootRoutes.map(checked),
] as RouteEntry[];

type Layout = {
  children: ReactNode;
  navigation: {canGoBack(): boolean; goBack(): void; navigate(code: string): void};
};

const fullScreen = ({children, navigation}: Layout) => {
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigation.navigate('BottomNavigation');
  return <PageBoundary onLeave={leave}>{children}</PageBoundary>;
};

/** The frame of a page, which keeps all of it clear of the phone's own bar at the lower edge. */
const framed = (layout: Layout) => <AboveBottomBar>{fullScreen(layout)}</AboveBottomBar>;

/** The one page stack. Until the user has agreed to the privacy notices it holds the consent page alone. */
export const RootNavigator = observer(function RootNavigator({onRootReady}: {onRootReady: () => void}) {
  const {privacyStore} = useStores();
  useEffect(
    () => () => {
      isReadyRef.current = false;
    },
    [],
  );

  function onReady() {
    onRootReady();
    markReady();
  }

  const pages = privacyStore.isAgree ? afterConsent : beforeConsent;
  return (
    <NavigationContainer ref={navigationRef} theme={navigationTheme} linking={linking} onReady={onReady}>
      <Stack.Navigator screenOptions={{headerShown: false}} UNSTABLE_router={rootRouter as never}>
        {pages.map(({code, title, component, initialParams, navigateOptions, isFullScreen}) => (
          <Stack.Screen
            key={code}
            name={title ?? code}
            component={component as never}
            initialParams={initialParams}
            options={navigateOptions}
            layout={isFullScreen ? fullScreen : framed}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
});
