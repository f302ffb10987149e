import {useEffect, useRef} from 'react';

const handlers: {current: (() => void) | undefined}[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.key === 'Escape') handlers.at(-1)?.current?.();
}

/** While a handler is given, the Escape key runs it. The newest comes first. */
export function useBackKey(handler: (() => void) | undefined) {
  const latest = useRef(handler);
  latest.current = handler;
  const isListening = handler !== undefined;

  useEffect(() => {
    if (!isListening) return;
    if (!handlers.length) document.addEventListener('keydown', onKeyDown);
    handlers.push(latest);
    return () => {
      handlers.splice(handlers.indexOf(latest), 1);
      if (!handlers.length) document.removeEventListener('keydown', onKeyDown);
    };
  }, [isListening]);
}
