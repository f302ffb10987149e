import {useRef} from 'react';

/**
 * For what leads on from a panel when the gateway has answered: `unlessClosed(() => …)` does nothing once the panel has
 * been closed. Whoever closes it has thought better of it, also when he opens it again.
 */
export function useUnlessClosed(isOpen: boolean) {
  const closings = useRef(0);
  const wasOpen = useRef(isOpen);
  if (wasOpen.current && !isOpen) closings.current++;
  wasOpen.current = isOpen;
  const before = closings.current;
  return <Args extends unknown[]>(act: (...args: Args) => unknown) =>
    (...args: Args) =>
      before === closings.current ? act(...args) : undefined;
}
