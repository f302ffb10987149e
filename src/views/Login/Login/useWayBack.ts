import {useRef} from 'react';
import {useBackKey} from '@/components/Overlay/useBackKey';
import {usePageNavigation} from '@/services/navigation';

/** Milliseconds within which only a page, and no buyer, asks for the login again. */
const AT_ONCE = 500;

/** The page that the key has last led to. */
let last = {key: '', at: 0};

/**
 * The phone's back key, and the browser's way back, lead to the page beneath, where all that was typed still stands. A
 * page that cannot be without a login asks for it again at once; the next press leads past it to the main tabs.
 */
export function useWayBack() {
  const navigation = usePageNavigation();
  const openedAt = useRef(Date.now());

  useBackKey(() => {
    const {routes, index} = navigation.getState();
    const beneath = routes[index - 1];
    const isTrap = beneath?.key === last.key && openedAt.current - last.at < AT_ONCE;
    if (!beneath || isTrap) {
      navigation.navigate('BottomNavigation');
      return;
    }
    last = {key: beneath.key, at: Date.now()};
    navigation.goBack();
  }, 'above');
}
