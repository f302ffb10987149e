import type {Digits} from '@/api/types/common';
import type {Moment} from '@/services/moments';
import {successWith} from '@/services/request';
import type {AskPage} from '@/services/usePagedList';

/** An order that somebody has placed a short while ago. */
export type RecentDealRecord = {
  id: Digits;
  imgUrl: string;
  name: string;
  category: string;
  placingTime: Moment;
  orderSum: number;
  unit: string;
};

/** The latest deals first, page by page. The gateway has no call that tells them yet, so there are none. */
export const loadDeals: AskPage<RecentDealRecord> = async () => successWith([]);
