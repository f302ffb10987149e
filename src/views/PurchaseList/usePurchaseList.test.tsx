import {NavigationContext} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import type {OrderLinesByShop} from '@/services/order/lines';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {usePurchaseList} from './usePurchaseList';

const commodity = {id: 1, memberId: 7, memberRoleId: 1, storeId: 700};
const row = {id: 1, count: 1, stockCount: 9, isPublish: true, commodityUnitPrice: {id: 10, commodity}};

const listeners = new Map<string, () => void>();
let isFocused = true;
const page = {
  isFocused: () => isFocused,
  addListener: (event: string, listener: () => void) => {
    listeners.set(event, listener);
    return () => listeners.delete(event);
  },
};
const turnTo = (isInView: boolean) =>
  act(async () => {
    isFocused = isInView;
    listeners.get(isInView ? 'focus' : 'blur')?.();
  });

/** The purchase list of a member who is in a mall of that kind. */
async function open(shopType: number) {
  const store = new RootStore();
  await store.userStore.isRestored;
  jest.spyOn(PublicApi, 'postTemplateMobileShopMobileAll').mockResolvedValue({code: 1000, data: []} as never);
  await store.userStore.setShopAndSite({shopId: 88, shopName: '商城', shopType});
  await store.userStore.setUserInfo({userId: 1} as LoginResult);
  const wrapper = ({children}: {children: ReactNode}) => (
    <StoreProvider store={store}>
      <NavigationContext.Provider value={page as never}>{children}</NavigationContext.Provider>
    </StoreProvider>
  );
  return {store, ...renderHook(() => usePurchaseList(undefined), {wrapper})};
}

test('behind another page a late list leaves the order alone that begins there', async () => {
  let answer: (reply: never) => void = () => {};
  const ask = jest.spyOn(PublicApi, 'getSearchMobileShopPurchaseGetPurchaseList').mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const {store, result} = await open(1);
  await turnTo(false);
  const boughtAtOnce: OrderLinesByShop = {shopId_8: []};
  store.purchaseOrderStore.setShopMessageStore(boughtAtOnce);
  await act(async () => answer({code: 1000, data: [row]} as never));
  expect(result.current.list.isEmpty).toBe(false);
  expect(store.purchaseOrderStore.shopMessageStore).toBe(boughtAtOnce);

  await turnTo(true);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(store.purchaseOrderStore.shopMessageStore).toEqual({shopId_7: []});
});

test('a member without a channel has an empty list there; it is asked for as soon as he has one', async () => {
  const ask = jest
    .spyOn(PublicApi, 'getSearchShopPurchaseChannelGetPurchaseList')
    .mockResolvedValue({code: 1000, data: [row]} as never);
  const {store, result, rerender} = await open(3);
  await act(async () => {});
  expect(result.current.list).toMatchObject({phase: 'ready', isEmpty: true});
  await act(() => store.userStore.updateCurrMemberSuperiorChannel({memberId: 3151, roleId: 2} as never));
  await act(async () => rerender(undefined));
  expect(ask.mock.calls.map(([query]) => query)).toEqual([
    {channelMemberId: '3151', channelMemberRoleId: '2'},
  ]);
  expect(result.current.list.isEmpty).toBe(false);
});
