import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';

/** Runs when the buyer comes back to the page around the caller; its first show is no return. */
export function useOnReturn(run: () => void) {
  const page = useContext(NavigationContext);
  const latest = useRef(run);
  latest.current = run;

  useEffect(() => {
    let hasLeft = false;
    const stops = [
      page?.addListener('blur', () => {
        hasLeft = true;
      }),
      page?.addListener('focus', () => {
        if (hasLeft) latest.current();
        hasLeft = false;
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [page]);
}
