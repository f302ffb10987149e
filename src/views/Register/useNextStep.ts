import {usePageNavigation} from '@/services/navigation';
import {forgetEntries} from '@/services/unsent';
import {useStackReset} from '@/services/useStackReset';
import {JumpLike} from './JumpLike';

/** Shows that the registration is on its way. From there no road leads back into its steps. */
export function useComplete() {
  const {resetRoute} = useStackReset();
  return () => {
    forgetEntries();
    resetRoute({blackList: ['Register', 'Identity', 'Business', 'Store'], addList: [{name: 'Complete'}]});
  };
}

/** Leads from a step to the one that follows it. */
export function useNextStep() {
  const navigation = usePageNavigation();
  const complete = useComplete();
  return async (step: 1 | 2 | 3) => {
    const next = await JumpLike(step, navigation.isFocused);
    if (next === 'Complete') complete();
    else if (next) navigation.navigate(next);
  };
}
