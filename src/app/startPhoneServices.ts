import {when} from 'mobx';
import {push} from '@/platform/push';
import {wechat} from '@/platform/wechat';
import {navigateWhenReady} from '@/services/navigation';
import {bindPhone} from '@/services/usePushTag';
import {WECHAT_APPID, WECHAT_UNIVERSALLINK} from '@/settings';
import {rootStore} from '@/stores';

/** The gateway learns each new registration id of the phone, whose user may have logged in long before it came. */
async function bindAgain() {
  const {userStore} = rootStore;
  await userStore.isRestored;
  if (!userStore.userInfo) return;
  const {memberRoleId: roleId, memberId, userId} = userStore.userInfo;
  await bindPhone({roleId, memberId, userId});
}

/** Once per start. A tapped notification opens its message. */
export function startPhoneServices() {
  const {privacyStore, locationStore} = rootStore;
  wechat.register(WECHAT_APPID, WECHAT_UNIVERSALLINK);
  const stopListening = push.onNotification(event => {
    if (event.notificationEventType !== 'notificationOpened') return;
    push.removeNotification(event.messageID);
    navigateWhenReady('MsgDetail', {id: event.extras?.messageId});
  });
  const stopBinding = push.onConnection(({connectEnable}) => {
    if (connectEnable) bindAgain().catch(console.warn);
  });
  // Both ask the user for a permission, which comes after the privacy notices.
  const stopWaiting = when(
    () => privacyStore.isAgree,
    () => {
      push.start();
      locationStore.getCurrentCity();
    },
  );
  return () => {
    stopListening();
    stopBinding();
    stopWaiting();
  };
}
