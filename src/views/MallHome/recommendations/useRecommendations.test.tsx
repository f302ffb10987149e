import {act, renderHook} from '@testing-library/react-native';
import type {RecommendationTab} from '@/api/types/template';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {useRecommendations} from './useRecommendations';

jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

type Reply = (data: unknown) => Promise<void>;
let asked: {
  call: string;
  sent: Record<string, unknown>;
  answer: Reply;
  refuse: () => Promise<void>;
  lose: () => Promise<void>;
}[];

beforeEach(() => {
  asked = [];
  jest.mocked(request).mockImplementation(
    (path, options) =>
      new Promise((resolve, reject) => {
        const settle = (run: () => void) => act(async () => run());
        asked.push({
          call: path.split('/').pop() ?? '',
          sent: JSON.parse(JSON.stringify(options?.params ?? options?.data)),
          answer: data => settle(() => resolve({code: 1000, message: '', data} as never)),
          refuse: () => settle(() => resolve({code: 4004, message: '', data: null} as never)),
          lose: () => settle(() => reject(new Error('网络超时'))),
        });
      }),
  );
});

function start() {
  const store = new RootStore();
  store.userStore.shopAndSite = {shopId: 88} as never;
  store.locationStore.currentCity = {provinceCode: '33', cityCode: '3301'} as never;
  const {result} = renderHook(useRecommendations, {
    wrapper: ({children}) => <StoreProvider store={store}>{children}</StoreProvider>,
  });
  return {
    result,
    /** The gateway's functions load before they are called. */
    choose: (tab: RecommendationTab) =>
      act(async () => {
        result.current.choose(tab);
        await new Promise(resolve => setTimeout(resolve));
      }),
  };
}

const city = {provinceCode: '33', cityCode: '3301'};

test.each<[RecommendationTab, string, object]>([
  [{type: 1, manageWay: 2, num: '12'}, 'goodsAreaAdorn', {type: 2, pageSize: 12, ...city}],
  [{type: 1, manageWay: 2, num: 0}, 'goodsAreaAdorn', {type: 2, pageSize: 50, ...city}],
  [{type: 1, manageWay: 3, selectIds: [1, 2]}, 'goodsListAdorn', {idInList: '1,2', pageSize: 50, ...city}],
  [
    {type: 2, details: [{shopId: 5, productIds: [1]}]},
    'memberShopInGoodsListAdorn',
    {memberShopInGoodsList: [{memberShopId: 5, goodsId: [1]}], ...city},
  ],
  [
    {
      type: 3,
      details: [
        {id: 1, name: 'a', brandIds: [7]},
        {id: 2, name: 'b', brandIds: [7, 8]},
      ],
    },
    'getBrandList',
    {idInList: [7, 7, 8], pageSize: 100},
  ],
  [{type: 4, id: [601]}, 'listAdorn', {idInList: [601], pageSize: 50}],
])('the tab %j asks %s', async (tab, call, sent) => {
  await start().choose(tab);
  expect(asked).toMatchObject([{call, sent: {shopId: 88, ...sent}}]);
});

test('tabs without goods, brands or news of their own ask for nothing', async () => {
  const {choose, result} = start();
  for (const tab of [
    {type: 1},
    {type: 1, manageWay: 3, selectIds: []},
    {type: 2},
    {type: 3},
    {type: 4},
    {type: 5},
    {},
  ])
    await choose(tab);
  expect(asked).toEqual([]);
  expect(result.current.rows).toEqual([]);
});

test('both groups that list a brand show it', async () => {
  const {choose, result} = start();
  const group = (id: number, brandIds: number[]) => ({id, name: '', brandIds});
  await choose({type: 3, details: [group(1, [7]), group(2, [7, 8])]});
  await asked[0].answer({data: [{id: 7}, {id: 8}]});
  expect(result.current.rows).toMatchObject([{brandList: [{id: 7}]}, {brandList: [{id: 7}, {id: 8}]}]);
});

test('the tab chosen last wins, whichever answers last; a lost call keeps its rows, a refused one clears them', async () => {
  const {choose, result} = start();
  await choose({type: 1, manageWay: 1});
  await choose({type: 4, id: [601]});
  await asked[1].answer({data: [{id: 601}]});
  await asked[0].answer({data: [{id: 1}]});
  expect(result.current.rows).toEqual([{id: 601, dataType: 4}]);
  await choose({type: 1, manageWay: 1});
  await asked[2].lose();
  expect(result.current.rows).toEqual([{id: 601, dataType: 4}]);
  await choose({type: 1, manageWay: 1});
  await asked[3].refuse();
  expect(result.current.rows).toEqual([]);
});
