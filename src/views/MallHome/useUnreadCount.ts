import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {useStores} from '@/stores';

/** How many messages the buyer has not read, asked for whenever the page comes into view. Logged out there are none. */
export function useUnreadCount(): number {
  const {userInfo} = useStores().userStore;
  const [count, setCount] = useState(0);

  useFocusEffect(
    useCallback(() => {
      if (!userInfo) {
        setCount(0);
        return undefined;
      }
      let isWanted = true;
      PublicApi.getSupportMobileMessageUnreadCount().then(
        ({code, data}) => {
          if (!isWanted || code !== CODE_SUCCESS || !data) return;
          const {systemUnread, tradeUnread, purchaseUnread, afterSaleUnread, capitalUnread, noticeUnread} =
            data;
          const counts = [
            systemUnread,
            tradeUnread,
            purchaseUnread,
            afterSaleUnread,
            capitalUnread,
            noticeUnread,
          ];
          setCount(counts.reduce((sum, each) => sum + Number(each ?? 0), 0));
        },
        () => undefined,
      );
      return () => {
        isWanted = false;
      };
    }, [userInfo]),
  );

  return count;
}
