import {useRef} from 'react';
import {hasLogin} from './request';
import {useOnReturn} from './useOnReturn';

/** What whoever asks notes of his last call. */
type LastCall = {
  /** It went out since the buyer was last here: a page above has changed something, and had it asked anew. */
  isNew: boolean;
  lacksLogin: boolean;
};

/**
 * Asks anew when the buyer comes back to the page: where the page wants that, unless it has been done for him already,
 * and after a login that the last call has lacked.
 */
export function useAskOnReturn(isWanted: boolean, ask: () => void) {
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
  return last;
}
