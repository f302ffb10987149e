import type {TradeComment} from '@/api/types/member';
import type {AppParams} from '@/services/navigation';

type ProductCode = Extract<
  keyof AppParams,
  'SoleSourcingDetail' | 'StocksSourcingDetail' | 'PointsSourcingDetail'
>;

/** The page of commented goods by the kind of their order; those of a channel are known there by its member. */
const PAGES: Record<number, {name: ProductCode; ofChannel?: boolean} | undefined> = {
  1: {name: 'SoleSourcingDetail'},
  2: {name: 'StocksSourcingDetail'},
  3: {name: 'StocksSourcingDetail'},
  4: {name: 'StocksSourcingDetail'},
  5: {name: 'StocksSourcingDetail', ofChannel: true},
  6: {name: 'StocksSourcingDetail', ofChannel: true},
  7: {name: 'PointsSourcingDetail'},
  8: {name: 'PointsSourcingDetail', ofChannel: true},
};

type Commented = Pick<TradeComment, 'orderType' | 'skuId' | 'productId' | 'productMemberId'>;

export function commentedGoods({
  orderType,
  skuId,
  productId: commodityId,
  productMemberId: channelMemberId,
}: Commented) {
  const page = PAGES[Number(orderType)];
  return (
    page && {
      name: page.name,
      params: {skuId, commodityId, ...(page.ofChannel && {channelMemberId})},
    }
  );
}
