import {act, renderHook} from '@testing-library/react-native';
import type {TemplateLink} from '@/api/types/template';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {type HomeKind, useTemplateLinks} from '.';

const mockNavigate = jest.fn();
jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({navigate: mockNavigate})}));
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

const SHOP = {id: 2001, memberId: 4001, roleId: 4201, name: '', memberName: '海岚电器', logo: 'a.png'};
const replies: Record<string, unknown> = {};
let store: RootStore;

beforeEach(() => {
  mockNavigate.mockClear();
  for (const path of Object.keys(replies)) delete replies[path];
  jest.mocked(request).mockImplementation(async path => {
    const data = replies[path.split('/').pop() ?? ''];
    return {code: data === undefined ? 4004 : 1000, message: '', data} as never;
  });
  store = new RootStore();
});

async function tap(home: HomeKind, block: 'banner' | 'shortcut', link: TemplateLink) {
  const {result} = renderHook(() => useTemplateLinks(home, block, {templateId: 501, visited: SHOP}), {
    wrapper: ({children}) => <StoreProvider store={store}>{children}</StoreProvider>,
  });
  await act(() => result.current(link));
}

test.each<[HomeKind, 'banner' | 'shortcut', TemplateLink, ...unknown[]]>([
  ['enterprise', 'banner', {type: 2, id: 7}, 'Activity', {id: 7}],
  ['enterprise', 'banner', {type: 6, url: 'https://a.cn'}, 'WebViewInfo', {url: 'https://a.cn'}],
  ['channel', 'banner', {type: 2, id: 7}, 'PointsSourcingDetail', {commodityId: 7}],
  ['self', 'banner', {type: 5, id: 7}, 'InformationDetail', {informationId: 7}],
  ['enterprise', 'shortcut', {type: 5, id: 3}, 'NewTabar'],
  ['channel', 'shortcut', {type: 1, id: 7}, 'CategoryNavigation', {id: 7}],
  ['channel', 'shortcut', {type: 3, id: 5}, 'RecentDeal'],
  ['self', 'shortcut', {type: 3, id: 3}, 'ShopAbout', {shopInfo: undefined, type: 'own'}],
  ['shop', 'banner', {type: 3, id: 7}, 'PointsSourcingDetail', {commodityId: 7}],
  [
    'shop',
    'shortcut',
    {type: 3, id: 1},
    'ShopPointExchange',
    {shopId: 2001, memberId: 4001, memberRoleId: 4201, memberName: '海岚电器', logo: 'a.png'},
  ],
  ['shop', 'shortcut', {type: 3, id: 3}, 'ShopMemberApply', {shopInfo: SHOP, type: 'shop'}],
])('on the %s home the %s %j leads to %s', async (home, block, link, ...place) => {
  await tap(home, block, link);
  expect(mockNavigate.mock.calls).toEqual([place]);
});

test.each<[HomeKind, 'banner' | 'shortcut', TemplateLink]>([
  ['self', 'banner', {type: 4, id: 7}],
  ['client', 'banner', {type: 5, id: 7}],
  ['shop', 'banner', {type: 4, id: 7}],
  ['client', 'shortcut', {type: 5, id: 3}],
  ['enterprise', 'banner', {type: '1' as never, id: 7}],
  ['enterprise', 'banner', {type: 1}],
  ['enterprise', 'banner', {type: 6, id: 7}],
])('on the %s home the %s %j leads nowhere', async (home, block, link) => {
  await tap(home, block, link);
  expect(mockNavigate).not.toHaveBeenCalled();
});

test.each([
  ['enterprise', true, 'CategoryNavigation', {id: 501, categoryId: 31}],
  ['enterprise', false, 'Classify', {categoryId: 31}],
  ['client', false, 'SearchPage', {categoryId: 31}],
] as const)('a category of the %s home that has a page (%s) opens %s', async (home, hasPage, ...place) => {
  replies.checkCategory = hasPage;
  await tap(home, 'shortcut', {type: 3, id: 31});
  expect(mockNavigate.mock.calls).toEqual([place]);
});

test('an activity of the client home opens only while the gateway has it', async () => {
  await tap('client', 'banner', {type: 2, id: 7});
  expect(mockNavigate).not.toHaveBeenCalled();
  replies.get = {name: '促销'};
  await tap('client', 'banner', {type: 2, id: 7});
  expect(mockNavigate).toHaveBeenCalledWith('Activity', {id: 7});
});

describe('changing the mall', () => {
  test('enters another enterprise mall, and stays when the gateway refuses it', async () => {
    await tap('enterprise', 'shortcut', {type: 1, id: 93});
    expect(store.userStore.shopAndSite).toBeNull();
    expect(mockNavigate).not.toHaveBeenCalled();

    replies.details = {id: 93, name: '工业品商城', type: 1};
    await tap('enterprise', 'shortcut', {type: 1, id: 93});
    expect(store.userStore.shopAndSite).toMatchObject({id: 93, shopId: 93, shopName: '工业品商城', self: 0});
    expect(mockNavigate).toHaveBeenCalledWith('Home');
  });

  test('a merchant takes its member along, and calls are made for the new mall', async () => {
    await store.userStore.setShopAndSite({
      shopId: 9010,
      shopName: '自营店',
      shopType: 1,
      property: 3,
      self: 1,
    });
    await store.userStore.updateCurrSelfMallInfo({memberId: 3101, shopRuleDetailId: 9010} as never);
    replies.details = {shopId: 9011, name: '内购会', logoUrl: 'logo.png', memberOperate: 1};
    await tap('self', 'shortcut', {type: 5, id: 9011});
    expect(store.userStore.shopAndSite).toMatchObject({id: 9011, shopId: 9011, self: 1, memberOperate: 1});
    expect(store.userStore.currentSelfMallInfo).toMatchObject({
      memberId: 3101,
      name: '内购会',
      shopRuleDetailId: 9011,
    });
  });

  test('a client mall changes along with its template; a refused one changes nothing', async () => {
    await tap('client', 'shortcut', {type: 1, id: 94});
    expect(store.templateStore.clientMallId).toBeUndefined();
    replies.findAppEnterpriseTemplateC = {templateId: 512, adornContent: {}};
    await tap('client', 'shortcut', {type: 1, id: 94});
    expect(store.templateStore).toMatchObject({clientMallId: 94, clientMallDesignConfig: {templateId: 512}});
  });
});
