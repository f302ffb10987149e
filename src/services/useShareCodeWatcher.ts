import {useEffect} from 'react';
import {AppState} from 'react-native';
import {PublicApi} from '@/api';
import {clipboard} from '@/platform/clipboard';
import {useAnywhereNavigation} from './navigation';
import {CODE_SUCCESS} from './request';
import {findShareCode, markSeen, SHARED_PAGES, type SharedRecord, wasSeen} from './shareCode';

/** Android lets an app read the clipboard only once it has the screen. */
const PAUSE = 200;

/** Anything may lie at the gateway under a code. */
const textOf = (field: unknown) => (typeof field === 'string' ? field : undefined);

async function findShared(code: string): Promise<SharedRecord | undefined> {
  const {code: answer, data} = await PublicApi.getSearchMobileShopCommonGetShareCode({code}).catch(
    async failure => {
      // Without an answer it is looked up again at the next return.
      await markSeen('');
      throw failure;
    },
  );
  const record = answer === CODE_SUCCESS && data ? (JSON.parse(data) as SharedRecord | null) : undefined;
  // Whoever saves a code at the gateway must not choose any page of the app.
  const isOurs = record && SHARED_PAGES.includes(record.to ?? SHARED_PAGES[0]);
  return isOurs ? record : undefined;
}

/** Offers what a friend has shared, when the user comes back to the app with the friend's text copied. */
export function useShareCodeWatcher() {
  const navigation = useAnywhereNavigation();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;

    async function look() {
      const text = await clipboard.read();
      // Copied anew after another text, a code is offered again.
      const code = findShareCode(text) ?? '';
      if (!text || (await wasSeen(code))) return;
      await markSeen(code);
      const record = code && (await findShared(code));
      if (!record) return;
      // Its code loads when there is something to offer.
      const {ShareCodePopup} = await import('@/components/ShareCodePopup');
      ShareCodePopup.show({
        title: textOf(record.title),
        img: textOf(record.img),
        content: textOf(record.commodityName),
        // On top of the pages that are open: one of them may hold a half-filled form.
        onOk: () =>
          (navigation.push as (page: string, params: object) => void)(record.to ?? SHARED_PAGES[0], record),
      });
    }

    const subscription = AppState.addEventListener('change', state => {
      clearTimeout(timer);
      // A call that fails has told so itself; there is nothing to offer then.
      if (state === 'active') timer = setTimeout(() => look().catch(console.warn), PAUSE);
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [navigation]);
}
