import {useCallback, useEffect, useRef, useState} from 'react';

/** How long the spinner stays after the template has come, while the blocks fill. */
const SETTLING = 1500;

/** Pulling a home down: loads its template anew. A home that knows no mall yet has nothing to load. */
export function useHomeReload(reload: () => Promise<unknown> | undefined) {
  const [refreshing, setRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(reload);
  latest.current = reload;

  useEffect(() => () => clearTimeout(timer.current), []);

  const onRefresh = useCallback(async () => {
    clearTimeout(timer.current);
    setRefreshing(true);
    await latest.current();
    timer.current = setTimeout(() => setRefreshing(false), SETTLING);
  }, []);

  return {refreshing, onRefresh};
}
