import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {AppState} from 'react-native';
import {onEvent} from './events';
import {hasLogin} from './request';
import {useOnReturn} from './useOnReturn';

/** What whoever asks notes of his last call. */
type LastCall = {
  /** It went out since the buyer was last here: a page above has changed something, and had it asked anew. */
  isNew: boolean;
  lacksLogin: boolean;
};

/** After so many milliseconds behind other apps what the page shows may be old. A glance elsewhere changes nothing. */
const LONG_AWAY = 60_000;

/**
 * Asks anew when the buyer comes back to the page, or after a while to the app: where the page wants that, unless it has
 * been done for him already, and after a login that the last call has lacked. It also asks when something that he has
 * sent from another page gets done only now.
 */
export function useAskOnReturn(isWanted: boolean, ask: () => void) {
  const page = useContext(NavigationContext);
  const last = useRef<LastCall>({isNew: false, lacksLogin: false});
  useOnReturn(
    async () => {
      const {isNew, lacksLogin} = last.current;
      // Without a login the same call would only lead back to the login page.
      if (lacksLogin ? await hasLogin() : isWanted && !isNew) ask();
    },
    () => {
      last.current.isNew = false;
    },
  );

  const latest = useRef(ask);
  latest.current = ask;
  useEffect(() => {
    if (!isWanted) return;
    const askAgain = () => page?.isFocused() && !last.current.lacksLogin && latest.current();
    let leftAt = Number.POSITIVE_INFINITY;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') leftAt = Date.now();
      if (state !== 'active') return;
      if (Date.now() - leftAt > LONG_AWAY) askAgain();
      leftAt = Number.POSITIVE_INFINITY;
    });
    const stopListening = onEvent('lateChange', askAgain);
    return () => {
      subscription.remove();
      stopListening();
    };
  }, [isWanted, page]);
  return last;
}
