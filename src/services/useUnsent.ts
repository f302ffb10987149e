import {NavigationRouteContext} from '@react-navigation/native';
import {useCallback, useContext, useState} from 'react';
import {beginEntries, settleEntries, type UnsentOptions} from './unsent';

/** For a form with a state of its own, which begins with the `value` and says there what it holds. */
export function useEntered<Value>(first: Value, options?: UnsentOptions) {
  const page = useContext(NavigationRouteContext);
  return useState(() => beginEntries(page, first, options))[0];
}

/**
 * `useState` for what a buyer enters. What he leaves without sending it is there again when he comes back to the same
 * page, until the app ends.
 */
export function useUnsent<Value>(first: Value, options?: UnsentOptions) {
  const entries = useEntered(first, options);
  const [value, setValue] = useState(entries.value);
  entries.value = value;
  return [value, setValue] as const;
}

/** Says that what was entered on this page has been taken. `useSave` does so by itself where it leads on. */
export function useSettle() {
  const page = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    if (page) settleEntries(page);
  }, [page]);
}
