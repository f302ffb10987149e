import AsyncStorage from '@react-native-async-storage/async-storage';
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {autorun} from 'mobx';
import type {ReactElement} from 'react';
import {PublicApi} from '@/api';
import type {SelfMall} from '@/api/types/mall';
import type {LoginResult} from '@/api/types/member';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import ShopAndSite from './ShopAndSite';
import ShopAndSiteList from './ShopAndSiteList';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => {})}));
jest.mock('@/platform/push', () => ({push: {registrationId: async () => 'phone-1'}}));

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({
  usePageNavigation: () => ({navigate: mockNavigate, push: mockNavigate, getState: () => ({routes: []})}),
  useAnywhereNavigation: () => ({navigate: mockNavigate, push: mockNavigate, getState: () => ({routes: []})}),
}));

const reply =
  (data: unknown, code = 1000) =>
  async () => ({code, message: '', data});
const mockApi = {
  getTemplateMobileShopMobileAppShopTypeSelect: jest.fn(),
  getTemplateMobileShopMobileSelfBusinessShopList: jest.fn(),
  postTemplateMobileShopMobileAll: jest.fn(reply([])),
  postSupportMobilePushDeviceDelete: jest.fn(reply(null)),
};
jest.mock('@/api', () => ({
  get PublicApi() {
    return mockApi;
  },
}));

const merchants = [
  {id: 901, memberId: 31, memberName: '海岚电器', logoUrl: '', shopRuleDetailId: 9010},
  {id: 902, memberId: 32, memberName: '素织家居', logoUrl: '', shopRuleDetailId: 9020},
];
const enterprise = {id: 88, name: '企业商城', type: 1};
const selfOperated = {id: 90, name: '自营商城', type: 1, self: 1, isDefault: 1};
const channel = {id: 91, name: '渠道商城', type: 3};
const points = {id: 92, name: '积分商城', type: 2, isDefault: 1};
const user = {userId: 7, memberId: 8, memberRoleId: 9} as LoginResult;

let store: RootStore;
beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  store = new RootStore();
  await store.userStore.isRestored;
});

async function draw(page: ReactElement) {
  render(<StoreProvider store={store}>{page}</StoreProvider>);
  await act(async () => {});
}
async function drawMalls(...shopVOS: object[]) {
  mockApi.getTemplateMobileShopMobileAppShopTypeSelect.mockImplementation(reply([{shopVOS}]));
  await draw(<ShopAndSite />);
}
const tap = (name: string) => fireEvent.press(screen.getByRole('radio', {name}));
const enter = () => fireEvent.press(screen.getByRole('button', {name: '进入商城'}));

test('the buyer enters the mall of the kind that he chose, not the default one', async () => {
  await drawMalls(points, selfOperated, channel);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  expect(screen.getByRole('button', {name: '进入商城'})).toBeDisabled();
  tap('渠道商城');
  enter();
  await waitFor(() => expect(mockNavigate).toHaveBeenCalledWith('Login'));
  expect(store.userStore.shopAndSite).toMatchObject({id: 91, shopId: 91, shopType: 3, property: 1, self: 0});
});

test('of several malls of a kind the default one is entered', async () => {
  await drawMalls(enterprise, {...enterprise, id: 89, isDefault: 1});
  tap('企业商城');
  enter();
  await waitFor(() => expect(mockNavigate).toHaveBeenCalledWith('BottomNavigation', {screen: 'Home'}));
  expect(store.userStore.shopAndSite?.shopId).toBe(89);
});

test.each([
  ['one merchant is chosen at once', merchants.slice(0, 1), 'BottomNavigation'],
  ['several merchants are left to the buyer', merchants, 'ShopAndSiteList'],
])('a self-operated mall: %s', async (_case, selfBusinessShopListRespVOS, page) => {
  await drawMalls({...selfOperated, selfBusinessShopListRespVOS});
  tap('企业商城');
  enter();
  await waitFor(() => expect(mockNavigate).toHaveBeenCalled());
  expect(mockNavigate.mock.calls[0][0]).toBe(page);
  const isEntered = page === 'BottomNavigation';
  expect(store.userStore.shopAndSite?.id).toBe(isEntered ? 90 : undefined);
  expect(store.userStore.currentSelfMallInfo?.id).toBe(isEntered ? 901 : undefined);
});

test('a channel is entered with a new login, also when the push service fails', async () => {
  mockApi.postSupportMobilePushDeviceDelete.mockRejectedValueOnce(new Error('offline'));
  jest.spyOn(console, 'warn').mockImplementation();
  await store.userStore.setUserInfo(user);
  await drawMalls(channel);
  tap('渠道商城');
  enter();
  enter();
  await waitFor(() => expect(mockNavigate).toHaveBeenCalledWith('Login'));
  expect(PublicApi.postSupportMobilePushDeviceDelete).toHaveBeenCalledTimes(1);
  expect(mockApi.postSupportMobilePushDeviceDelete.mock.calls[0]).toEqual([
    {roleId: 9, memberId: 8, userId: 7, registrationId: 'phone-1'},
    expect.anything(),
  ]);
  expect(store.userStore.userInfo).toBeNull();
});

test('the kind of the current mall is chosen; a failed list can be asked for again', async () => {
  await store.userStore.setShopAndSite({shopId: 88, shopName: '', shopType: 1});
  mockApi.getTemplateMobileShopMobileAppShopTypeSelect.mockRejectedValueOnce({status: 3000});
  await draw(<ShopAndSite />);
  expect(screen.getByRole('button', {name: '进入商城'})).toBeDisabled();
  mockApi.getTemplateMobileShopMobileAppShopTypeSelect.mockImplementation(reply([{shopVOS: [enterprise]}]));
  fireEvent.press(screen.getByRole('button', {name: '重试'}));
  expect(await screen.findByRole('radio', {name: '企业商城'})).toBeChecked();
  expect(screen.getByRole('button', {name: '进入商城'})).toBeEnabled();
});

test('a merchant is chosen: the first, unless the buyer wants another', async () => {
  mockApi.getTemplateMobileShopMobileSelfBusinessShopList.mockImplementation(reply(merchants));
  const siteInfo = {id: 90, shopId: 90, shopName: '自营商城', shopType: 1, property: 3, self: 1, siteId: 1};
  await draw(<ShopAndSiteList route={{key: '1', name: 'ShopAndSiteList', params: {siteInfo}}} />);
  expect(screen.getByRole('radio', {name: '海岚电器'})).toBeChecked();
  tap('素织家居');
  // The home asks for a template with whichever two it sees.
  const seen: unknown[] = [];
  const stop = autorun(() =>
    seen.push([store.userStore.shopAndSite?.id, store.userStore.currentSelfMallInfo?.id]),
  );
  fireEvent.press(screen.getByRole('button', {name: '确定'}));
  await waitFor(() => expect(mockNavigate).toHaveBeenCalledWith('BottomNavigation', {screen: 'Home'}));
  expect(store.userStore.shopAndSite).toMatchObject({...siteInfo, id: 902, shopId: 9020});
  stop();
  expect(seen).toEqual([
    [undefined, undefined],
    [902, 902],
  ]);
});

test('orders from the next merchant do not bear the name of the last one’s mall', async () => {
  const next = {...merchants[1], name: '素织家居自营店'};
  mockApi.getTemplateMobileShopMobileSelfBusinessShopList.mockImplementation(reply([merchants[0], next]));
  const siteInfo = {
    id: 9011,
    shopId: 9011,
    shopName: '海岚内购会',
    shopType: 1,
    property: 3,
    self: 1,
    siteId: 1,
  };
  await store.userStore.setShopAndSite(siteInfo, {...merchants[0], name: '海岚内购会'} as SelfMall);
  await draw(<ShopAndSiteList route={{key: '1', name: 'ShopAndSiteList', params: {siteInfo}}} />);
  tap('素织家居');
  fireEvent.press(screen.getByRole('button', {name: '确定'}));
  await waitFor(() => expect(store.userStore.shopAndSite?.shopId).toBe(9020));
  expect(store.userStore.shopAndSite?.shopName).toBe('素织家居自营店');
});
