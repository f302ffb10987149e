import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import type {ReactElement} from 'react';
import type {TopBlock} from '@/api/types/template';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {ChannelMallHeader, CommonMallHeader, OverlayHeader, SelfMallHeader} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

let categories: Record<string, {id: number; name: string; status: boolean}[] | undefined>;
let store: RootStore;

const upperChannels = [
  {memberId: 31, memberName: '华南渠道', logo: '', roleId: 1},
  {memberId: 32, memberName: '华东渠道', logo: '', roleId: 1},
];

beforeEach(() => {
  mockNavigate.mockClear();
  categories = {
    501: [
      {id: 1, name: '办公', status: true},
      {id: 2, name: '工具', status: false},
    ],
  };
  jest.mocked(request).mockImplementation(async (path, options) => {
    const data = path.endsWith('findUpperChannel')
      ? store.userStore.userInfo && upperChannels
      : categories[(options?.params as {id?: string})?.id ?? ''];
    return {code: data ? 1000 : 4004, message: '', data} as never;
  });
  store = new RootStore();
  store.templateStore.updateConfigLoading(false);
});

const show = (header: ReactElement) => {
  const inStore = (element: ReactElement) => <StoreProvider store={store}>{element}</StoreProvider>;
  const view = render(inStore(header));
  return {next: (element: ReactElement) => view.rerender(inStore(element))};
};

const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));

const top: TopBlock = {
  style: 0,
  details: [
    {type: 2, name: '采购单', status: true},
    {type: 1, name: '个人', status: false},
    {type: 4, name: '搜索框', content: '搜一搜', status: true},
    {type: 4, name: '第二个', content: '看不见', status: true},
  ],
};

test('the template chooses the marks and the placeholder; a mark that is switched off takes no place', () => {
  show(<CommonMallHeader config={top} />);
  expect(screen.getByText('搜一搜')).toBeTruthy();
  expect(screen.queryByText('看不见')).toBeNull();
  expect(screen.queryByLabelText('个人')).toBeNull();
  fireEvent.press(screen.getByLabelText('采购单'));
  expect(mockNavigate).toHaveBeenCalledWith('PurchaseOrder');
});

test('without marks the purchase list stays at hand, but only once the template has loaded', () => {
  store.templateStore.updateConfigLoading(true);
  show(<CommonMallHeader />);
  expect(screen.queryByLabelText('进货单')).toBeNull();
  act(() => store.templateStore.updateConfigLoading(false));
  expect(screen.getByLabelText('进货单')).toBeTruthy();
});

test.each([
  ['办公', 'CategoryNavigation', {id: 501, categoryId: 1}],
  ['工具', 'Classify', {categoryId: 2}],
])('the category %s opens %s', async (name, ...place) => {
  show(<CommonMallHeader config={top} templateId={501} />);
  fireEvent.press(await screen.findByText(name));
  expect(mockNavigate.mock.calls).toEqual([place]);
});

test("another mall's template starts without the old one's categories and marks", async () => {
  const {next} = show(<CommonMallHeader config={top} templateId={501} />);
  await screen.findByText('办公');
  next(<CommonMallHeader templateId={501} />);
  expect(screen.getByText('搜一搜')).toBeTruthy();
  next(<CommonMallHeader templateId={502} />);
  expect(screen.queryByText('办公')).toBeNull();
  expect(screen.queryByText('搜一搜')).toBeNull();
  // The categories of the other one are refused.
  await settle();
  expect(screen.queryByText('办公')).toBeNull();
});

test('categories that were refused come with the template that a pull brings', async () => {
  const {501: ready} = categories;
  categories = {};
  show(<CommonMallHeader config={top} templateId={501} />);
  await settle();
  categories = {501: ready};
  act(() =>
    runInAction(() => {
      store.templateStore.mallDesignConfig = {templateId: 501, adornContent: {}};
    }),
  );
  expect(await screen.findByText('办公')).toBeTruthy();
});

test('a page may search in its own way', () => {
  const onSearch = jest.fn();
  show(<CommonMallHeader config={top} onSearch={onSearch} />);
  fireEvent.press(screen.getByLabelText('搜索'));
  expect(onSearch).toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('the bell opens the messages on a client home alone, and only there it tells of unread ones', () => {
  const config = {style: 0, details: [{type: 3, name: '客服', status: true}]};
  const {next} = show(<OverlayHeader config={config} isClient unreadMsg={2} />);
  expect(screen.getByTestId('unread-dot')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('客服'));
  expect(mockNavigate).toHaveBeenCalledWith('Message');
  next(<OverlayHeader config={config} isClient unreadMsg={0} />);
  expect(screen.queryByTestId('unread-dot')).toBeNull();
  next(<OverlayHeader config={config} unreadMsg={2} />);
  expect(screen.queryByTestId('unread-dot')).toBeNull();
});

test('a member of two channels, once logged in, enters the other one', async () => {
  runInAction(() => {
    store.userStore.currentMemberSuperChannel = upperChannels[0];
    store.templateStore.channelMallDesignConfig = {};
  });
  show(<ChannelMallHeader />);
  await act(() => store.userStore.setUserInfo({userId: 1, memberId: 2} as never));
  fireEvent.press(await screen.findByLabelText('请选择进入的渠道商城'));
  fireEvent.press(screen.getByText('进入商城'));
  expect(mockNavigate).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('华东渠道'));
  fireEvent.press(screen.getByText('进入商城'));
  expect(store.userStore.currentMemberSuperChannel).toEqual(upperChannels[1]);
  expect(store.templateStore.channelMallDesignConfig).toBeUndefined();
  expect(mockNavigate).toHaveBeenCalledWith('BottomNavigation');
});

test("a merchant's categories without a page of their own open its category tree", async () => {
  runInAction(() => {
    store.userStore.currentSelfMallInfo = {memberId: 3101, name: '自营'} as never;
    store.templateStore.selfInfo = {templateId: 501, memberId: 3101, roleId: 1, adornContent: {}};
  });
  show(<SelfMallHeader />);
  fireEvent.press(await screen.findByText('工具'));
  expect(mockNavigate).toHaveBeenCalledWith('CommonClassify', {id: 3101, categoryId: 2});
});

test('until the template of another merchant has come, nothing leads to the categories of the last one', async () => {
  const {templateStore, userStore} = store;
  runInAction(() => {
    userStore.shopAndSite = {shopId: 9010} as never;
    templateStore.selfInfo = {templateId: 501, memberId: 3101, roleId: 1, adornContent: {}};
  });
  show(<SelfMallHeader />);
  await screen.findByText('工具');
  act(() =>
    runInAction(() => {
      templateStore.resetSelfMallDesignConfig();
      userStore.shopAndSite = {shopId: 9020} as never;
    }),
  );
  expect(screen.queryByText('工具')).toBeNull();
});
