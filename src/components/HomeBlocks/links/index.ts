import type {TemplateLink} from '@/api/types/template';
import {usePageNavigation} from '@/services/navigation';
import {useSubmit} from '@/services/useSubmit';
import {useStores} from '@/stores';
import {type LinkContext, webPage} from './destinations';
import {BANNER_LINKS, type HomeKind, SHORTCUT_LINKS} from './tables';

export type {HomeKind};

/**
 * Opens the links of a home's banners or shortcuts. While the gateway is being asked about one, a second tap does
 * nothing; neither does a link that lacks its id or its address.
 */
export function useTemplateLinks(
  home: HomeKind,
  block: 'banner' | 'shortcut',
  place: Pick<LinkContext, 'templateId' | 'visited'> = {},
) {
  const navigation = usePageNavigation();
  const stores = useStores();
  const [open] = useSubmit(async (link: TemplateLink) => {
    const table = (block === 'banner' ? BANNER_LINKS : SHORTCUT_LINKS)[home];
    // A type that comes as text stands for nothing.
    const destination = typeof link.type === 'number' ? table[link.type] : undefined;
    if (!destination || !(destination === webPage ? link.url : link.id)) return;
    return destination(link, {navigation, stores, ...place});
  });
  return open;
}
