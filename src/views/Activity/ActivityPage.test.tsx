import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Toast} from '@/components/kit';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import ActivityPage from './ActivityPage';
import {ActivitySection} from './ActivitySection';
import type {GoodsKind} from './sections';

const mockNavigation = {navigate: jest.fn(), goBack: jest.fn(), isFocused: () => true, canGoBack: () => true};
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

type Reply = {code?: number; message?: string; data?: unknown};

const phone = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 0, left: 0, right: 0, bottom: 0},
};

/** What the gateway answers, by the end of the path; nothing: the connection is lost. */
let replies: Record<string, Reply | undefined>;
let store: RootStore;

const coupon = {id: 701, denomination: 30, useConditionMoney: 299, belongType: 1, canReceive: 2};
const hot = {id: 1, productId: 10, productName: '保温杯', price: 59, hasSold: 30, restrictTotalNum: 100};

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Toast, 'show').mockReturnValue(undefined as never);
  for (const call of [mockNavigation.navigate, mockNavigation.goBack]) call.mockClear();
  const adornContent = {coupon: {sort: 1}, hot: {sort: 2, props: {title: '热卖爆款', childrenData: [1]}}};
  replies = {
    'activityPage/get': {data: {name: '年中大促', shopId: 88, type: 1, adornContent}},
    platformActivityPageAdorn: {data: {coupon: [coupon], hot: [hot]}},
    'coupon/receive': {data: {canReceive: 3}},
  };
  jest.mocked(request).mockImplementation(async path => {
    const reply = replies[Object.keys(replies).find(end => path.endsWith(end)) ?? ''];
    if (!reply) throw new Error('网络超时');
    return {code: 1000, message: '', data: null, ...reply} as never;
  });
  store = new RootStore();
});
afterEach(() => jest.useRealTimers());

const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));

const pageOf = (id: number) => (
  <SafeAreaProvider initialMetrics={phone}>
    <StoreProvider store={store}>
      <ActivityPage route={{key: '', name: 'Activity', params: {id}}} />
    </StoreProvider>
  </SafeAreaProvider>
);

async function open() {
  render(pageOf(903));
  await pass();
}

test('another sale in the place of the first shows nothing of it, also while it loads', async () => {
  await open();
  screen.getByText('立即领取');
  jest.mocked(request).mockReturnValue(new Promise(() => undefined));
  screen.rerender(pageOf(904));
  expect(screen.queryByText('立即领取')).toBeNull();
});

test('goods that could not be had can be asked for again', async () => {
  const goods = replies.platformActivityPageAdorn;
  replies.platformActivityPageAdorn = undefined;
  await open();
  expect(screen.getByText('年中大促')).toBeOnTheScreen();
  replies.platformActivityPageAdorn = goods;
  fireEvent.press(screen.getByText('重试'));
  await pass();
  expect(screen.getByText('立即领取')).toBeOnTheScreen();
  expect(screen.queryByText('重试')).toBeNull();
});

test('a page that is over leads back once its message has been read', async () => {
  replies['activityPage/get'] = {code: 4004, message: '活动已结束'};
  await open();
  await pass(1000);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  await pass(1000);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('after a login the coupons are those of the member', async () => {
  replies.platformActivityPageAdorn = {data: {coupon: [{...coupon, canReceive: 0}]}};
  await open();
  fireEvent.press(screen.getByText('立即领取'));
  const redirect = {name: 'Activity', params: {id: 903}};
  expect(mockNavigation.navigate).toHaveBeenCalledWith('Login', {redirect});

  replies.platformActivityPageAdorn = {data: {coupon: [{...coupon, canReceive: 3}]}};
  await act(() => store.userStore.setUserInfo({userId: 1} as never));
  await pass();
  expect(screen.getByText('立即使用')).toBeOnTheScreen();
});

test.each<[string, number, Reply, string, string]>([
  ['is received', 2, {data: {canReceive: 3}}, '优惠券已领取，请到我的优惠券查看使用', '立即使用'],
  ['is refused', 2, {code: 1001, message: '已领完'}, '已领完', '立即领取'],
  ['is not for this member', 1, {}, '您不满足该券领取条件！', '立即领取'],
])('a coupon that %s', async (_name, canReceive, reply, message, button) => {
  replies.platformActivityPageAdorn = {data: {coupon: [{...coupon, canReceive}]}};
  replies['coupon/receive'] = reply;
  await open();
  fireEvent.press(screen.getByText('立即领取'));
  await pass();
  expect(Toast.show).toHaveBeenCalledWith(message);
  expect(screen.getByText(button)).toBeOnTheScreen();
});

test.each<[GoodsKind, string, object]>([
  ['hot', 'StocksSourcingDetail', {commodityId: 10, belongType: 2}],
  ['discount', 'StocksSourcingDetail', {commodityId: 10, belongType: 2, activityType: 3, activityId: 803}],
  ['groupPurchase', 'StocksSourcingDetailGroup', {commodityId: 10, belongType: 2, activityType: 9}],
  ['secKill', 'StocksSourcingDetail', {commodityId: 10, activityType: 12}],
])('goods of the kind %s open %s', (kind, page, params) => {
  const row = {...hot, activityList: [{id: 803, activityType: 3}]} as never;
  render(<ActivitySection section={{kind, name: kind, groups: [[row]]}} belongType={2} />);
  fireEvent.press(screen.getByText('保温杯'));
  expect(mockNavigation.navigate).toHaveBeenCalledWith(page, params);
});

test.each<[GoodsKind, number | undefined, string]>([
  ['attempt', 0, '￥0.00'],
  ['attempt', undefined, '￥59.00'],
  ['discount', 0, '￥59.00'],
])('goods of the kind %s with the activity price %p cost %s', (kind, activityPrice, price) => {
  const row = {...hot, activityPrice} as never;
  render(<ActivitySection section={{kind, name: kind, groups: [[row]]}} belongType={1} />);
  expect(screen.getByText(price)).toBeOnTheScreen();
});

test.each<[GoodsKind, object, string | null]>([
  ['hot', {}, '70.00% 剩余70台'],
  ['bargain', {}, '70.00% 已送出30台'],
  ['hot', {hasSold: 120}, '0.00% 剩余0台'],
  ['hot', {restrictTotalNum: 0}, null],
])('stock of the kind %s with %j reads %s', (kind, more, text) => {
  const row = {...hot, unit: '台', ...more} as never;
  render(<ActivitySection section={{kind, name: kind, groups: [[row]]}} belongType={1} />);
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.queryByText(/%|剩余/)).toBeNull();
});
