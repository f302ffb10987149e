import {useRef, useState} from 'react';

/** What a dialog does with its buttons. */
export type Answers = {
  /**
   * With a promise the dialog waits, and closes when it is kept. A handler that takes `close` closes for itself;
   * of the others an empty result closes at once.
   */
  onOk?: (close: () => void) => unknown;
  /** A handler that takes `close` closes for itself. */
  onCancel?: (close: () => void) => unknown;
  close?: () => void;
};

const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as {then?: unknown} | null)?.then === 'function';

/** The rules by which the buttons of every dialog close it. */
export function useAnswers({onOk, onCancel, close = () => {}}: Answers) {
  const [isBusy, setIsBusy] = useState(false);
  const busy = useRef(false);

  function setBusy(next: boolean) {
    busy.current = next;
    setIsBusy(next);
  }

  function cancel() {
    onCancel?.(close);
    if (!onCancel?.length) close();
  }

  async function confirm() {
    if (busy.current) return;
    if (!onOk) return close();
    const result = onOk(close);
    if (isPromise(result)) {
      setBusy(true);
      try {
        await result;
        close();
      } catch (reason) {
        console.warn(reason);
      }
      setBusy(false);
    } else if (!result && !onOk.length) {
      close();
    }
  }

  return {isBusy, confirm, cancel};
}
