import {useCallback, useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import type {Digits} from '@/api/types/common';
import type {TemplateCategory} from '@/api/types/mall';
import type {CategoryMall} from './useCategoryMall';

type TemplateState = {kind: 'loading'} | {kind: 'failed'} | {kind: 'ready'; categories: TemplateCategory[]};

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
  const [state, setState] = useState<TemplateState>({kind: 'loading'});
  const latestMall = useRef(mall);
  latestMall.current = mall;
  const latest = useRef(0);

  const load = useCallback(async () => {
    const number = ++latest.current;
    if (!id) return setState({kind: 'ready', categories: []});
    setState({kind: 'loading'});
    const reply = await findTemplate(String(id), latestMall.current).catch(() => null);
    if (number !== latest.current) return;
    const content = reply?.code === 1000 ? reply.data?.categoryAdornContent : undefined;
    setState(content ? {kind: 'ready', categories: content.category ?? []} : {kind: 'failed'});
  }, [id]);

  useEffect(() => {
    load();
    return () => {
      latest.current++;
    };
  }, [load]);

  return {state, reload: load};
}
