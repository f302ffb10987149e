import {useState} from 'react';
import {PublicApi} from '@/api';
import type {CategoryBlocks} from '@/api/types/template';
import {MOST_GOODS, PICKED, suggestedCard} from '@/components/SuggestedGoods/goodsArea';
import {usePagedList} from '@/services/usePagedList';
import type {CategoryMall} from './useCategoryMall';

const PAGE_SIZE = 10;

/** The goods at the end of a category, page by page. The first page is asked for when the buyer comes near it. */
export function useCategoryGoods(
  categoryId: number,
  block: CategoryBlocks['suggestProduct'],
  mall: CategoryMall,
) {
  const {type = 1, num, children} = block ?? {};
  const picked = (type === PICKED && children?.filter(({id}) => id)) || [];
  const most = type === PICKED ? picked.length : Number(num) || MOST_GOODS;
  const pageSize = type === PICKED ? most : Math.min(most, PAGE_SIZE);
  const isShown = Boolean(block) && block?.status !== false && most > 0;
  const [isNear, setIsNear] = useState(false);

  const list = usePagedList(
    async current => {
      const labels = new Map(picked.map(({id, label}) => [id, label]));
      const reply = await PublicApi.getMarketingMobileActivityGoodsAreaAdorn({
        ...mall.city,
        ...ownerOf(mall),
        ...(type === PICKED
          ? {idInList: picked.map(({id}) => String(id)).sort((one, other) => Number(one) - Number(other))}
          : {[mall.kind === 'enterprise' ? 'categoryId' : 'customerCategoryId']: categoryId}),
        shopId: mall.shopId,
        type,
        current,
        pageSize,
      });
      const {data, totalCount = 0} = reply.data ?? {};
      const rows = data?.map(row => ({
        ...suggestedCard(row, type === PICKED ? labels.get(row.id) : row.label),
        price: row.min,
      }));
      return {...reply, data: {data: rows ?? [], totalCount: Math.min(Number(totalCount), most)}};
    },
    [categoryId, mall.shopId],
    {pageSize, isEnabled: isShown && isNear},
  );

  function loadNext() {
    if (isNear) list.loadMore();
    else setIsNear(true);
  }

  return {
    goods: list.rows,
    isLoading: isShown && isNear && (list.phase === 'loading' || list.phase === 'loadingMore'),
    hasFailed: list.phase === 'failed',
    isComplete: !isShown || (list.phase === 'ready' && !list.hasMore),
    loadNext,
    reload: () => (isNear ? list.reload() : undefined),
  };
}

function ownerOf(mall: CategoryMall) {
  if (mall.kind === 'enterprise') return {};
  const {memberId, roleId} = mall.owner ?? {};
  return mall.kind === 'self' ? {memberId, roleId} : {memberId};
}
