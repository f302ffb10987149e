import type {HomeCategory} from '@/api/types/mall';
import type {ApiReply} from '@/services/request';
import {useLoaded} from '@/services/useLoaded';

/**
 * The first-level categories of a mall's template, asked for anew with each `record` of the mall, which a pull of its
 * home brings. A failed call changes nothing; another template starts without the old one's categories.
 */
export function useMallCategories(
  templateId: number | undefined,
  load: (templateId: number) => Promise<ApiReply<HomeCategory[]>>,
  record?: object | null,
): HomeCategory[] {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record asks again
  const {data: loaded} = useLoaded(
    () =>
      templateId
        ? load(templateId).then(reply => ({...reply, data: {templateId, categories: reply.data ?? []}}))
        : undefined,
    [templateId, record],
    {keepsOld: true},
  );
  return loaded && (!templateId || templateId === loaded.templateId) ? loaded.categories : [];
}
