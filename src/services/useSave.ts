import {StackActions, useRoute} from '@react-navigation/native';
import {type Key, useEffect, useRef} from 'react';
import {Toast} from '@/components/kit';
import {usePageNavigation} from './navigation';
import {type ApiReply, CODE_SUCCESS} from './request';
import {formatMessage} from './text';
import {useSubmit} from './useSubmit';

type Options<Data, Args extends unknown[]> = {
  /** Said when it is done. */
  success?: string;
  /** Learns of it first: a function among the page's parameters, or the page's own list that refreshes. */
  tell?: (data: Data, ...args: Args) => unknown;
  /** Where it leads: back, or elsewhere by `replace` or a reset of the stack. Without it the page stays. */
  next?: 'back' | ((data: Data) => unknown);
  /** Seconds until then, so that the good news can be read. */
  after?: 0 | 1 | 2;
  /** Shows why the gateway refused, for example under a field; otherwise a toast does. */
  onRefused?: (why: string) => void;
  /** Names the row, where each row of a list has a button of its own. */
  keyOf?: (...args: Args) => Key;
};

/**
 * Sends what the page has to write, one request at a time, and says what came of it. A `send` that gives nothing has
 * found a fault in what was entered, and told it. Gives what `useSubmit` gives.
 */
export function useSave<Data, Args extends unknown[] = []>(
  send: (...args: Args) => Promise<ApiReply<Data> | undefined> | undefined,
  {success, tell, next, after = 0, onRefused = Toast.show, keyOf}: Options<Data, Args> = {},
) {
  const leave = useLeave();
  return useSubmit<Args>(async (...args) => {
    const reply = await send(...args);
    if (!reply) return;
    const {code, message, data} = reply;
    if (code !== CODE_SUCCESS) {
      onRefused(message || formatMessage({id: 'common.saveRefused'}));
      return;
    }
    if (success) Toast.show(success);
    tell?.(data, ...args);
    if (next) await leave(next === 'back' ? undefined : () => next(data), after);
  }, keyOf);
}

/** Leaves the page after a while, unless the buyer has done so himself. */
function useLeave() {
  const navigation = usePageNavigation();
  const {key} = useRoute();
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  return async (go: (() => unknown) | undefined, seconds: number) => {
    if (seconds) await new Promise(resolve => setTimeout(resolve, seconds * 1000));
    if (!isThere.current) return;
    if (go) await go();
    // Another page may lie above by now: this one goes, not that.
    else navigation.dispatch({...StackActions.pop(), source: key, target: navigation.getState().key});
  };
}
