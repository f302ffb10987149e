/*
 * Tests the tabs, the recommended shops and the rows of each kind, with a mocked request and a new
 * store for each test. What needs the store is wrapped by `inStore`; the rows are rendered without
 * it. Timers are real here, so `settle` is what lets a load finish before the screen is looked at.
 * Taps are checked by the page name and parameters that reach `mockOpen`.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {RecommendationRow} from '@/api/types/mall';
import {request, successWith} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {QualityRecommendTabs} from './QualityRecommendTabs';
import {RecommendationRows} from './RecommendationRows';
import {RecommendShops} from './RecommendShops';

const mockOpen = jest.fn();
// `push` and `navigate` share one mock, so the tests check which page opens but not by which of
// the two.
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({push: mockOpen, navigate: mockOpen})}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
// Never settles, so the city stays the one that the test has set.
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

const HANGZHOU = {provinceCode: '33', provinceName: '', cityCode: '3301', cityName: ''};
let store: RootStore;

beforeEach(async () => {
  mockOpen.mockClear();
  // Drops the replies along with the recorded calls, so neither reaches the next test and call
  // counts start from zero.
  jest.mocked(request).mockReset();
  store = new RootStore();
  await store.userStore.isRestored;
  // Set before anything renders, so the first load already carries city 3301 and a later change to
  // 3302 is a real one.
  store.locationStore.updateCurrentCity(HANGZHOU);
});

const inStore = (element: React.ReactElement) => <StoreProvider store={store}>{element}</StoreProvider>;
/**
 * A timer fires only after the promise callbacks already waiting, and `act` applies the state
 * changes they cause.
 */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));

test('the tabs load the first entry, then the one that was tapped, and again for a new city', () => {
  // The first two tabs share type 1 on purpose, so they differ only as objects.
  const [goods, more, news] = [
    {type: 1, title: '热销', manageWay: 2},
    {type: 1, title: '精选', manageWay: 3, selectIds: [1]},
    {type: 4, title: '资讯', id: [601]},
  ];
  const load = jest.fn();
  const tabs = (status: boolean) =>
    inStore(<QualityRecommendTabs config={{status, details: [goods, more, news]}} handleTypeChange={load} />);
  const {rerender} = render(tabs(true));
  fireEvent.press(screen.getByRole('tab', {name: '精选'}));
  // Tabs are marked by type, so both tabs of type 1 count as selected, although only the tapped
  // one has its rows loaded.
  expect(screen.getAllByRole('tab', {selected: true})).toHaveLength(2);
  act(() => store.locationStore.updateCurrentCity({...HANGZHOU, cityCode: '3302'}));
  // The first entry loads on mount, the second by the tap, and the second once more for the new
  // city.
  expect(load.mock.calls).toEqual([[goods], [more], [more]]);

  rerender(tabs(false));
  expect(screen.queryByRole('tab')).toBeNull();
  // Switched off, the block falls back to the empty tab, and handing that over clears the rows.
  expect(load).toHaveBeenLastCalledWith({});
});

test('recommended shops show three of their goods, and go when the operator takes them off', async () => {
  // One more than a shop shows, so that the cut to three can be seen. The price types come out as
  // 1, 2, 0 and 1; the tapped 商品2 has type 2.
  const goodsVOList = [1, 2, 3, 4].map(id => ({
    id,
    name: `商品${id}`,
    mainPic: '',
    min: 9,
    priceType: id % 3,
  }));
  jest.mocked(request).mockResolvedValue({
    code: 1000,
    message: '',
    data: [{id: 2001, memberName: '木林家居', goodsVOList}],
  } as never);
  const block = (details: {id: number; productIds: number[]}[]) =>
    inStore(<RecommendShops config={{status: true, details}} />);
  const {rerender} = render(block([{id: 2001, productIds: [1, 2]}]));
  await settle();
  // The second argument of the first request carries the body, where the template's `id` and
  // `productIds` have become `memberShopId` and `goodsId`.
  expect(jest.mocked(request).mock.calls[0][1]?.data).toMatchObject({
    memberShopInGoodsList: [{memberShopId: 2001, goodsId: [1, 2]}],
    cityCode: '3301',
  });
  expect(screen.getAllByText(/^商品/)).toHaveLength(3);
  fireEvent.press(screen.getByText('商品2'));
  fireEvent.press(screen.getByText('木林家居'));
  expect(mockOpen.mock.calls).toEqual([
    ['SoleSourcingDetail', {commodityId: 2, card: {name: '商品2', picture: ''}}],
    ['ShopHome', {shopId: 2001}],
  ]);

  rerender(block([]));
  await settle();
  expect(screen.queryByText('推荐店铺')).toBeNull();
  // Still the one request from the start: an empty choice is answered without asking.
  expect(request).toHaveBeenCalledTimes(1);
});

// Each row gives the second reply and how many shops are left after it. The replies are functions,
// so the rejection arises only when the request is made.
test.each([
  ['a refusal takes the recommended shops off the page', () => ({code: 4004, message: ''}), 0],
  ['a lost connection leaves them', () => Promise.reject(new Error('no answer')), 1],
])('%s', async (_, answer, left) => {
  jest.mocked(request).mockResolvedValue(successWith([{id: 2001, memberName: '木林家居'}]));
  render(inStore(<RecommendShops config={{status: true, details: [{id: 2001, productIds: []}]}} />));
  await settle();
  jest.mocked(request).mockImplementation(async () => answer() as never);
  // The first load has succeeded by now; the new city code starts the second, which meets the
  // reply under test.
  act(() => store.locationStore.updateCurrentCity({...HANGZHOU, cityCode: '3302'}));
  await settle();
  expect(screen.queryAllByText('木林家居')).toHaveLength(left);
});

// The two goods rows differ in their price type, which decides between the two detail pages. The
// nulls in `tagList` and `productList` check that a row without these lists can still be drawn and
// tapped.
test.each<[object, string, string, object]>([
  [
    {dataType: 1, id: 5, name: '炒锅', priceType: 2, tagList: null},
    '炒锅',
    'SoleSourcingDetail',
    {commodityId: 5, card: {name: '炒锅'}},
  ],
  [
    {dataType: 1, id: 5, name: '炒锅', priceType: 3},
    '炒锅',
    'PointsSourcingDetail',
    {commodityId: 5, card: {name: '炒锅'}},
  ],
  [{dataType: 2, id: 5, name: '木林', productList: null}, '木林', 'ShopHome', {shopId: 5}],
  [{dataType: 4, id: 5, title: '新品', createTime: 0}, '新品', 'InformationDetail', {informationId: 5}],
])('a tap on the row %j opens its page', (row, text, page, params) => {
  render(<RecommendationRows rows={[row as RecommendationRow]} />);
  fireEvent.press(screen.getByText(text));
  expect(mockOpen).toHaveBeenCalledWith(page, params);
});

test('a brand leads to its goods', () => {
  // Group and brand have different ids, so 71 in the result shows that the brand was opened and
  // not its group.
  const group = {dataType: 3, id: 1, name: '厨房', brandList: [{id: 71, name: '晨光'}]} as RecommendationRow;
  render(<RecommendationRows rows={[group]} />);
  fireEvent.press(screen.getByRole('link', {name: '晨光'}));
  expect(mockOpen).toHaveBeenCalledWith('SearchPage', {brandId: 71, brandName: '晨光'});
});
