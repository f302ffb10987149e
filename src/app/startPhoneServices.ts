import {when} from 'mobx';
import {push} from '@/platform/push';
import {wechat} from '@/platform/wechat';
import {navigateWhenReady} from '@/services/navigation';
import {WECHAT_APPID, WECHAT_UNIVERSALLINK} from '@/settings';
import {rootStore} from '@/stores';

/** Once per start. A tapped notification opens its message. */
export function startPhoneServices() {
  const {privacyStore, locationStore} = rootStore;
  wechat.register(WECHAT_APPID, WECHAT_UNIVERSALLINK);
  const stopListening = push.onNotification(event => {
    if (event.notificationEventType !== 'notificationOpened') return;
    push.removeNotification(event.messageID);
    navigateWhenReady('MsgDetail', {id: event.extras?.messageId});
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
    stopWaiting();
  };
}
