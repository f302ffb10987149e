import {NavigationContext, NavigationRouteContext} from '@react-navigation/native';
import {type Key, useContext, useEffect, useRef} from 'react';
import {Toast} from '@/components/kit';
import {sendEvent} from './events';
import {leadOn} from './leadOn';
import {type ApiReply, CODE_SUCCESS} from './request';
import {formatMessage} from './text';
import {settleEntries} from './unsent';
import {useClosePage} from './useClosePage';
import {type Onward, useSubmit} from './useSubmit';
import {useWhenOnScreen} from './useWhenOnScreen';

type Options<Data, Args extends unknown[]> = {
  /** Said when it is done; a function gets the gateway's own words, and what it has answered. */
  success?: string | ((message: string, data: Data) => string);
  /** Learns of it first: a function among the page's parameters, or the page's own list that refreshes. */
  tell?: (data: Data, ...args: Args) => unknown;
  /** Where it leads: back, or elsewhere by `replace` or a reset of the stack. Without it the page stays. */
  next?: 'back' | ((data: Data, ...args: Args) => unknown);
  /** Seconds until then, so that the good news can be read. */
  after?: 0 | 1 | 2;
  /** Shows why the gateway refused, for example under a field or on a page of its own; otherwise a toast does. */
  onRefused?: (why: string) => void;
  /** Runs after a refusal: what is on screen may have changed meanwhile, on another phone for example. */
  recheck?: () => unknown;
  /** Nothing is written: nobody hears of it, or is led on, who has left the page meanwhile. */
  looksUp?: boolean;
  /** Names the row, where each row of a list has a button of its own. */
  keyOf?: (...args: Args) => Key;
};

type Sent<Data> = ApiReply<Data> | Onward | undefined;

/**
 * Sends what the page has to write, one request at a time, and says what came of it, wherever the buyer is by then. A
 * `send` that gives nothing has found a fault in what was entered, and told it; one that gives a function has only looked
 * something up, and leads on as in `useSubmit`. Gives what `useSubmit` gives.
 */
export function useSave<Data, Args extends unknown[] = []>(
  send: (...args: Args) => Promise<Sent<Data>> | Sent<Data>,
  {success, tell, next, after = 0, onRefused = Toast.show, recheck, looksUp, keyOf}: Options<Data, Args> = {},
) {
  // A popup that stands outside of all pages can save as well.
  const page = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const closePage = useClosePage();
  const whenOnScreen = useWhenOnScreen();
  const isThere = useRef(false);
  const isLeaving = useRef(false);
  useEffect(() => {
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  const isOnScreen = () => isThere.current && (page?.isFocused() ?? true);

  /** Unless the buyer has left by himself. Beneath another page this one closes; any other way on waits for his return. */
  function leave(data: Data, ...args: Args): unknown {
    if (!next || !isThere.current) return undefined;
    return next === 'back' ? closePage() : whenOnScreen(() => leadOn(() => next(data, ...args)));
  }

  return useSubmit<Args>(async (...args) => {
    if (isLeaving.current) return;
    const reply = await send(...args);
    if (!reply || typeof reply === 'function') return reply;
    if (looksUp && !isOnScreen()) return;
    const {code, message, data} = reply;
    if (code !== CODE_SUCCESS) {
      const why = message || formatMessage({id: 'common.saveRefused'});
      // Nobody would see it under a field of a page that has gone, or lies beneath another one.
      if (!isOnScreen()) Toast.show(why);
      // It may open a page that tells it, so it comes second.
      if (isThere.current) onRefused(why);
      recheck?.();
      return;
    }
    // A page that leads on is done with its form; another may have sent a part of it.
    if (next && route) settleEntries(route.key);
    if (success) Toast.show(typeof success === 'string' ? success : success(message, data));
    // The way on would have told it.
    else if (next && !isOnScreen()) Toast.show(message || formatMessage({id: 'common.saved'}));
    tell?.(data, ...args);
    // The page that he is on by now has asked the gateway too early.
    if (!isOnScreen()) sendEvent('lateChange');
    if (!next || !after) {
      await leave(data, ...args);
      return;
    }
    // The page is at rest while the good news is read, but sends nothing more.
    isLeaving.current = true;
    setTimeout(() => {
      isLeaving.current = false;
      leave(data, ...args);
    }, after * 1000);
  }, keyOf);
}
