import {type Key, useCallback, useRef, useState} from 'react';

/**
 * Guards a sending action against a second press: while one run is under way further presses do nothing. In a list
 * `keyOf` names the row, and each row has a guard of its own. Gives the guarded action, whether any run is under way,
 * and the rows that are.
 */
export function useSubmit<Args extends unknown[]>(
  send: (...args: Args) => Promise<void>,
  keyOf?: (...args: Args) => Key,
) {
  const [sending, setSending] = useState<ReadonlySet<Key>>(NONE);
  const busy = useRef(NONE);
  const latest = useRef({send, keyOf});
  latest.current = {send, keyOf};

  const submit = useCallback(async (...args: Args) => {
    const key = latest.current.keyOf?.(...args) ?? '';
    if (busy.current.has(key)) return;
    const draw = (keys: Iterable<Key>) => {
      busy.current = new Set(keys);
      setSending(busy.current);
    };
    draw([...busy.current, key]);
    try {
      await latest.current.send(...args);
    } catch (error) {
      // The request layer has told the buyer; the page stays as it is for another try.
      console.warn(error);
    } finally {
      draw([...busy.current].filter(other => other !== key));
    }
  }, []);

  return [submit, sending.size > 0, sending] as const;
}

const NONE: ReadonlySet<Key> = new Set();
