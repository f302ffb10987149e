import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {push} from '@/platform/push';
import {type ApiReply, CODE_SUCCESS} from './request';

type PushUser = {roleId: number; memberId: number; userId: number};

/** Has the gateway send a user's messages to this phone; gives nothing while no message could reach it. */
export async function bindPhone(user: PushUser): Promise<ApiReply | undefined> {
  const registrationId = await push.registrationId();
  if (!registrationId) return undefined;
  return PublicApi.postSupportMobilePushDeviceAdd({...user, registrationId});
}

/** Binds this phone to a user, who then gets push messages here, and unbinds it before a logout. */
export function usePushTag() {
  const [pushId, setPushId] = useState<string | null>(null);
  const latest = useRef<string | null>(null);

  useEffect(() => {
    push
      .registrationId()
      .then(id => {
        latest.current = id;
        setPushId(id);
      })
      // Without the push service the app works as well, only silently.
      .catch(error => console.warn(error));
  }, []);

  const setTagByPushId = useCallback(async (user: PushUser) => {
    const reply = await bindPhone(user);
    if (reply && reply.code !== CODE_SUCCESS) Toast.show(reply.message);
  }, []);

  const removeTagByPushId = useCallback(async (user: PushUser) => {
    // Somebody waits to log out: neither for the push service, nor for a failure that they could not mend.
    const registrationId = latest.current;
    if (!registrationId) return;
    await PublicApi.postSupportMobilePushDeviceDelete(
      {...user, registrationId},
      {timeout: 5000, showError: false},
    );
  }, []);

  return {pushId, setTagByPushId, removeTagByPushId};
}
