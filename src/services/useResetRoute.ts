import {useCallback} from 'react';
import {type StackEntry, useStackReset} from './useStackReset';

/** Takes the pages of a payment off the stack, so that nobody goes back into it, and puts others on top. */
export function useResetRoute() {
  const {resetRoute: reset} = useStackReset();
  const resetRoute = useCallback(
    (blackList: string[], addList: StackEntry[] = []) => reset({blackList, addList}),
    [reset],
  );
  return {resetRoute};
}
