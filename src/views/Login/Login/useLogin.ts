import {useRef} from 'react';
import type {LoginResult} from '@/api/types/member';
import type {Redirect} from '@/services/navigation';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {useFinishLogin} from '../useFinishLogin';

/** Sends what the buyer has entered, and tells why when the gateway refuses it. */
export type LogIn = (
  entry: object,
  send: () => Promise<ApiReply<LoginResult>>,
  onRefused: (why: string) => void,
) => void;

export function useLogin(redirect: Redirect | undefined) {
  const {userStore} = useStores();
  const {finishLogin} = useFinishLogin(redirect);
  const accepted = useRef('');

  return useSubmit<Parameters<LogIn>>(async (entry, send, onRefused) => {
    const entered = JSON.stringify(entry);
    if (userStore.userInfo && entered === accepted.current) {
      // Only what follows a login has failed. The login itself holds, and a code opens no second one.
      await finishLogin(userStore.userInfo);
      return;
    }
    const {code, message, data} = await send();
    if (code !== CODE_SUCCESS) {
      onRefused(message || formatMessage({id: 'login.login.failed'}));
      return;
    }
    accepted.current = entered;
    await finishLogin(data);
  });
}
