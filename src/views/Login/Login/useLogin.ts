import type {LoginResult} from '@/api/types/member';
import type {Redirect} from '@/services/navigation';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import {useSubmit} from '@/services/useSubmit';
import {useFinishLogin} from '../useFinishLogin';

/** Sends a login, and tells why when the gateway refuses it. */
export type LogIn = (send: () => Promise<ApiReply<LoginResult>>, onRefused: (why: string) => void) => void;

export function useLogin(redirect: Redirect | undefined) {
  const {finishLogin} = useFinishLogin(redirect);
  return useSubmit<Parameters<LogIn>>(async (send, onRefused) => {
    const {code, message, data} = await send();
    if (code === CODE_SUCCESS) await finishLogin(data);
    else onRefused(message);
  });
}
