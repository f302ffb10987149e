import {useMemo} from 'react';
import {useFollowing} from './useFollowing';

/** What was searched for last. Another record is another search, also for the same words. */
export type Keyword<Text = string | undefined> = {text: Text};

/**
 * What a list is searched for, and the way to search it: first for what is given, and again whenever that changes. With
 * the keyword in its `question` the list asks at each search.
 */
export function useSearch<First extends string | undefined>(first: First) {
  const given = useMemo((): Keyword<First | string> => ({text: first}), [first]);
  const [keyword, setKeyword] = useFollowing(given);
  return [keyword, (text: First | string) => setKeyword({text})] as const;
}
