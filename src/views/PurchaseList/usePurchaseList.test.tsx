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

test('behind another page a late list leaves the order alone that begins there', async () => {
  const store = new RootStore();
  await store.userStore.isRestored;
  jest.spyOn(PublicApi, 'postTemplateMobileShopMobileAll').mockResolvedValue({code: 1000, data: []} as never);
  await store.userStore.setShopAndSite({shopId: 88, shopName: '商城', shopType: 1});
  await store.userStore.setUserInfo({userId: 1} as LoginResult);
  let answer: (reply: never) => void = () => {};
  const ask = jest.spyOn(PublicApi, 'getSearchMobileShopPurchaseGetPurchaseList').mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const wrapper = ({children}: {children: ReactNode}) => (
    <StoreProvider store={store}>
      <NavigationContext.Provider value={page as never}>{children}</NavigationContext.Provider>
    </StoreProvider>
  );
  const {result} = renderHook(() => usePurchaseList(undefined), {wrapper});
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
