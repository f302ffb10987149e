import {useCallback, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {Brand} from '@/api/types/commodity';
import {CODE_SUCCESS} from '@/services/request';

const MOST = 6;

export type BrandsOfCategory = {
  /** The brands by their first-level category; undefined until they are there, null when they could not be had. */
  loaded: Record<number, Brand[] | null | undefined>;
  /** Asks for a category's brands, unless they are there. */
  want: (categoryId: number) => void;
};

/** Some brands of each category that was looked at. One request at a time, the last category wanted comes next. */
export function useBrandsOfCategory(): BrandsOfCategory {
  const [loaded, setLoaded] = useState<BrandsOfCategory['loaded']>({});
  const held = useRef<BrandsOfCategory['loaded']>({});
  const isBusy = useRef(false);
  const wanted = useRef(0);

  const want = useCallback(async (categoryId: number) => {
    wanted.current = categoryId;
    if (isBusy.current) return;
    isBusy.current = true;
    const tried = new Set<number>();
    while (!held.current[wanted.current] && !tried.has(wanted.current)) {
      const id = wanted.current;
      tried.add(id);
      const reply = await PublicApi.getSearchMobileShopEnterpriseGetBrandByFirstCategory({
        customerCategoryId: id,
      }).catch(() => null);
      const brands = reply?.code === CODE_SUCCESS ? (reply.data ?? []).slice(0, MOST) : null;
      held.current = {...held.current, [id]: brands};
      setLoaded(held.current);
    }
    isBusy.current = false;
  }, []);

  return {loaded, want};
}
