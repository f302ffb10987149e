import {useEffect, useRef, useState} from 'react';
import type {HomeCategory} from '@/api/types/mall';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';

/**
 * The first-level categories of a mall's template, asked for anew with each `record` of the mall, which a pull of its
 * home brings. A failed call changes nothing; another template starts without the old one's categories.
 */
export function useMallCategories(
  templateId: number | undefined,
  load: (templateId: number) => Promise<ApiReply<HomeCategory[]>>,
  record?: object | null,
): HomeCategory[] {
  const [loaded, setLoaded] = useState<{templateId?: number; categories: HomeCategory[]}>({categories: []});
  const latest = useRef(load);
  latest.current = load;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record asks again
  useEffect(() => {
    if (!templateId) return undefined;
    let isWanted = true;
    latest.current(templateId).then(
      ({code, data}) => {
        if (isWanted && code === CODE_SUCCESS) setLoaded({templateId, categories: data ?? []});
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [templateId, record]);

  return !templateId || templateId === loaded.templateId ? loaded.categories : [];
}
