import {PublicApi} from '@/api';
import type {Page, Paging} from '@/api/types/common';
import type {LevelHistoryRow, MallKind, RightHistoryRow, UpperMember} from '@/api/types/member';
import type {ApiReply} from '@/services/request';

export type HistoryKind = 'activity' | 'gained' | 'spent';

type Ask<Query> = (query: Paging & UpperMember & Query) => Promise<ApiReply<Page<RightHistoryRow>>>;
type History = {
  /** What the points of a record do to the member's balance. */
  sign: '+' | '-';
  /** Towards the mall itself. */
  detail: Ask<MallKind>;
  /** Towards a shop. */
  shop: Ask<object>;
};

/** A level's record in the form of the others. */
const asRight = ({ruleName, score, ...row}: LevelHistoryRow): RightHistoryRow => ({
  ...row,
  rightTypeName: ruleName,
  point: score,
});
const asRights = async (asked: Promise<ApiReply<Page<LevelHistoryRow>>>) => {
  const reply = await asked;
  return {...reply, data: reply.data && {...reply.data, data: (reply.data.data ?? []).map(asRight)}};
};

/** What a membership records: how the member rose, which rights he got and which he used. */
export const HISTORIES: Record<HistoryKind, History> = {
  activity: {
    sign: '+',
    detail: query => asRights(PublicApi.getMemberMobileInfoDetailLevelHistoryPage(query)),
    shop: query => asRights(PublicApi.getMemberMobileInfoShopLevelHistoryPage(query)),
  },
  gained: {
    sign: '+',
    detail: PublicApi.getMemberMobileInfoDetailRightHistoryPage,
    shop: PublicApi.getMemberMobileInfoShopRightHistoryPage,
  },
  spent: {
    sign: '-',
    detail: PublicApi.getMemberMobileInfoDetailRightSpendHistoryPage,
    shop: PublicApi.getMemberMobileInfoShopRightSpendHistoryPage,
  },
};
