import type {HeaderItem, TopBlock} from '@/api/types/template';
import {useKept} from './useKept';

const SEARCH_BOX = 4;

/** The marks of a header, and the placeholder of its search box. */
export function useHeaderItems(config: TopBlock | undefined, templateId: number | undefined) {
  const items = useKept<HeaderItem[]>(config?.details, templateId) ?? [];
  return {
    marks: items.filter(item => item.type !== SEARCH_BOX),
    placeholder: items.find(item => item.type === SEARCH_BOX)?.content,
  };
}
