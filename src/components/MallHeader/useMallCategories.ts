import {useEffect, useRef, useState} from 'react';
import type {HomeCategory} from '@/api/types/mall';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';

/**
 * The first-level categories of a mall's template, asked for anew when the template or `owner` changes. A failed
 * call changes nothing; another template starts without the old one's categories.
 */
export function useMallCategories(
  templateId: number | undefined,
  load: (templateId: number) => Promise<ApiReply<HomeCategory[]>>,
  owner?: object,
): HomeCategory[] {
  const [loaded, setLoaded] = useState<{templateId?: number; categories: HomeCategory[]}>({categories: []});
  const latest = useRef(load);
  latest.current = load;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another owner has other categories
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
  }, [templateId, owner]);

  return !templateId || templateId === loaded.templateId ? loaded.categories : [];
}
