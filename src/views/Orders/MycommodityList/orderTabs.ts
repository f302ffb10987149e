import {PublicApi} from '@/api';
import type {BuyerOrder, BuyerOrderQuery} from '@/api/types/order';
import type {FilteredTab, ListQuery} from '@/components/FilteredList';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage, type TextId} from '@/services/text';
import type {Period} from './periods';

export const PAGE_SIZE = 8;

/** How long a group is open, and whom it still waits for. */
type GroupTime = {orderId: number; endTime: number; num: number};

/** A row of the list. The groups of its page are told a little later, so that no order waits for them. */
export type ListedOrder = BuyerOrder & {groupTimes?: Promise<GroupTime[]>};

type Ask = typeof PublicApi.getOrderMobileBuyerPage;
type Tab = {title: TextId; ask: Ask; hasGroups?: boolean};

const TABS: Tab[] = [
  {title: 'order.tabs.all', ask: PublicApi.getOrderMobileBuyerPage, hasGroups: true},
  {title: 'order.tabs.audit1', ask: PublicApi.getOrderMobileBuyerValidateGradeOnePage},
  {title: 'order.tabs.audit2', ask: PublicApi.getOrderMobileBuyerValidateGradeTwoPage},
  {title: 'order.tabs.sub', ask: PublicApi.getOrderMobileBuyerValidateSubmitPage},
  {title: 'order.tabs.pay', ask: PublicApi.getOrderMobileBuyerValidatePayPage},
  {title: 'order.tabs.deliver', ask: PublicApi.getOrderMobileBuyerValidateDeliveryPage, hasGroups: true},
  {title: 'order.tabs.receipt', ask: PublicApi.getOrderMobileBuyerValidateReceivePage},
];

function queryOf({current, keyword, chosen}: ListQuery, periods: Period[]): BuyerOrderQuery {
  const period = periods.find(({id}) => id === chosen.period);
  return {
    current: String(current),
    pageSize: String(PAGE_SIZE),
    keyword,
    ...(chosen.outer !== undefined && {outerStatus: chosen.outer}),
    ...(chosen.inner !== undefined && {innerStatus: chosen.inner}),
    ...(period && {startDate: period.startDate, endDate: period.endDate, dateId: period.id}),
  } as BuyerOrderQuery;
}

const isInGroup = ({groupId = 0, promotionStatus = 0}: BuyerOrder) =>
  groupId > 0 || promotionStatus === 1 || promotionStatus === 2;

/** Without an answer the orders show without the time that is left. */
async function askGroupTimes(ids: number[]): Promise<GroupTime[]> {
  const reply = await PublicApi.postMarketingMobileActivityOrderOrderListGroupPurchase({ids}).catch(
    () => null,
  );
  return reply?.code === CODE_SUCCESS && Array.isArray(reply.data) ? reply.data : [];
}

/** One call for all groups of a page. */
function withGroupTimes(orders: BuyerOrder[]): ListedOrder[] {
  const ids = orders.filter(isInGroup).map(({orderId}) => orderId);
  if (!ids.length) return orders;
  const groupTimes = askGroupTimes(ids);
  return orders.map(order => (isInGroup(order) ? {...order, groupTimes} : order));
}

/** The tabs of the order list; a tab's key is its place. */
export const orderTabs = (periods: Period[]): FilteredTab<ListedOrder>[] =>
  TABS.map(({title, ask, hasGroups}, place) => ({
    key: String(place),
    title: formatMessage({id: title}),
    async ask(query) {
      const reply = await ask(queryOf(query, periods));
      const orders = reply.data?.data;
      if (!hasGroups || reply.code !== CODE_SUCCESS || !Array.isArray(orders)) return reply;
      return {...reply, data: {...reply.data, data: withGroupTimes(orders)}};
    },
  }));
