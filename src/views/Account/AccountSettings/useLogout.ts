import {Toast} from '@/components/kit';
import {useAnywhereNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePushTag} from '@/services/usePushTag';
import {useStackReset} from '@/services/useStackReset';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';

/** Ends the login and opens the way to the next one. Guarded against a second tap. */
export function useLogout() {
  const {userStore} = useStores();
  const {removeTagByPushId} = usePushTag();
  const navigation = useAnywhereNavigation();
  const {resetRoute} = useStackReset({anywhere: true});

  return useSubmit(async () => {
    const {userInfo} = userStore;
    if (userInfo) {
      const {memberRoleId: roleId, memberId, userId} = userInfo;
      // First, while the call still carries the login. Its failure keeps nobody logged in.
      await removeTagByPushId({roleId, memberId, userId}).catch(error => console.warn(error));
    }
    await userStore.removeUserInfo();
    Toast.show(formatMessage({id: 'formInfo.code.quitSuccess'}));
    // Who has gone back meanwhile stays there.
    if (!navigation.getState().routes.some(({name}) => name === 'AccountSettings')) return;
    // The unbinding may have found the login ended already, which opens a login page of its own.
    resetRoute({blackList: ['AccountSettings', 'Login'], addList: [{name: 'Login'}]});
  });
}
