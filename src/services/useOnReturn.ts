import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';

/**
 * Runs when the buyer comes back to the page around the caller; its first show is no return. `leave` runs each time
 * that he goes.
 */
export function useOnReturn(run: () => void, leave?: () => void) {
  const page = useContext(NavigationContext);
  const latest = useRef({run, leave});
  latest.current = {run, leave};

  useEffect(() => {
    let hasLeft = false;
    const stops = [
      page?.addListener('blur', () => {
        hasLeft = true;
        latest.current.leave?.();
      }),
      page?.addListener('focus', () => {
        if (hasLeft) latest.current.run();
        hasLeft = false;
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [page]);
}
