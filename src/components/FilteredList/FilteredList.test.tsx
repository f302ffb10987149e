import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';
import type {LoginResult} from '@/api/types/member';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {FilteredList, type ListQuery, type RowTools} from '.';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({})}));

type Order = {id: number; state: string};

let orders: Order[];
const drawn = jest.fn();
const asked = jest.fn();

const ask = (tab: string, state?: string) => async (query: ListQuery) => {
  asked(tab, query);
  const data = orders.filter(
    order => (!state || order.state === state) && `订单${order.id}`.includes(query.keyword),
  );
  return {code: 1000, message: '', data: {data: data.map(order => ({...order})), totalCount: data.length}};
};
const TABS = [
  {key: 'all', title: '全部', ask: ask('all'), sets: {inner: undefined}},
  {key: 'pay', title: '待支付', ask: ask('pay', '待付款'), sets: {inner: 8}},
];

function row(order: Order, {renew}: RowTools<Order>) {
  drawn(order.id);
  const cancel = () => {
    orders = orders.map(other => (other.id === order.id ? {...other, state: '已取消'} : other));
    return renew(order);
  };
  return <Text onPress={cancel}>{`订单${order.id} ${order.state}`}</Text>;
}

const tap = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));
const search = () => screen.getByLabelText('订单编号');

const GROUPS = [
  {
    key: 'outer',
    title: '外部状态',
    options: [
      {name: '所有状态', value: 90},
      {name: '已完成', value: 100},
    ],
  },
];

/** The page leaves the screen, and comes back. */
let listeners: {event: string; listener: () => void}[];
const page = {
  isFocused: () => true,
  addListener(event: string, listener: () => void) {
    listeners.push({event, listener});
    return () => {};
  },
};
const leaveAndReturn = () =>
  act(async () => {
    for (const state of ['blur', 'focus'])
      for (const {event, listener} of listeners) if (event === state) listener();
  });

const kept = {};
const list = (reloadWith?: object, keepsSearch = false) => (
  <NavigationContext value={page as never}>
    <FilteredList
      refreshOnReturn
      tabs={TABS}
      searchHint="订单编号"
      groups={GROUPS}
      firstChoice={{outer: 90}}
      kept={kept}
      reloadWith={reloadWith}
      keepsSearch={keepsSearch}
      row={row}
      wordOf={({id}) => `订单${id}`}
    />
  </NavigationContext>
);

async function open(count = 3) {
  listeners = [];
  orders = Array.from({length: count}, (_, index) => ({id: count - index, state: '待付款'}));
  Object.assign(kept, {chosen: undefined});
  render(list());
  await screen.findByText(`订单${count} 待付款`);
  jest.clearAllMocks();
}

test('after an action one card is drawn anew; the tabs keep their rows, and follow when they open', async () => {
  await open();
  await tap('待支付');
  await tap('全部');
  expect(asked).toHaveBeenCalledTimes(1);
  jest.clearAllMocks();
  await tap('订单2 待付款');
  expect(screen.getByText('订单2 已取消')).toBeOnTheScreen();
  expect(drawn.mock.calls).toEqual([[2]]);
  await tap('待支付');
  expect(asked.mock.calls.map(([tab]) => tab)).toEqual(['all', 'pay']);
  await tap('订单3 待付款');
  expect(screen.queryAllByText(/^订单\d 待付款/)).toHaveLength(1);
});

test('what was typed or marked counts when it is confirmed, in every tab', async () => {
  await open();
  fireEvent.changeText(search(), '订单1');
  await act(async () => fireEvent.press(screen.getByLabelText('筛选')));
  await tap('已完成');
  expect(asked).not.toHaveBeenCalled();
  await tap('确定');
  await act(async () => fireEvent(search(), 'submitEditing'));
  await tap('待支付');
  expect(asked.mock.calls).toEqual([
    ['all', {current: 1, keyword: '', chosen: {outer: 100}}],
    ['all', {current: 1, keyword: '订单1', chosen: {outer: 100}}],
    ['pay', {current: 1, keyword: '订单1', chosen: {outer: 100, inner: 8}}],
  ]);
});

test('who opens the page again finds the filter and its tab; new parameters load the list anew', async () => {
  await open();
  await tap('待支付');
  await act(async () => fireEvent.press(screen.getByLabelText('筛选')));
  await tap('已完成');
  await tap('确定');
  await tap('全部');
  await tap('待支付');
  screen.unmount();
  jest.clearAllMocks();
  render(list());
  await screen.findByText('订单1 待付款');
  const filter = {current: 1, keyword: '', chosen: {outer: 100, inner: 8}};
  expect(asked.mock.calls).toEqual([['pay', filter]]);
  expect(screen.getByLabelText('筛选')).toBeSelected();
  await act(async () => screen.rerender(list({})));
  expect(asked.mock.calls).toEqual([
    ['pay', filter],
    ['pay', filter],
  ]);
});

test('another member finds nothing filtered', async () => {
  await open();
  await tap('待支付');
  // What a tab stands for is no filter of the member's.
  expect(screen.getByLabelText('筛选')).not.toBeSelected();
  screen.unmount();
  jest.clearAllMocks();
  const store = new RootStore();
  await store.userStore.isRestored;
  await store.userStore.setUserInfo({userId: 2} as LoginResult);
  render(<StoreProvider store={store}>{list()}</StoreProvider>);
  await screen.findByText('订单1 待付款');
  expect(asked.mock.calls).toEqual([['all', {current: 1, keyword: '', chosen: {outer: 90}}]]);
});

test('back at a long list the buyer finds his order as it is now, and a new one at the top', async () => {
  await open(60);
  fireEvent(screen.getByText('订单58 待付款'), 'startShouldSetResponderCapture');
  orders = orders.map(order => (order.id === 58 ? {...order, state: '已付款'} : order));
  await leaveAndReturn();
  expect(asked.mock.calls.map(([, {keyword}]) => keyword)).toEqual(['', '订单58']);
  expect(drawn.mock.calls).toEqual([[58]]);
  orders = [{id: 61, state: '待付款'}, ...orders];
  await leaveAndReturn();
  expect(screen.getByText('订单61 待付款')).toBeOnTheScreen();
});

test('the same words ask again; an empty text ends a search, unless only the cross does', async () => {
  await open();
  const submit = async (text: string) => {
    fireEvent.changeText(search(), text);
    await act(async () => fireEvent(search(), 'submitEditing'));
  };
  await submit('订单1');
  await submit('订单1');
  await submit('');
  expect(asked.mock.calls.map(([, {keyword}]) => keyword)).toEqual(['订单1', '订单1', '']);
  await act(async () => screen.rerender(list(undefined, true)));
  await submit('订单1');
  await submit('');
  expect(asked).toHaveBeenCalledTimes(4);
  fireEvent.changeText(search(), '订单');
  await act(async () => fireEvent.press(screen.getByLabelText('清空')));
  expect(asked.mock.lastCall?.[1].keyword).toBe('');
});
