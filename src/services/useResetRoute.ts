import {useCallback} from 'react';
import type {AppParams} from './navigation';
import {type StackEntry, useStackReset} from './useStackReset';

/** Takes the pages of a payment off the stack, so that nobody goes back into it, and puts others on top. */
export function useResetRoute() {
  const {resetRoute: reset} = useStackReset();
  const resetRoute = useCallback(
    (blackList: readonly (keyof AppParams)[], addList: StackEntry[] = []) => reset({blackList, addList}),
    [reset],
  );
  return {resetRoute};
}
