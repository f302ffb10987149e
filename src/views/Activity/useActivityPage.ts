import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {ActivityPage} from '@/api/types/mall';
import {CODE_SUCCESS} from '@/services/request';
import {useStores} from '@/stores';
import {type ActivitySectionData, fillSections, PLATFORM, planPage} from './sections';

export type ActivityState =
  /** The template comes first, then the goods. */
  | {kind: 'loading'; page?: ActivityPage}
  /** The gateway has no such page, and its message has said so. */
  | {kind: 'refused'}
  | {kind: 'failed'}
  | {
      kind: 'ready';
      page: ActivityPage;
      sections: ActivitySectionData[];
      /** The goods could not be had: there are only the sections that need none. */
      lacksGoods: boolean;
    };

/**
 * An activity page with its goods. It loads again when somebody logs in or out, and shows what it has until then, so
 * that a buyer's choices stay. Call it inside an observer.
 */
export function useActivityPage(id: number | string | undefined) {
  const {userStore, locationStore} = useStores();
  const {userInfo} = userStore;
  const [state, setState] = useState<ActivityState>({kind: 'loading'});
  const latest = useRef(0);

  const load = useCallback(async () => {
    const number = ++latest.current;
    const show = (next: ActivityState) => {
      if (number === latest.current)
        setState(old => (next.kind === 'loading' && old.kind === 'ready' ? old : next));
    };

    show({kind: 'loading'});
    const template = await PublicApi.getTemplateMobileActivityPageGet({id: String(id)}).catch(() => null);
    if (!template) return show({kind: 'failed'});
    const {code, data: page} = template;
    if (code !== CODE_SUCCESS || !page) return show({kind: 'refused'});
    if (number !== latest.current) return;

    show({kind: 'loading', page});
    const {wanted, plans} = planPage(page, locationStore.currentCity);
    const ask =
      page.type === PLATFORM
        ? PublicApi.postMarketingMobileActivityPlatformActivityPageAdorn
        : PublicApi.postMarketingMobileActivityMerchantActivityPageAdorn;
    const goods = await ask(wanted, {headers: {shopId: page.shopId}}).catch(() => null);
    const lacksGoods = goods?.code !== CODE_SUCCESS;
    const sections = fillSections(plans, (!lacksGoods && goods?.data) || {});
    show({kind: 'ready', page, sections, lacksGoods});
  }, [id, locationStore]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what a buyer may have depends on who is logged in.
  useEffect(() => {
    load();
    return () => {
      latest.current++;
    };
  }, [load, userInfo]);

  return {state, reload: load};
}
