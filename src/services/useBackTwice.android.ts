import {useEffect, useRef} from 'react';
import {BackHandler, ToastAndroid} from 'react-native';
import {installedApp} from '@/platform/installedApp';
import {usePageNavigation} from './navigation';
import {formatMessage} from './text';

const WINDOW = 2200;

const tellHowToLeave = () =>
  ToastAndroid.show(formatMessage({id: 'router.zaianyicitui'}), ToastAndroid.SHORT);

/**
 * On pages with tabs of their own the phone's back key leaves the app only when it is pressed twice. The first press
 * says so, or does what the page wants.
 */
export function useBackTwice(onFirstPress: () => void = tellHowToLeave) {
  const navigation = usePageNavigation();
  const pressedAt = useRef(0);
  const latest = useRef(onFirstPress);
  latest.current = onFirstPress;

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!navigation.isFocused()) return false;
      if (pressedAt.current + WINDOW >= Date.now()) {
        installedApp.exit();
        return true;
      }
      pressedAt.current = Date.now();
      latest.current();
      return true;
    });
    return () => subscription.remove();
  }, [navigation]);
}
