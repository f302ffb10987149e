import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {SuggestedTab} from '@/api/types/template';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {SuggestedGoods, type SuggestedGoodsProps} from '.';

const mockPush = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({push: mockPush})}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

type Asked = {path: string; query: Record<string, unknown>; answer: (rows: object[] | null) => Promise<void>};

let asked: Asked[];
let store: RootStore;

beforeEach(async () => {
  mockPush.mockClear();
  asked = [];
  jest.mocked(request).mockImplementation((path, options) => {
    if (!/goodsAreaAdorn$/i.test(path)) {
      return Promise.resolve({code: 4004, message: '', data: null as never});
    }
    return new Promise((resolve, reject) => {
      const answer = (rows: object[] | null) =>
        act(async () =>
          rows
            ? resolve({code: 1000, message: '', data: {data: rows} as never})
            : reject(new Error('网络超时')),
        );
      asked.push({path, query: JSON.parse(JSON.stringify(options?.params)), answer});
    });
  });
  store = new RootStore();
  await store.userStore.isRestored;
  store.locationStore.updateCurrentCity({
    provinceCode: '33',
    provinceName: '',
    cityCode: '3301',
    cityName: '',
  });
  await store.userStore.setShopAndSite({shopId: 90, shopName: '', shopType: 1});
});

const page = (props: SuggestedGoodsProps) => (
  <StoreProvider store={store}>
    <SuggestedGoods {...props} />
  </StoreProvider>
);

async function show(props: SuggestedGoodsProps) {
  render(page(props));
  await settle();
}

/** The gateway's functions load before they are called. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));

const cup = {id: 1, name: '保温杯', price: 59, min: 49, sold: 8};
const pillow = {id: 2, name: '乳胶枕', price: 299, min: 199, sold: 3};
const hot: SuggestedTab = {title: '热销', type: 1, num: 12};
const picked: SuggestedTab = {
  title: '精选',
  type: 3,
  customize: [
    {id: 5, tags: ['停售']},
    {id: 1, tags: ['新品']},
  ],
};

test.each<[SuggestedGoodsProps['home'], string, object]>([
  ['client', 'goodsAreaAdorn', {shopId: 95, provinceCode: '33', cityCode: '3301'}],
  ['channel', 'chancelGoodsAreaAdorn', {shopId: 90, memberId: 31, memberRoleId: 32}],
  [
    'self',
    'goodsAreaAdorn',
    {shopId: 90, memberId: 41, memberRoleId: 42, provinceCode: '33', cityCode: '3301'},
  ],
])('the %s home asks %s for the goods of its mall', async (home, call, place) => {
  store.templateStore.setClientMallId(95);
  store.userStore.updateCurrMemberSuperiorChannel({memberId: 31, roleId: 32, memberName: '', logo: ''});
  store.userStore.updateCurrSelfMallInfo({
    id: 4,
    memberId: 41,
    memberRoleId: 42,
    memberName: '',
    shopRuleDetailId: 90,
  });
  await show({home, details: [hot, picked, {title: '无'}]});
  expect(asked.map(({path}) => path.split('/').pop())).toEqual(Array(home === 'channel' ? 2 : 3).fill(call));
  expect(asked.slice(0, 2).map(({query}) => query)).toEqual([
    {...place, type: 1, current: 1, pageSize: 12},
    {...place, type: 3, current: 1, pageSize: 50, idInList: '5,1'},
  ]);
});

test('picked goods keep their own tags when one of them is gone', async () => {
  await show({home: 'client', details: [hot, picked]});
  await asked[1].answer([cup, pillow]);
  fireEvent.press(screen.getByRole('tab', {name: '精选'}));
  expect(screen.getByText('新品')).toBeOnTheScreen();
  expect(screen.queryByText('停售')).toBeNull();
  fireEvent.press(screen.getByText('保温杯'));
  expect(mockPush).toHaveBeenCalledWith('StocksSourcingDetail', {commodityId: 1, card: {name: '保温杯'}});
});

test('after a change of mall neither the old goods nor a late reply for them show', async () => {
  await show({home: 'client', details: [hot]});
  await asked[0].answer([cup]);
  act(() => store.locationStore.updateCurrentCity({...store.locationStore.currentCity!, cityCode: '3302'}));
  expect(screen.getByText('保温杯')).toBeOnTheScreen();
  act(() => store.templateStore.setClientMallId(96));
  await settle();
  expect(screen.queryByText('保温杯')).toBeNull();
  await asked[2].answer([pillow]);
  await asked[1].answer([cup]);
  expect(screen.getByText('乳胶枕')).toBeOnTheScreen();
  expect(screen.queryByText('保温杯')).toBeNull();
});

test.each([
  ['client', 1],
  ['self', 2],
] as const)(
  'a pull of the %s home, with the same template, makes %d requests in all',
  async (home, count) => {
    await show({home, details: [hot]});
    await asked[0].answer([cup]);
    screen.rerender(page({home, details: [{...hot}], refreshing: true}));
    await settle();
    expect(asked).toHaveLength(count);
    expect(screen.getByText('保温杯')).toBeOnTheScreen();
  },
);

test('a lost connection is not told as "no goods", and can be tried again', async () => {
  await show({home: 'client', details: [hot]});
  await asked[0].answer(null);
  expect(screen.queryByText('没有对应商品～')).toBeNull();
  fireEvent.press(screen.getByRole('button', {name: '重试'}));
  await settle();
  await asked[1].answer([]);
  expect(screen.getByText('没有对应商品～')).toBeOnTheScreen();
});
