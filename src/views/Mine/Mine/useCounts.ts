import {useRef} from 'react';
import {successWith} from '@/services/request';
import {useIsOnScreen} from '@/services/useIsOnScreen';
import {useLoaded} from '@/services/useLoaded';
import {useStores} from '@/stores';
import type {UserStore} from '@/stores/userStore';
import {countersOf} from './counters';

type Counts = {userId: number; numbers: Record<string, number>};

/** All counters of a member at once. One that can't be had stays as it was. */
async function countAll(userId: number, userStore: UserStore, known?: Counts) {
  const old = known?.userId === userId ? known.numbers : {};
  const numbers = await Promise.all(
    countersOf(userStore.shopAndSite?.property).map(async ({opens, count}) => {
      const number = await count(userStore).catch(() => undefined);
      return [opens, number ?? old[opens] ?? 0];
    }),
  );
  return successWith<Counts>({userId, numbers: Object.fromEntries(numbers)});
}

/** The counters, asked for whenever the page comes into view. The last numbers stand until the new ones are there. */
export function useCounts() {
  const {userStore} = useStores();
  const userId = userStore.userInfo?.userId;
  const isOnScreen = useIsOnScreen();
  const known = useRef<Counts>(undefined);
  const {data, reload} = useLoaded(
    () => (isOnScreen && userId !== undefined ? countAll(userId, userStore, known.current) : undefined),
    [isOnScreen, userId, userStore],
    {keepsOld: true},
  );
  known.current = data;
  const numbers = data?.userId === userId ? data?.numbers : undefined;
  const counts = countersOf(userStore.shopAndSite?.property).map(({title, opens}) => ({
    title,
    opens,
    number: numbers?.[opens] ?? 0,
  }));
  return {counts, reload};
}
