import {useContext, useEffect, useRef} from 'react';
import {listenWithin, WindowKeys} from './windowKeys';

const handlers: (() => void)[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.key === 'Escape') handlers.at(-1)?.();
}

/** While a handler is given, the Escape key runs it. The newest comes first. */
export function useBackKey(handler: (() => void) | undefined) {
  const windowKeys = useContext(WindowKeys);
  const latest = useRef(handler);
  latest.current = handler;
  const isListening = handler !== undefined;

  useEffect(() => {
    if (!isListening) return;
    const run = () => latest.current?.();
    if (windowKeys) return listenWithin(windowKeys, run);
    if (!handlers.length) document.addEventListener('keydown', onKeyDown);
    const stop = listenWithin(handlers, run);
    return () => {
      stop();
      if (!handlers.length) document.removeEventListener('keydown', onKeyDown);
    };
  }, [isListening, windowKeys]);
}
