import {StatusBar} from 'expo-status-bar';
import {useEffect} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Root} from '@/components/OverlayHost';
import {connectServices} from './connectServices';
import {RootNavigator} from './RootNavigator';
import {startPhoneServices} from './startPhoneServices';
import {useAppBootstrap} from './useAppBootstrap';

connectServices();

export function App() {
  const {appIsReady, chooseFirstPage} = useAppBootstrap();
  useEffect(startPhoneServices, []);

  if (!appIsReady) return null;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {/* Clock and battery on a light page. A page of another colour sets its own. */}
      <StatusBar style="dark" />
      <Root>
        <RootNavigator onRootReady={chooseFirstPage} />
      </Root>
    </SafeAreaProvider>
  );
}
