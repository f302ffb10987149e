import type {MenuEntry, MenuGroup, OpenWork} from '../../src/api/types/workbench';
import type {Stage} from '../data/orderStages';
import {kept, type MemberCall, memberGet, memberPost, type Route} from '../route';
import {dueApplications} from '../state/afterSale';
import {documentsOf, isThrough} from '../state/inquiries';
import {ordersOf} from '../state/orders';

/** The applications of the workbench, whose codes are their places, and the groups that they stand in. */
const APPS = [
  '商品询价记录',
  '报价单查询',
  '采购订单',
  '资金账户',
  '授信账户',
  '需求单查询',
  '需求报价单查询',
  '换货记录',
  '退货记录',
  '维修记录',
  '电子签章申请',
  '授信申请',
];
const GROUPS: [name: string, codes: number[]][] = [
  ['交易管理', [1, 2, 3]],
  ['求购管理', [4, 5, 6, 7]],
  ['售后管理', [8, 9, 10]],
  ['业务申请', [11, 12]],
];
const named = (code: number) => ({code, name: APPS[code - 1], sort: code});

/** What each member has chosen. */
const choices = kept(() => new Map<number, {closed: number[]; favourites: number[]}>());

function choiceOf(call: MemberCall) {
  const {memberId} = call.member;
  if (!choices(call).has(memberId)) choices(call).set(memberId, {closed: [], favourites: [3, 1, 9]});
  return choices(call).get(memberId)!;
}

const UNDER_WAY: Stage[] = [
  ...(['draft', 'refusedOne', 'refusedTwo', 'auditOne', 'auditTwo', 'submit', 'sign'] as const),
  ...(['pay', 'payRest', 'stockIn', 'stockAudit', 'receive', 'receiveByHand', 'archive'] as const),
];

const isOpen = (document: Parameters<typeof isThrough>[0]) => !document.isRefused && !isThrough(document);

export const workbenchRoutes: Route[] = [
  memberGet(
    '/report/mobile/todo/getMemberTodo',
    {},
    (_, call): OpenWork => ({
      // Those that were turned down wait for whoever has written them.
      commodityInquiryCount: documentsOf(call).requests.filter(request => !isThrough(request)).length,
      inquiryQuotationCount: documentsOf(call).quotations.filter(isOpen).length,
      purchaseOrderCount: ordersOf(call).filter(({stage, records}) => records && UNDER_WAY.includes(stage))
        .length,
      replaceGoodsApplyCount: dueApplications('exchange', call),
      returnGoodsApplyCount: dueApplications('refund', call),
      repairGoodsApplyCount: dueApplications('repair', call),
    }),
  ),
  memberGet('/report/mobile/menu/getMemberMenuList', {}, (_, call) => {
    const {closed} = choiceOf(call);
    return GROUPS.map(([name, codes], index) => ({
      code: index + 1,
      name,
      sort: index + 1,
      appList: codes.map(code => ({...named(code), isOpen: closed.includes(code) ? 0 : 1})),
    }));
  }),
  memberPost('/report/mobile/menu/updateMemberMenu', {list: 'list'}, ({list}, call) => {
    const apps = (list as MenuGroup[]).flatMap(({appList}) => appList);
    choiceOf(call).closed = apps.filter(({isOpen}) => !isOpen).map(({code}) => code);
  }),
  memberGet('/report/mobile/menu/getMemberCommonlyUsedApp', {}, (_, call) => {
    const {favourites} = choiceOf(call);
    const others = APPS.map((_name, index) => index + 1).filter(code => !favourites.includes(code));
    return {commonlyUsedAppList: favourites.map(named), otherUsedAppList: others.map(named)};
  }),
  memberPost('/report/mobile/menu/saveCommonlyUsedApp', {list: 'list'}, ({list}, call) => {
    choiceOf(call).favourites = (list as MenuEntry[]).map(({code}) => code);
  }),
];
