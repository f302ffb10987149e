import {renderHook} from '@testing-library/react-native';
import {runInAction} from 'mobx';
import type {ReactNode} from 'react';
import {PublicApi} from '@/api';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {usePointsMall} from './usePointsMall';

const malls = [
  {environment: 4, id: 92, type: 2},
  {environment: 4, id: 95, type: 5},
];

test.each([
  [1, 'score', {shopId: 92, type: 2}, undefined],
  [3, 'channel', {shopId: 95, type: 5}, 3151],
  [5, 'channel', {shopId: 95, type: 5}, 3151],
])(
  'in a mall of kind %d the %s mall gives goods for points',
  async (shopType, place, headers, channelMemberId) => {
    const asked = {
      score: jest.spyOn(PublicApi, 'postSearchMobileShopScoreGetCommodityList'),
      channel: jest.spyOn(PublicApi, 'postSearchMobileShopChannelGetCommodityList'),
    };
    for (const spy of Object.values(asked)) spy.mockReset().mockResolvedValue({} as never);
    const store = new RootStore();
    await store.userStore.isRestored;
    runInAction(() =>
      Object.assign(store.userStore, {
        shopAndSite: {shopType},
        allMallList: malls,
        currentMemberSuperChannel: {memberId: 3151},
      }),
    );
    const wrapper = ({children}: {children: ReactNode}) => (
      <StoreProvider store={store}>{children}</StoreProvider>
    );
    const {result} = renderHook(usePointsMall, {wrapper});
    result.current.findGoods({current: 1, pageSize: 8, min: null, max: 100});
    const body = {current: 1, pageSize: 8, min: null, max: 100, priceTypeList: [3]};
    expect(asked[place as keyof typeof asked]).toHaveBeenCalledWith(
      {...body, ...(channelMemberId && {channelMemberId})},
      {headers},
    );
  },
);
