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

/** For a block of such a page: runs as a pull begins, but not when the block first shows during one. */
export function useOnPull(refreshing: boolean, run: () => void) {
  const latest = useRef(run);
  latest.current = run;
  const wasRefreshing = useRef(refreshing);
  useEffect(() => {
    if (refreshing && !wasRefreshing.current) latest.current();
    wasRefreshing.current = refreshing;
  }, [refreshing]);
}
