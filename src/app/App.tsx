import {useEffect} from 'react';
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
    <Root>
      <RootNavigator onRootReady={chooseFirstPage} />
    </Root>
  );
}
