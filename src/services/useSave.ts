import {NavigationContext, NavigationRouteContext, StackActions} from '@react-navigation/native';
import {type Key, useContext, useEffect, useRef} from 'react';
import {Toast} from '@/components/kit';
import {type ApiReply, CODE_SUCCESS} from './request';
import {formatMessage} from './text';
import {settleEntries} from './unsent';
import {useSubmit} from './useSubmit';

type Options<Data, Args extends unknown[]> = {
  /** Said when it is done; a function gets the gateway's own words. */
  success?: string | ((message: string) => string);
  /** Learns of it first: a function among the page's parameters, or the page's own list that refreshes. */
  tell?: (data: Data, ...args: Args) => unknown;
  /** Where it leads: back, or elsewhere by `replace` or a reset of the stack. Without it the page stays. */
  next?: 'back' | ((data: Data) => unknown);
  /** Seconds until then, so that the good news can be read. */
  after?: 0 | 1 | 2;
  /** Shows why the gateway refused, for example under a field; otherwise a toast does. */
  onRefused?: (why: string) => void;
  /** Runs after a refusal: what is on screen may have changed meanwhile, on another phone for example. */
  recheck?: () => unknown;
  /** Names the row, where each row of a list has a button of its own. */
  keyOf?: (...args: Args) => Key;
};

// biome-ignore lint/suspicious/noConfusingVoidType: lets `send` end with `return setFault(…)`.
type Sent<Data> = ApiReply<Data> | undefined | void;

/**
 * Sends what the page has to write, one request at a time, and says what came of it. A `send` that gives nothing has
 * found a fault in what was entered, and told it. Gives what `useSubmit` gives.
 */
export function useSave<Data, Args extends unknown[] = []>(
  send: (...args: Args) => Promise<Sent<Data>> | Sent<Data>,
  {success, tell, next, after = 0, onRefused = Toast.show, recheck, keyOf}: Options<Data, Args> = {},
) {
  // A popup that stands outside of all pages can save as well.
  const page = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isThere = useRef(false);
  const isLeaving = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  /** Unless the buyer has left by himself. Another page may lie above by now: this one closes, not that. */
  function leave(data: Data) {
    if (!next || !isThere.current) return undefined;
    if (next !== 'back') return next(data);
    return page?.dispatch({...StackActions.pop(), source: route?.key, target: page.getState().key});
  }

  return useSubmit<Args>(async (...args) => {
    if (isLeaving.current) return;
    const reply = await send(...args);
    if (!reply) return;
    const {code, message, data} = reply;
    if (code !== CODE_SUCCESS) {
      onRefused(message || formatMessage({id: 'common.saveRefused'}));
      recheck?.();
      return;
    }
    // A page that leads on is done with its form; another may have sent a part of it.
    if (next && route) settleEntries(route.key);
    if (success) Toast.show(typeof success === 'string' ? success : success(message));
    tell?.(data, ...args);
    if (!next || !after) {
      await leave(data);
      return;
    }
    // The page is at rest while the good news is read, but sends nothing more.
    isLeaving.current = true;
    setTimeout(() => {
      isLeaving.current = false;
      leave(data);
    }, after * 1000);
  }, keyOf);
}
