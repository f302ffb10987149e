import {type DependencyList, useCallback, useLayoutEffect, useMemo, useRef, useState} from 'react';
import {type ApiReply, CODE_SUCCESS, hasEndedLogin} from './request';
import {formatMessage} from './text';
import {useAskOnReturn} from './useAskOnReturn';

type Held<Data> = {
  data?: Data;
  phase: 'loading' | 'refreshing' | 'failed' | 'ready';
  /** What the gateway said when it refused, or that a login is needed; nothing where no answer came. */
  why?: string;
};

/** `question`: what it answers. */
type Kept<Data> = Held<Data> & {question: object};

/** An answer as `Loaded` shows it. */
export type LoadedAnswer<Data> = Held<Data> & {reload: () => Promise<void>};

type Options = {
  /** Shows the answer to the former inputs until the new one is there. */
  keepsOld?: boolean;
  /** Asks anew when the buyer comes back to the page. */
  refreshOnReturn?: boolean;
};

/**
 * What the gateway answers to one call. It is asked when the page shows, and anew when one of `inputs` changes; the
 * answer to the former inputs goes at once, unless the page `keepsOld`. A reload keeps what is on screen until the new
 * answer is there, and a reply that a newer call has overtaken is dropped. Without a call there is nothing to wait for.
 */
export function useLoaded<Data>(
  ask: () => Promise<ApiReply<Data>> | undefined,
  inputs: DependencyList,
  {keepsOld = false, refreshOnReturn = false}: Options = {},
): LoadedAnswer<Data> {
  const latest = useRef(ask);
  latest.current = ask;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what his call depends on.
  const question = useMemo(() => ({}), inputs);
  const [loaded, setLoaded] = useState<Kept<Data>>({question, phase: 'loading'});
  const calls = useRef(0);
  const last = useAskOnReturn(refreshOnReturn, () => reload());

  const reload = useCallback(async () => {
    const number = ++calls.current;
    last.current = {isNew: true, lacksLogin: false};
    const call = latest.current();
    const known = (old: Kept<Data>) => (keepsOld || old.question === question ? old.data : undefined);
    if (!call) return setLoaded(old => ({question, data: known(old), phase: 'ready'}));
    setLoaded(old => {
      const phase = old.data === undefined ? 'loading' : 'refreshing';
      // A new question shows as such by itself: the page is not drawn a second time for it.
      return old.question !== question || old.phase === phase ? old : {question, data: old.data, phase};
    });
    let failure: unknown;
    const reply = await call.catch(error => {
      failure = error;
      return null;
    });
    if (number !== calls.current) return;
    const hasFailed = reply?.code !== CODE_SUCCESS;
    const lacksLogin = hasEndedLogin(failure);
    if (hasFailed) last.current = {isNew: false, lacksLogin};
    setLoaded(old => ({
      question,
      data: hasFailed || !reply ? known(old) : reply.data,
      phase: hasFailed ? 'failed' : 'ready',
      why: lacksLogin ? formatMessage({id: 'myCardBag.word.title'}) : hasFailed ? reply?.message : undefined,
    }));
  }, [question, keepsOld, last]);

  // The call goes out before what is drawn meanwhile is on screen.
  useLayoutEffect(() => {
    reload();
    return () => {
      calls.current++;
    };
  }, [reload]);

  if (loaded.question === question) return {...loaded, reload};
  const data = keepsOld ? loaded.data : undefined;
  return {data, phase: data === undefined ? 'loading' : 'refreshing', reload};
}
