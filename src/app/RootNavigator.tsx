import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {hideAsync} from 'expo-splash-screen';
import {type ComponentType, type ReactElement, type ReactNode, useEffect, useState} from 'react';
import {AboveBottomBar} from '@/components/AboveBottomBar';
import {isReadyRef, markReady, navigationRef} from '@/services/navigation';
import type {RouteEntry} from '@/services/route';
import {linking} from './linking';
import {navigationTheme} from './navigationTheme';
import {rootRouter} from './rootRouter';
import {AfterSplash, SplashView} from './SplashView';

const Stack = createNativeStackNavigator();

export type Layout = {
  children: ReactNode;
  navigation: {canGoBack(): boolean; goBack(): void; navigate(code: string): void};
};

/** A page as the stack takes it. */
export type StackPage = {
  name: string;
  component: RouteEntry['component'] | ComponentType;
  initialParams?: object;
  options?: object;
  /** What stands around the page. */
  layout: (layout: Layout) => ReactElement;
};

/** What the app consists of so far. */
export type Shell = {
  pages: StackPage[];
  /** The part of the splash page that knows the rest of the app; missing until that is there. */
  afterSplash?: ComponentType<{isOver: boolean}>;
};

export const splashPage: StackPage = {
  name: 'SplashView',
  component: SplashView,
  layout: ({children}) => <AboveBottomBar>{children}</AboveBottomBar>,
};

export const SPLASH_ALONE: Shell = {pages: [splashPage]};

/** The one page stack. */
export function RootNavigator({pages, afterSplash}: Shell) {
  const [isDrawn, setIsDrawn] = useState(false);
  const isWhole = afterSplash !== undefined;

  useEffect(() => {
    if (isDrawn && isWhole) markReady();
  }, [isDrawn, isWhole]);

  useEffect(
    () => () => {
      isReadyRef.current = false;
    },
    [],
  );

  function onReady() {
    setIsDrawn(true);
    // The phone's splash picture has stood until now; it would cover the countdown of ours.
    hideAsync().catch(() => undefined);
  }

  return (
    <AfterSplash value={afterSplash}>
      <NavigationContainer ref={navigationRef} theme={navigationTheme} linking={linking} onReady={onReady}>
        <Stack.Navigator screenOptions={{headerShown: false}} UNSTABLE_router={rootRouter as never}>
          {pages.map(page => (
            <Stack.Screen key={page.name} {...page} component={page.component as never} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </AfterSplash>
  );
}
