import {useRef} from 'react';
import {usePageNavigation} from './navigation';

/**
 * Counts how often a page was opened, for pages that start from nothing when a link leads to them once more:
 * `<Search key={useOpening(route.params)} …>`. Coming back to a page or to its tab is no opening.
 */
export function useOpening(params: object): number {
  const isTab = (usePageNavigation().getState()?.type as string) === 'tab';
  const last = useRef({params, count: 0});
  const {params: known, count} = last.current;
  // A tap on a tab hands over the same parameters as a new record.
  if (params !== known && !(isTab && JSON.stringify(params) === JSON.stringify(known)))
    last.current = {params, count: count + 1};
  return last.current.count;
}
