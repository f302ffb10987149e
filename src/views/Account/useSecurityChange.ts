import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStores} from '@/stores';

// biome-ignore lint/suspicious/noConfusingVoidType: lets `send` end with `return blame(…)`.
type Sent = Promise<ApiReply | undefined | void> | undefined | void;

type Options = {
  onRefused?: (why: string) => void;
  /** The member's profile shows it, too. */
  isInProfile?: boolean;
};

/** Pages that send for a pay password whoever has none. */
const PAYMENTS: (string | undefined)[] = ['PayOrder', 'WorkbenchPayOrder'];

/** Saves what the account is protected by, and leads back to its overview, or to the payment that waits for it. */
export function useSecurityChange<Args extends unknown[] = []>(
  send: (...args: Args) => Sent,
  {onRefused, isInProfile}: Options = {},
) {
  const navigation = usePageNavigation();
  const {userStore} = useStores();
  return useSave(async (...args: Args) => send(...args), {
    success: formatMessage({id: 'formInfo.code.success'}),
    onRefused,
    tell() {
      // It is changed, whether or not the app learns the new profile at once.
      if (isInProfile) userStore.refreshUserInfo().catch(error => console.warn(error));
    },
    next() {
      if (PAYMENTS.includes(navigation.getState().routes.at(-2)?.name)) navigation.goBack();
      // Who has come from elsewhere finds the overview in this page's place.
      else navigation.popTo('AccountSafe');
    },
  });
}
