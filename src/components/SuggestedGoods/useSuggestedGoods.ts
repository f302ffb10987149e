import {useCallback, useEffect, useMemo, useRef, useState} from 'react';
import type {Commodity} from '@/api/types/commodity';
import type {SuggestedTab} from '@/api/types/template';
import {CODE_SUCCESS} from '@/services/request';
import {useOnPull} from '@/services/usePull';
import {useStores} from '@/stores';
import {MOST_GOODS, PICKED, suggestedCard} from './goodsArea';
import {HOMES, type SuggestingHome} from './homes';

type Loaded = {
  /** Of which mall and which goods area the rows are. */
  place: string;
  rows?: Commodity[];
  hasFailed?: boolean;
};

/**
 * The goods of one tab. They load anew when the tab's settings, the mall or the city change, and after a pull where
 * the home says so. A failure leaves the goods of the same place on screen, never those of another mall.
 */
export function useSuggestedGoods(home: SuggestingHome, tab: SuggestedTab, refreshing: boolean) {
  const stores = useStores();
  const {mall, hasCity, needsArea, reloadsOnPull} = HOMES[home];
  const {type, customize} = tab;
  const {provinceCode, cityCode} = (hasCity && stores.locationStore.currentCity) || {};
  const isIdle = needsArea && !type;

  // As texts: the same settings from a reloaded template are no change.
  const place = JSON.stringify({
    ...mall(stores),
    type,
    pageSize: Number(tab.num) || MOST_GOODS,
    idInList: type === PICKED ? (customize ?? []).map(({id}) => id).join(',') : undefined,
  });
  const city = JSON.stringify({provinceCode, cityCode});

  const [loaded, setLoaded] = useState<Loaded>({place});
  const latest = useRef(0);

  const load = useCallback(async () => {
    const number = ++latest.current;
    if (isIdle) return;
    setLoaded(old => (old.place === place && old.rows ? old : {place}));
    const query = {current: 1, ...JSON.parse(place), ...JSON.parse(city)};
    const reply = await HOMES[home].ask(query).catch(() => null);
    if (number !== latest.current) return;
    const rows = reply?.code === CODE_SUCCESS ? (reply.data?.data ?? []) : undefined;
    setLoaded(old => (rows ? {place, rows} : old.rows ? old : {place, hasFailed: true}));
  }, [home, isIdle, place, city]);

  useEffect(() => {
    load();
    return () => {
      latest.current++;
    };
  }, [load]);

  useOnPull(refreshing && reloadsOnPull, load);

  const rows = isIdle ? NONE : loaded.place === place ? loaded.rows : undefined;
  const goods = useMemo(() => {
    const picked = new Map(type === PICKED ? customize?.map(({id, tags}) => [id, tags]) : []);
    return rows?.map(row => suggestedCard(row, picked.get(row.id)));
  }, [rows, type, customize]);

  return {goods, hasFailed: loaded.place === place && Boolean(loaded.hasFailed), reload: load};
}

const NONE: Commodity[] = [];
