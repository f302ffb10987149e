import {createContext} from 'react';

type Handler = () => void;

/**
 * What the phone's back key does within a modal window, the newest last. The phone tells such a window of the key, and
 * not the app; outside of one there is no list.
 */
export const WindowKeys = createContext<Handler[] | undefined>(undefined);

/** Puts a handler on the list, and gives the function that takes it off. */
export function listenWithin<Entry>(keys: Entry[], handler: Entry) {
  keys.push(handler);
  return () => {
    keys.splice(keys.indexOf(handler), 1);
  };
}
