import {PublicApi} from '@/api';
import type {UnreadCounts} from '@/api/types/message';
import {successWith} from '@/services/request';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';

const UNREAD = [
  'systemUnread',
  'tradeUnread',
  'purchaseUnread',
  'afterSaleUnread',
  'capitalUnread',
  'noticeUnread',
] as const;

/** How many messages the buyer has not read, asked for whenever the page comes into view. Logged out there are none. */
export function useUnreadCount(): number {
  const {accountKey} = useStores().userStore;
  const isOnScreen = useIsOnScreen();
  const {data} = useLoaded<Partial<UnreadCounts>>(
    () => {
      if (accountKey === undefined) return Promise.resolve(successWith({}));
      return isOnScreen ? PublicApi.getSupportMobileMessageUnreadCount() : undefined;
    },
    [accountKey, isOnScreen],
    {keepsOld: true},
  );
  return UNREAD.reduce((sum, name) => sum + Number(data?.[name] ?? 0), 0);
}
