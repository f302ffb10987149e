import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';

/**
 * For what has been done and leads on: `whenOnScreen(act)` acts at once, or when the buyer is back from a page that has
 * opened above. Who has left for good is led nowhere.
 */
export function useWhenOnScreen() {
  const page = useContext(NavigationContext);
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return useCallback(
    (act: () => unknown): unknown => {
      if (!page || page.isFocused()) return act();
      const stop = page.addListener('focus', () => {
        stop();
        if (isThere.current) act();
      });
      return undefined;
    },
    [page],
  );
}
