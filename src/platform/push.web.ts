import type {PushEvent, PushService} from './types';

/**
 * No push message reaches the browser. To see what a tapped one does, raise the event yourself:
 * `dispatchEvent(new CustomEvent('push', {detail: {notificationEventType: 'notificationOpened', …}}))`.
 */
export const push: PushService = {
  start() {},
  registrationId: async () => null,
  onNotification(listener) {
    const hear = (event: Event) => listener((event as CustomEvent<PushEvent>).detail);
    window.addEventListener('push', hear);
    return () => window.removeEventListener('push', hear);
  },
  onConnection: () => () => {},
  removeNotification() {},
  removeAllNotifications() {},
};
