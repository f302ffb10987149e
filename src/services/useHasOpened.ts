import {useRef} from 'react';

/** Whether something has ever been open: what is not, for example a panel, needs nothing behind it until then. */
export function useHasOpened(isOpen = false) {
  const hasOpened = useRef(isOpen);
  if (isOpen) hasOpened.current = true;
  return hasOpened.current;
}
