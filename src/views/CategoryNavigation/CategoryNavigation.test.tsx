import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import CategoryNavigation from './CategoryNavigation';

const mockNavigation = {navigate: jest.fn(), push: jest.fn()};
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));
// Nothing is measured here: without this around the page, all of it counts as near.
jest.mock('@/components/NearScreen', () => ({
  ...jest.requireActual('@/components/NearScreen'),
  NearScreenProvider: ({children}: {children: unknown}) => children,
}));

type Query = Record<string, unknown>;

/** What the gateway answers, by the end of the path; nothing: the connection is lost. */
let answers: Record<string, ((query: Query) => unknown) | undefined>;
let asked: {path: string; query: Query}[];
let store: RootStore;

const appliances = {
  id: 301,
  name: '电器',
  children: {
    brand: {sort: 1, status: false, children: [71]},
    saleRanking: {sort: 3, title: '热销榜', children: [{id: 1, sale: 120}]},
    secondary: {sort: 2, children: [{id: 311, name: '水壶'}]},
    flashSale: {sort: 4, title: '限时抢购', children: [81]},
  },
};
const tools = {id: 302, name: '工具', children: {suggestProduct: {type: 2, num: 15}}};

const goods = (id: number) => ({id, name: `商品${id}`, min: 10 + id, price: 1, sold: 5, mainPic: ''});

beforeEach(async () => {
  for (const call of Object.values(mockNavigation)) call.mockClear();
  asked = [];
  const template = () => ({categoryAdornContent: {category: [appliances, tools]}});
  answers = {
    'appEnterprise/find': template,
    findAppSelfTemplate: template,
    findAppChannelTemplate: template,
    activityGoodsAdorn: () => [{id: 81, productId: 8, productName: '秒杀壶', price: 90, activityPrice: 45}],
    goodsListAdorn: () => ({data: [{...goods(1), sale: 3}]}),
    goodsAreaAdorn: ({current}) => ({
      data: Array.from({length: 10}, (_, index) => goods(Number(current) * 10 + index)),
      totalCount: 100,
    }),
  };
  jest.mocked(request).mockImplementation(async (path, options) => {
    const query = JSON.parse(JSON.stringify(options.params ?? {}));
    asked.push({path: path.split('/').at(-1) ?? '', query});
    const answer = answers[Object.keys(answers).find(end => path.endsWith(end)) ?? ''];
    if (!answer) throw new Error('网络超时');
    return {code: 1000, message: '', data: answer(query)} as never;
  });
  store = new RootStore();
  await store.userStore.isRestored;
  store.locationStore.updateCurrentCity({
    provinceCode: '33',
    provinceName: '',
    cityCode: '3301',
    cityName: '',
  });
  await enter({});
});

const enter = (mall: object) =>
  store.userStore.setShopAndSite({id: 5, shopId: 88, shopName: '', shopType: 1, ...mall});

const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));

async function open(categoryId?: number) {
  asked.length = 0;
  render(
    <StoreProvider store={store}>
      <CategoryNavigation route={{key: '', name: 'CategoryNavigation', params: {id: 501, categoryId}}} />
    </StoreProvider>,
  );
  await settle();
}

const callsOf = (path: string) => asked.filter(call => call.path === path).map(({query}) => query);

test('shows the sections of a category in the operator’s order, with his sales figures', async () => {
  await open();
  const texts = screen.getAllByText(/水壶|热销榜|限时抢购/).map(node => node.props.children);
  expect(texts).toEqual(['水壶', '热销榜', '限时抢购']);
  expect(screen.getByText('月销120件')).toBeOnTheScreen();
  expect(callsOf('getBrandList')).toEqual([]);
  fireEvent.press(screen.getByLabelText('秒杀壶'));
  expect(mockNavigation.navigate).toHaveBeenCalledWith('StocksSourcingDetail', {commodityId: 8});
});

test('opens at the wanted category, loads each once, and "首页" only leads home', async () => {
  await open(302);
  expect(callsOf('activityGoodsAdorn')).toEqual([]);
  for (const name of ['电器', '工具', '电器', '首页']) {
    fireEvent.press(screen.getByText(name));
    await settle();
  }
  expect(callsOf('activityGoodsAdorn')).toHaveLength(1);
  expect(mockNavigation.navigate.mock.calls).toEqual([['Home']]);
  expect(screen.getByText('热销榜')).toBeOnTheScreen();
});

test('a category that the template lacks opens the first one', async () => {
  await open(999);
  expect(screen.getByText('热销榜')).toBeOnTheScreen();
});

test.each([
  ['enterprise', {}, 'find', {templateId: '501'}, {categoryId: 302}],
  [
    'self-operated',
    {property: 3},
    'findAppSelfTemplate',
    {templateId: '501', memberId: 31, roleId: 32, shopId: 5},
    {customerCategoryId: 302, memberId: 31, roleId: 32},
  ],
  [
    'channel',
    {shopType: 3},
    'findAppChannelTemplate',
    {templateId: '501', memberId: 41, roleId: 42, shopId: 88},
    {customerCategoryId: 302, memberId: 41},
  ],
])('the goods of an %s mall come in pages of ten', async (_kind, mall, call, template, place) => {
  await enter(mall);
  store.templateStore.selfInfo = {memberId: 31, roleId: 32} as never;
  store.templateStore.channelInfo = {memberId: 41, roleId: 42} as never;
  await open(302);
  await settle();
  expect(callsOf(call)).toEqual([template]);
  const query = {...place, shopId: 88, type: 2, pageSize: 10, provinceCode: '33', cityCode: '3301'};
  // Fifteen are wanted: the second page brings them, whole.
  expect(callsOf('goodsAreaAdorn')).toEqual([
    {...query, current: 1},
    {...query, current: 2},
  ]);
  expect(screen.getByText('商品29')).toBeOnTheScreen();
});

test('a lost connection spares the other sections, and what is missing loads on request', async () => {
  const {activityGoodsAdorn} = answers;
  answers.activityGoodsAdorn = undefined;
  await open();
  expect(screen.getByText('热销榜')).toBeOnTheScreen();
  expect(screen.queryByText('限时抢购')).toBeNull();
  answers.activityGoodsAdorn = activityGoodsAdorn;
  fireEvent.press(screen.getByText('重试'));
  await settle();
  expect(screen.getByText('限时抢购')).toBeOnTheScreen();
  expect(callsOf('goodsListAdorn')).toHaveLength(1);
});

test('a template that did not come can be asked for again', async () => {
  const template = answers['appEnterprise/find'];
  answers['appEnterprise/find'] = undefined;
  await open();
  answers['appEnterprise/find'] = template;
  fireEvent.press(screen.getByText('重试'));
  await settle();
  expect(screen.getByText('热销榜')).toBeOnTheScreen();
});

test('another city has other goods', async () => {
  await open();
  act(() => store.locationStore.updateCurrentCity({...store.locationStore.currentCity!, cityCode: '3302'}));
  await settle();
  expect(callsOf('activityGoodsAdorn').map(({cityCode}) => cityCode)).toEqual(['3301', '3302']);
});
