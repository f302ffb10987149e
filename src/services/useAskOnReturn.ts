import {useRef} from 'react';
import {hasLogin} from './request';
import {useOnReturn} from './useOnReturn';

/**
 * Asks anew when the buyer comes back to the page: where the page wants that, and after a login that the last call has
 * lacked. Whoever asks notes in what this gives whether it was the login.
 */
export function useAskOnReturn(isWanted: boolean, ask: () => void) {
  const lacksLogin = useRef(false);
  useOnReturn(async () => {
    // Without a login the same call would only lead back to the login page.
    if (lacksLogin.current ? await hasLogin() : isWanted) ask();
  });
  return lacksLogin;
}
