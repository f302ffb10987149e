import {NavigationContext} from '@react-navigation/native';
import {type Key, useCallback, useContext, useRef, useState} from 'react';

/** What an answer leads to: given back, not done. It comes only to a buyer who is still on the page. */
// biome-ignore lint/suspicious/noConfusingVoidType: lets an action end with `return Toast.show(…)`.
export type Onward = void | (() => unknown);

/**
 * Guards a sending action against a second press: while one run is under way further presses do nothing. In a list
 * `keyOf` names the row, and each row has a guard of its own. Gives the guarded action, whether any run is under way,
 * and the rows that are. What `send` gives back runs when it has ended, if the buyer is still on the page: whatever an
 * answer leads to stands there.
 */
export function useSubmit<Args extends unknown[]>(
  send: (...args: Args) => Promise<Onward>,
  keyOf?: (...args: Args) => Key,
) {
  const page = useContext(NavigationContext);
  const [sending, setSending] = useState<ReadonlySet<Key>>(NONE);
  const busy = useRef(NONE);
  const latest = useRef({send, keyOf});
  latest.current = {send, keyOf};

  const submit = useCallback(
    async (...args: Args) => {
      const key = latest.current.keyOf?.(...args) ?? '';
      if (busy.current.has(key)) return;
      const draw = (keys: Iterable<Key>) => {
        busy.current = new Set(keys);
        setSending(busy.current);
      };
      draw([...busy.current, key]);
      try {
        let onward: unknown = await latest.current.send(...args);
        while (typeof onward === 'function' && (page?.isFocused() ?? true)) onward = await onward();
      } catch (error) {
        // The request layer has told the buyer; the page stays as it is for another try.
        console.warn(error);
      } finally {
        draw([...busy.current].filter(other => other !== key));
      }
    },
    [page],
  );

  return [submit, sending.size > 0, sending] as const;
}

const NONE: ReadonlySet<Key> = new Set();
