import {useEffect} from 'react';
import {rootRoutes} from '../routes';

/** What buyers open most from the main tabs. */
const NEXT_PAGES = ['StocksSourcingDetail', 'Purchase', 'Mine', 'MycommodityList'];

/** Milliseconds until the first screen of the home page stands, and between two pages. */
const PAUSE = 2000;

/** Makes the code of the next pages ready while the buyer looks at the home page, one after the other. */
export function usePreloadedPages() {
  useEffect(() => {
    const waiting = rootRoutes.filter(({code}) => NEXT_PAGES.includes(code));
    const timer = setInterval(() => {
      const next = waiting.shift();
      if (next) next.component.preload?.();
      else clearInterval(timer);
    }, PAUSE);
    return () => clearInterval(timer);
  }, []);
}
