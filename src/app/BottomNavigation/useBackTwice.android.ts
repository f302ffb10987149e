import {useEffect, useRef} from 'react';
import {BackHandler, ToastAndroid} from 'react-native';
import {installedApp} from '@/platform/installedApp';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';

const WINDOW = 2200;

/** On the main tabs the phone's back key leaves the app only when it is pressed twice. */
export function useBackTwice() {
  const navigation = usePageNavigation();
  const pressedAt = useRef(0);

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      if (pressedAt.current + WINDOW >= Date.now()) {
        installedApp.exit();
        return true;
      }
      pressedAt.current = Date.now();
      ToastAndroid.show(formatMessage({id: 'router.zaianyicitui'}), ToastAndroid.SHORT);
      return true;
    });
    return () => subscription.remove();
  }, [navigation]);
}
