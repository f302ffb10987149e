import {useEffect} from 'react';
import {useGoBack} from '@/components/Header/useGoBack';
import type {LoadedAnswer} from '@/services/useLoaded';

/** A document that the gateway refuses closes its page; why has been told. After a lost connection another try may help. */
export function useLeaveWhenRefused({phase, why}: LoadedAnswer<unknown>, isEnabled = true) {
  const goBack = useGoBack();
  const isRefused = isEnabled && phase === 'failed' && why !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it goes back once.
  useEffect(() => {
    if (isRefused) goBack();
  }, [isRefused]);
}
