import {useCallback, useRef, useState} from 'react';

/**
 * Guards a sending action against a second press: while one run is under way further presses do nothing.
 * Gives the guarded action and whether it is running.
 */
export function useSubmit<Args extends unknown[]>(send: (...args: Args) => Promise<void>) {
  const [isSending, setIsSending] = useState(false);
  const busy = useRef(false);
  const latest = useRef(send);
  latest.current = send;

  const submit = useCallback(async (...args: Args) => {
    if (busy.current) return;
    busy.current = true;
    setIsSending(true);
    try {
      await latest.current(...args);
    } catch (error) {
      // The request layer has told the buyer; the page stays as it is for another try.
      console.warn(error);
    } finally {
      busy.current = false;
      setIsSending(false);
    }
  }, []);

  return [submit, isSending] as const;
}
