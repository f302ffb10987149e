import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Notifications from 'expo-notifications';
import type {PushEvent, PushService} from './types';

const connectionListeners = new Set<(event: {connectEnable: boolean}) => void>();
const HAS_ASKED = 'PUSH_PERMISSION_ASKED';

/** The registration id, once the service has given one. */
let id: string | null = null;
let registration: Promise<string | null> | undefined;
let hasStarted = false;

function toEvent(
  {request}: Notifications.Notification,
  notificationEventType: PushEvent['notificationEventType'],
): PushEvent {
  const {title, body, data} = request.content;
  return {
    notificationEventType,
    messageID: request.identifier,
    title: title ?? undefined,
    content: body ?? undefined,
    extras: data,
  };
}

/** Asks the user whether messages may show, once. The phone's settings keep the choice open. */
async function askToShow() {
  // Android lets an app ask only after it has a channel.
  await Notifications.setNotificationChannelAsync('default', {
    name: 'Velmora',
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  const {granted} = await Notifications.getPermissionsAsync();
  // A phone that was never asked calls it refused as well, so that the app has to remember.
  if (granted || (await AsyncStorage.getItem(HAS_ASKED))) return;
  await Notifications.requestPermissionsAsync();
  await AsyncStorage.setItem(HAS_ASKED, 'true');
}

function tell(connectEnable: boolean) {
  for (const listener of connectionListeners) listener({connectEnable});
}

function keep({data}: Notifications.DevicePushToken) {
  if (data === id) return;
  id = String(data);
  tell(true);
}

/** Whoever allows messages later, in the phone's settings, gets them without a new login. */
async function register(): Promise<string | null> {
  try {
    keep(await Notifications.getDevicePushTokenAsync());
  } catch (error) {
    console.warn('The push service does not answer', error);
    tell(false);
  }
  return id;
}

export const push: PushService = {
  start() {
    if (hasStarted) return;
    hasStarted = true;
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    askToShow().catch(console.warn);
    // After a failed try, on a phone that was offline, the service calls by itself; also when it changes the id.
    Notifications.addPushTokenListener(keep);
    push.registrationId();
  },
  async registrationId() {
    if (id) return id;
    registration ??= register().finally(() => {
      registration = undefined;
    });
    return registration;
  },
  onNotification(listener) {
    const arrived = Notifications.addNotificationReceivedListener(notification =>
      listener(toEvent(notification, 'notificationArrived')),
    );
    const tell = ({notification}: Notifications.NotificationResponse) => {
      Notifications.clearLastNotificationResponse();
      listener(toEvent(notification, 'notificationOpened'));
    };
    // The tap that started the app came before anybody could listen.
    const first = Notifications.getLastNotificationResponse();
    if (first) tell(first);
    const opened = Notifications.addNotificationResponseReceivedListener(response => {
      if (response.notification.request.identifier !== first?.notification.request.identifier) tell(response);
    });
    return () => {
      arrived.remove();
      opened.remove();
    };
  },
  onConnection(listener) {
    connectionListeners.add(listener);
    return () => {
      connectionListeners.delete(listener);
    };
  },
  removeNotification: messageID => {
    Notifications.dismissNotificationAsync(messageID).catch(console.warn);
  },
  removeAllNotifications: () => {
    Notifications.dismissAllNotificationsAsync().catch(console.warn);
  },
};
