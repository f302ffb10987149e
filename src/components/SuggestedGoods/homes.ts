import {PublicApi} from '@/api';
import type {Commodity} from '@/api/types/commodity';
import type {Page} from '@/api/types/common';
import type {GoodsAreaQuery} from '@/api/types/marketing';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import type {RootStore} from '@/stores/rootStore';

export type SuggestingHome = 'client' | 'channel' | 'self';

type Home = {
  ask: (query: GoodsAreaQuery) => Promise<ApiReply<Page<Commodity>>>;
  /** Whose goods are asked for. */
  mall: (stores: RootStore) => Pick<GoodsAreaQuery, 'shopId' | 'memberId' | 'memberRoleId'>;
  /** The goods depend on the city that the buyer shops in. */
  hasCity: boolean;
  /** Pulling the page down loads the goods anew. */
  reloadsOnPull: boolean;
  /** A tab without a goods area stays empty. */
  needsArea: boolean;
  endText: TextId;
  emptyText: TextId;
};

const memberMallTexts: Pick<Home, 'endText' | 'emptyText'> = {
  endText: 'selfMall.components.suggestProduct.item.footer.1',
  emptyText: 'selfMall.components.suggestProduct.item.footer.2',
};

/** What differs between the homes that suggest goods. */
export const HOMES: Record<SuggestingHome, Home> = {
  client: {
    ask: query => PublicApi.getMarketingMobileActivityGoodsAreaAdorn(query),
    mall: ({userStore, templateStore}) => ({
      shopId: templateStore.clientMallId || userStore.shopAndSite?.shopId,
    }),
    hasCity: true,
    reloadsOnPull: false,
    needsArea: false,
    endText: 'shop.none.bottom',
    emptyText: 'shop.none.no',
  },
  channel: {
    ask: query => PublicApi.getMarketingMobileActivityChancelGoodsAreaAdorn(query),
    mall: ({userStore: {shopAndSite, currentMemberSuperChannel}}) => ({
      shopId: shopAndSite?.shopId,
      memberId: currentMemberSuperChannel?.memberId,
      memberRoleId: currentMemberSuperChannel?.roleId,
    }),
    hasCity: false,
    reloadsOnPull: true,
    needsArea: true,
    ...memberMallTexts,
  },
  self: {
    ask: query => PublicApi.getMarketingMobileActivityGoodsAreaAdorn(query),
    mall: ({userStore: {shopAndSite, currentSelfMallInfo}}) => ({
      shopId: shopAndSite?.shopId,
      memberId: currentSelfMallInfo?.memberId,
      memberRoleId: currentSelfMallInfo?.memberRoleId,
    }),
    hasCity: true,
    reloadsOnPull: true,
    needsArea: false,
    ...memberMallTexts,
  },
};
