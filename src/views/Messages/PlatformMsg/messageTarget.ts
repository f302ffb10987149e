import type {MessageRecord} from '@/api/types/message';
import type {StackEntry} from '@/services/useStackReset';

const TRADE = 1;

/** Where a message leads: one of a trade to the documents that it is about, any other to its whole text. */
export function messageTarget(
  type: number,
  {id, code, number: keyword}: Pick<MessageRecord, 'id' | 'code' | 'number'>,
): StackEntry | undefined {
  if (type !== TRADE) return {name: 'MsgDetail', params: {id}};
  if (code === 'order') return {name: 'MycommodityList', params: {keyword}};
  if (code === 'xj') return {name: 'InquiryListLayout', params: {keyword}};
  if (code === 'bj') return {name: 'InquiryQuotationList', params: {keyword}};
  return undefined;
}
