import {runInAction} from 'mobx';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {DELIVERY_TO, getAsyncStorage, SHOP_AND_SITE, setAsyncStorage} from '@/services/storage';
import {RootStore} from './rootStore';

const reply = <Data>(data: Data, code = 1000) => ({code, message: '', data}) as never;
const mall = {shopId: 88, shopName: '企业商城', shopType: 1};

let store: RootStore;
beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(PublicApi, 'postTemplateMobileShopMobileAll').mockResolvedValue(reply([{id: 88}]));
  store = new RootStore();
  await store.userStore.isRestored;
});

test('the next start finds the user and the mall again; a logout keeps the mall', async () => {
  await store.userStore.setShopAndSite(mall);
  await store.userStore.setUserInfo({memberId: 7, name: '李娜'} as LoginResult);
  store.confirmOrderStore.setOrderInfo({remark: '门口'});
  const next = new RootStore();
  await next.userStore.isRestored;
  expect(next.userStore.userInfo).toEqual({memberId: 7, name: '李娜'});
  expect(next.userStore.shopAndSite).toEqual({...mall, id: 88, siteId: 1, property: 1, self: 0});

  await store.userStore.removeUserInfo();
  expect(store.userStore).toMatchObject({userInfo: null, shopAndSite: {shopId: 88}});
  expect(store.confirmOrderStore.orderInfo).toEqual({});
  const last = new RootStore();
  await last.userStore.isRestored;
  expect(last.userStore).toMatchObject({userInfo: null, shopAndSite: {shopId: 88}});
});

test.each([
  ['[object Object]', undefined],
  ['{}', undefined],
  ['{"shopId":"x","shopType":1}', undefined],
  ['{"shopId":90,"shopType":1,"self":1}', undefined],
  ['{"shopId":33,"shopType":3,"self":1}', 33],
])('where the stored mall reads %s, the next start stands in mall %p', async (text, shopId) => {
  await setAsyncStorage(SHOP_AND_SITE, text);
  const next = new RootStore();
  await next.userStore.isRestored;
  expect(next.userStore.shopAndSite?.shopId).toBe(shopId);
});

test.each([
  ['the same user', 1, {remark: '门口'}, {}],
  ['another one', 2, {}, undefined],
])('an order and a channel outlive a login that has run out for %s', async (_, userId, order, channel) => {
  await store.userStore.setUserInfo({userId: 1} as LoginResult);
  store.confirmOrderStore.setOrderInfo({remark: '门口'});
  runInAction(() => {
    store.templateStore.channelMallDesignConfig = {};
  });
  // Several calls are answered so at once.
  await Promise.all([1, 2].map(() => store.userStore.removeUserInfo({hasRunOut: true})));
  await store.userStore.setUserInfo({userId} as LoginResult);
  expect(store.confirmOrderStore.orderInfo).toEqual(order);
  expect(store.templateStore.channelMallDesignConfig).toEqual(channel);
});

test('a profile that comes after the logout logs nobody in', async () => {
  const user = {userId: 1} as LoginResult;
  await store.userStore.setUserInfo(user);
  jest.spyOn(PublicApi, 'getMemberMobileLoginReget').mockImplementation(async () => {
    await store.userStore.removeUserInfo();
    return reply(user);
  });
  await store.userStore.refreshUserInfo();
  expect(store.userStore.userInfo).toBeNull();
});

test.each([
  ['address', null],
  ['areaIndexes', {type: 'areaIndexes', data: []}],
])('a delivery record of kind %s after a logout', async (type, left) => {
  await setAsyncStorage(DELIVERY_TO, {type, data: []});
  await store.userStore.removeUserInfo();
  expect(await getAsyncStorage(DELIVERY_TO)).toEqual(left);
});

test('a refused mall list empties neither the phone nor the page', async () => {
  await store.userStore.fetchAllMallList(1);
  jest.mocked(PublicApi.postTemplateMobileShopMobileAll).mockResolvedValue(reply(null, 1002));
  await store.userStore.fetchAllMallList(1);
  expect(store.userStore.allMallList).toEqual([{id: 88}]);
  expect(await getAsyncStorage('ALL_MALL_LIST')).toEqual([{id: 88}]);
});

test('of two loads of a template the later call wins, not the later reply', async () => {
  let answerFirst = (_: never) => {};
  jest
    .spyOn(PublicApi, 'getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateB')
    .mockImplementationOnce(() => new Promise(resolve => (answerFirst = resolve)))
    .mockResolvedValueOnce(reply({templateId: 2}));
  const first = store.templateStore.getMallDesignConfig(1);
  await store.templateStore.getMallDesignConfig(2);
  answerFirst(reply({templateId: 1}));
  await first;
  expect(store.templateStore.mallDesignConfig).toEqual({templateId: 2});
  expect(store.templateStore.getMallConfigLoading).toBe(false);
});

test('a lost connection ends the loading of a template', async () => {
  jest
    .spyOn(PublicApi, 'getTemplateMobilePageTemplateMobileFindAppEnterpriseTemplateB')
    .mockRejectedValue({status: 3000});
  await expect(store.templateStore.getMallDesignConfig()).resolves.toBeNull();
  expect(store.templateStore.getMallConfigLoading).toBe(false);
});

test('which shops are collected is forgotten with the user', async () => {
  const {userStore, templateStore} = store;
  await userStore.setUserInfo({userId: 1} as never);
  templateStore.setCollected(2001, true);
  await userStore.setUserInfo({userId: 1, name: '林夏'} as never);
  expect(templateStore.collectedShops.get(2001)).toBe(true);
  await userStore.removeUserInfo();
  expect(templateStore.collectedShops.size).toBe(0);
});

test('another mall forgets the client mall that was shown in place of the last one', async () => {
  await store.userStore.setShopAndSite(mall);
  store.templateStore.setClientMallId(94);
  await store.userStore.setShopAndSite(mall);
  expect(store.templateStore.clientMallId).toBe(94);
  await store.userStore.setShopAndSite({...mall, shopId: 89});
  expect(store.templateStore.clientMallId).toBeUndefined();
});

test('a search is remembered once, trimmed, with the kind’s own history, also after a new start', async () => {
  for (const word of [' 茶叶 ', '雨伞', '茶叶', '   ']) await store.searchStore.recordSearch(word);
  await store.searchStore.recordSearch('渠道', 'channel');
  const next = new RootStore().searchStore;
  await next.recordSearch('水杯');
  await next.initSearchHistoryByStorage('channel');
  expect(next.searchHistory.map(entry => entry.name)).toEqual(['水杯', '雨伞', '茶叶']);
  expect(next.channelSearchHistory.map(entry => entry.name)).toEqual(['渠道']);
});
