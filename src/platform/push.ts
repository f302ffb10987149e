import * as Notifications from 'expo-notifications';
import type {PushEvent, PushService} from './types';

const connectionListeners = new Set<(event: {connectEnable: boolean}) => void>();
let registration: Promise<string | null> | undefined;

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

/** Asks the user whether messages may show. */
async function askToShow() {
  // Android lets an app ask only after it has a channel.
  await Notifications.setNotificationChannelAsync('default', {
    name: 'Velmora',
    importance: Notifications.AndroidImportance.DEFAULT,
  });
  await Notifications.requestPermissionsAsync();
}

/** Whoever allows messages later, in the phone's settings, gets them without a new login. */
async function register(): Promise<string | null> {
  let id: string | null = null;
  try {
    id = String((await Notifications.getDevicePushTokenAsync()).data);
  } catch (error) {
    console.warn('The push service does not answer', error);
  }
  for (const listener of connectionListeners) listener({connectEnable: id !== null});
  // A phone that was offline gets another chance at the next question.
  if (id === null) registration = undefined;
  return id;
}

function registrationId() {
  registration ??= register();
  return registration;
}

export const push: PushService = {
  start() {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    });
    askToShow().catch(console.warn);
    registrationId();
  },
  registrationId,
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
