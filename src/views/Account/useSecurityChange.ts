import {usePageNavigation} from '@/services/navigation';
import type {ApiReply} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';

// biome-ignore lint/suspicious/noConfusingVoidType: lets `send` end with `return blame(…)`.
type Sent = Promise<ApiReply | undefined | void> | undefined | void;

/** Saves what the account is protected by, and leads back to its overview. */
export function useSecurityChange(send: () => Sent, onRefused?: (why: string) => void) {
  const navigation = usePageNavigation();
  return useSave(async () => send(), {
    success: formatMessage({id: 'formInfo.code.success'}),
    onRefused,
    // Who has come from elsewhere finds the overview in this page's place.
    next: () => navigation.popTo('AccountSafe'),
  });
}
