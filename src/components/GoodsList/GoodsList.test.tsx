import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {CommoditySearch} from '@/api/types/commodity';
import type {GoodsSource} from '@/services/goodsSource';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {GoodsList, type GoodsListProps} from '.';
import {presetOf} from './presets';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({push: jest.fn()})}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

const reply = <Data,>(data: Data) => Promise.resolve({code: 1000, message: '', data});
const asked: CommoditySearch[] = [];
const source = {
  hasOwnCategories: false,
  findGoods(search) {
    asked.push(search);
    return reply({data: [{id: 1, name: `第${asked.length}次的商品`}], totalCount: 1});
  },
  loadCategories: () => reply([{id: 31, name: '茶具', children: [{id: 311, name: '茶壶'}]}]),
  loadBrands: () => reply([{id: 71, name: '海岚'}]),
} as GoodsSource;

const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));
const press = async (name: string) => {
  // The drawer has the name of its button, and takes a moment to leave.
  fireEvent.press(screen.getAllByText(name)[0]);
  await settle();
};

async function show(props: Partial<GoodsListProps>) {
  asked.length = 0;
  const store = new RootStore();
  const list = (more: Partial<GoodsListProps>) => (
    <StoreProvider store={store}>
      <GoodsList
        source={source}
        keyword={{text: ''}}
        limits={{priceTypeList: [1, 2]}}
        sorts={['sales', 'price']}
        sections={['category', 'brand', 'price', 'priceType']}
        {...props}
        {...more}
      />
    </StoreProvider>
  );
  const {rerender} = render(list({}));
  await settle();
  return (more: Partial<GoodsListProps>) => rerender(list(more));
}

test('a list opened for a category asks once, already filtered; each tap on a sort asks anew', async () => {
  await show({preset: presetOf({categoryId: '311'}, source)});
  expect(asked).toEqual([expect.objectContaining({current: 1, categoryId: 311, priceTypeList: [1, 2]})]);
  for (const sort of ['价格', '价格', '价格', '销量', '销量']) await press(sort);
  expect(asked.slice(1).map(({orderType}) => orderType)).toEqual([3, 4, 3, 1, undefined]);
  expect(asked.every(({categoryId}) => categoryId === 311)).toBe(true);
});

test('the drawer names what the page was opened for, and applies with "OK" alone', async () => {
  await show({preset: presetOf({categoryId: 311}, source)});
  await press('筛选');
  expect(screen.getByText('茶壶')).toBeOnTheScreen();
  await press('确定');
  expect(asked).toHaveLength(1);
  await press('筛选');
  await press('海岚');
  await press('询价商品');
  await press('确定');
  expect(asked.at(-1)).toMatchObject({categoryId: 311, brandId: 71, priceTypeList: [2]});
  await press('筛选');
  await press('重置');
  fireEvent.press(screen.getByLabelText('关闭'));
  await settle();
  expect(asked).toHaveLength(2);
});

test('without a keyword the list waits; the same words searched for again are asked for again', async () => {
  const next = await show({idle: <></>});
  expect(asked).toEqual([]);
  for (const keyword of [{text: '茶'}, {text: '茶'}]) {
    next({idle: <></>, keyword});
    await settle();
  }
  expect(asked.map(({name}) => name)).toEqual(['茶', '茶']);
});
