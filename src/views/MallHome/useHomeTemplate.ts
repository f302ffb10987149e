import {useEffect, useState} from 'react';
import {usePull} from '@/services/usePull';
import {useStores} from '@/stores';

/** How long the spinner stays after the template has come, while the blocks fill. */
const SETTLING = 1500;
/** Between two malls there is a moment without a template in which none loads yet. */
const PATIENCE = 300;

/**
 * How a home stands with its template. Pulling the home down loads it anew. While it is not known whose template that
 * would be (`isKnown`), none is on its way. Call it inside an observer.
 */
export function useHomeTemplate(
  template: unknown,
  reload: () => Promise<unknown> | undefined,
  isKnown = true,
) {
  const {templateStore} = useStores();
  const pull = usePull(reload, SETTLING);
  const isIdle = !template && !(isKnown && templateStore.getMallConfigLoading);
  const [isGivenUp, setIsGivenUp] = useState(false);
  useEffect(() => {
    if (!isIdle) return undefined;
    const patience = setTimeout(() => setIsGivenUp(true), PATIENCE);
    return () => {
      clearTimeout(patience);
      setIsGivenUp(false);
    };
  }, [isIdle]);
  const hasFailed = isIdle && isGivenUp;

  return {
    /** For the frame of the page. */
    frame: {...pull, template, hasFailed, why: templateStore.refusal},
    /** The blocks show their placeholders. Those of a template that is only renewed stay as they are. */
    isLoading: !template && !hasFailed,
  };
}
