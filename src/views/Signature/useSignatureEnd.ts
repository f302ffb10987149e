import {useStackReset} from '@/services/useStackReset';

/** An application is entered and proved on these. Nobody goes back to them once it is handed in. */
const APPLICATION_PAGES = [
  'Application',
  'Authentication',
  'Certification',
  'ManagerAuth',
  'PersonApplication',
  'PersonApplicationAuth',
  'PersonPhoneVerify',
  'Authenticationstatus',
] as const;

/** The end of an application: it shows what has come of it, and leads back to where the buyer came from. */
export function useSignatureEnd() {
  const {resetRoute} = useStackReset();
  return {
    showOutcome: () => resetRoute({blackList: APPLICATION_PAGES, addList: [{name: 'Authenticationstatus'}]}),
    leave: () =>
      resetRoute({blackList: [...APPLICATION_PAGES, 'ApplicationDetail'], defaultRoute: {name: 'Promotion'}}),
  };
}
