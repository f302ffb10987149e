import {useCallback, useEffect, useRef} from 'react';
import {Dialog} from '.';

/**
 * Asks before a page goes on: `ask(question, () => save(…))` with the action of `useSave`. The dialog waits for it, and
 * closes whatever came of it. It stands above all pages, and goes when its own page does.
 */
export function useQuestion() {
  const dialog = useRef<ReturnType<typeof Dialog.info>>(undefined);
  useEffect(() => () => dialog.current?.destroy(), []);
  return useCallback((question: string, onOk: () => Promise<unknown>) => {
    dialog.current = Dialog.info({content: question, onOk});
  }, []);
}
