import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {BackHandler} from 'react-native';
import {listenWithin, WindowKeys} from './windowKeys';

/**
 * While a handler is given, the phone's back key runs it in place of leaving the page. The newest comes first. A
 * `window` hears the key by itself. With `above` the browser's way back runs it, too: for what stands above the page,
 * and for a page that goes back elsewhere.
 */
export function useBackKey(handler: (() => void) | undefined, place?: 'page' | 'above' | 'window') {
  const page = useContext(NavigationContext);
  const windowKeys = useContext(WindowKeys);
  const latest = useRef(handler);
  latest.current = handler;
  // A window of its own hears the key by itself.
  const isListening = handler !== undefined && place !== 'window';

  useEffect(() => {
    if (!isListening) return;
    if (windowKeys) return listenWithin(windowKeys, () => latest.current?.());
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      // The page may lie beneath another one, which the key then belongs to.
      if (page && !page.isFocused()) return false;
      latest.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [isListening, page, windowKeys]);
}

/** On a phone there is no other way back. */
export const BackHeld = () => null;
