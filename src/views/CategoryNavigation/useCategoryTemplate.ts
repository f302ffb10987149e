import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import {useLoaded} from '@/services/useLoaded';
import type {CategoryMall} from './useCategoryMall';

function findTemplate(templateId: string, mall: CategoryMall) {
  if (mall.kind === 'enterprise') return PublicApi.getTemplateAdornAppEnterpriseFind({templateId});
  const {memberId, roleId} = mall.owner ?? {};
  return mall.kind === 'self'
    ? PublicApi.getTemplateMobilePageTemplateMobileFindAppSelfTemplate({
        templateId,
        memberId,
        roleId,
        shopId: mall.recordId,
      })
    : PublicApi.getTemplateMobilePageTemplateMobileFindAppChannelTemplate({
        templateId,
        memberId,
        roleId,
        shopId: mall.shopId,
      });
}

/** How the operator has laid out the pages of a mall's categories. */
export function useCategoryTemplate(id: Digits | undefined, mall: CategoryMall) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the template stays when the mall's own record loads anew.
  const {data, phase, reload} = useLoaded(() => (id ? findTemplate(String(id), mall) : undefined), [id]);
  const content = data?.categoryAdornContent;
  return {
    categories: content?.category ?? [],
    phase: phase === 'ready' && id && !content ? 'failed' : phase,
    reload,
  };
}
