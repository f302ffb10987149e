import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect, useRef} from 'react';
import {listenWithin, WindowKeys} from './windowKeys';

/** `above` hears the browser's way back, too; a `window` hears the Escape key by itself. */
type Place = 'page' | 'above' | 'window';
type Handler = {run: () => void; place: Place; isOnScreen: () => boolean};

/** What the phone's back key would do, the newest last. */
const handlers: Handler[] = [];

document.addEventListener('keydown', ({key}) => {
  const newest = key === 'Escape' ? handlers.findLast(({isOnScreen}) => isOnScreen()) : undefined;
  if (newest?.place !== 'window') newest?.run();
});

/**
 * While a handler is given, the Escape key runs it. So does the browser's way back for what stands above the page, and
 * for a page that goes back elsewhere. The newest comes first.
 */
export function useBackKey(handler: (() => void) | undefined, place: Place = 'page') {
  const page = useContext(NavigationContext);
  const windowKeys = useContext(WindowKeys);
  const latest = useRef(handler);
  latest.current = handler;
  const isListening = handler !== undefined;

  useEffect(() => {
    if (!isListening) return;
    const run = () => latest.current?.();
    if (windowKeys && place !== 'window') return listenWithin(windowKeys, run);
    return listenWithin(handlers, {run, place, isOnScreen: () => page?.isFocused() ?? true});
  }, [isListening, place, page, windowKeys]);
}

/** Stands in each page: the browser's way back belongs to what stands above the page, as the phone's back key does. */
export function BackHeld() {
  const page = useContext(NavigationContext);
  useEffect(
    () =>
      page?.addListener('beforeRemove', event => {
        // An action of the app bears the key of its page as `source`; one of the browser's bears none.
        const {type, source} = event.data.action;
        if (source || !['GO_BACK', 'RESET'].includes(type)) return;
        const newest = handlers.findLast(({place, isOnScreen}) => place !== 'page' && isOnScreen());
        if (!newest) return;
        event.preventDefault();
        newest.run();
      }),
    [page],
  );
  return null;
}
