import {useRef} from 'react';

/** Milliseconds after an answer: whoever taps again by then has not read it yet. */
const QUICK = 400;

/**
 * For what each press adds anew while the page stays. On a fast line the answer is there before the second of two quick
 * taps, and the guard of `useSubmit` lets that one through. `unlessSecondTap(wish, send)` sends nothing for it; another
 * wish goes out at once.
 */
export function useSecondTap() {
  const recent = useRef(new Map<string, ReturnType<typeof setTimeout>>()).current;
  return async <Reply>(wish: string, send: () => Promise<Reply>): Promise<Reply | undefined> => {
    try {
      return recent.has(wish) ? undefined : await send();
    } finally {
      clearTimeout(recent.get(wish));
      recent.set(
        wish,
        setTimeout(() => recent.delete(wish), QUICK),
      );
    }
  };
}
