import {push} from '@/platform/push';
import {wechat} from '@/platform/wechat';
import {navigate} from '@/services/navigation';
import {WECHAT_APPID, WECHAT_UNIVERSALLINK} from '@/settings';

/** Once per start. A tapped notification opens its message. */
export function startPhoneServices() {
  wechat.register(WECHAT_APPID, WECHAT_UNIVERSALLINK);
  push.start();
  return push.onNotification(event => {
    if (event.notificationEventType !== 'notificationOpened') return;
    push.removeNotification(event.messageID);
    navigate('MsgDetail', {id: event.extras?.messageId});
  });
}
