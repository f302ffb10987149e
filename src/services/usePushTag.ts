import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {push} from '@/platform/push';
import {CODE_SUCCESS} from './request';

type PushUser = {roleId: number; memberId: number; userId: number};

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
    const {code, message} = await PublicApi.postSupportMobilePushDeviceAdd({
      ...user,
      registrationId: latest.current,
    });
    if (code !== CODE_SUCCESS) Toast.show(message);
  }, []);

  const removeTagByPushId = useCallback(async (user: PushUser) => {
    const device = {...user, registrationId: latest.current};
    // Somebody waits to log out, and a failure is nothing that they could mend.
    await PublicApi.postSupportMobilePushDeviceDelete(device, {timeout: 5000, showError: false});
  }, []);

  return {pushId, setTagByPushId, removeTagByPushId};
}
