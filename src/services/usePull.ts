import {useCallback, useEffect, useRef, useState} from 'react';

/**
 * A page that is pulled down to reload: `<PullRefreshScroll {...usePull(reload)}>`. The spinner stays until the reload
 * has ended, and `settling` milliseconds longer, while the page fills.
 */
export function usePull(reload: () => Promise<unknown> | undefined, settling = 0) {
  const [refreshing, setRefreshing] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(reload);
  latest.current = reload;

  useEffect(() => () => clearTimeout(timer.current), []);

  const onRefresh = useCallback(async () => {
    clearTimeout(timer.current);
    setRefreshing(true);
    try {
      await latest.current();
    } finally {
      timer.current = setTimeout(() => setRefreshing(false), settling);
    }
  }, [settling]);

  return {refreshing, onRefresh};
}
