import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import type {LoginResult} from '@/api/types/member';
import {rootStore} from '@/stores';
import {useCounts} from './useCounts';

const {userStore} = rootStore;
const page = (totalCount: number) => ({code: 1000, message: '', data: {data: [], totalCount}});
const collected = jest
  .spyOn(PublicApi, 'getSearchMobileShopCommodityCollectGetCommodityCollectList')
  .mockResolvedValue(page(3));
const ofChannel = jest
  .spyOn(PublicApi, 'getSearchMobileShopCommodityCollectChannelGetCommodityCollectList')
  .mockResolvedValue(page(4));
const visited = jest
  .spyOn(PublicApi, 'getSearchMobileShopBrowseRecordGetBrowseRecordList')
  .mockResolvedValue(page(12));
jest
  .spyOn(PublicApi, 'getMarketingMobileCouponDetailCount')
  .mockResolvedValue({code: 1000, message: '', data: {receiveCount: 5}});
jest.spyOn(PublicApi, 'getMemberMobileInfoMinePage').mockResolvedValue(page(1));

async function show(mall: {shopType: number; property: number}) {
  await userStore.setShopAndSite({id: 1, shopId: mall.shopType, shopName: '', self: 0, siteId: 1, ...mall});
  await userStore.setUserInfo({userId: 1} as LoginResult);
  const {result} = renderHook(useCounts);
  await act(async () => {});
  return result;
}
const numbers = (result: {current: ReturnType<typeof useCounts>}) =>
  result.current.counts.map(({number}) => number);

test('a counter that fails keeps its number, and the others are renewed', async () => {
  const result = await show({shopType: 1, property: 1});
  expect(numbers(result)).toEqual([3, 12, 5, 1]);
  visited.mockRejectedValueOnce({status: 3000});
  collected.mockResolvedValueOnce(page(2));
  await act(result.current.reload);
  expect(numbers(result)).toEqual([2, 12, 5, 1]);
});

test('a channel counts what is collected there; a self-operated mall knows no cards', async () => {
  userStore.updateCurrMemberSuperiorChannel({memberId: 3151} as never);
  expect(numbers(await show({shopType: 3, property: 1}))).toEqual([4, 12, 5, 1]);
  expect(ofChannel).toHaveBeenCalledWith({current: '1', pageSize: '1', channelMemberId: 3151});
  expect(numbers(await show({shopType: 1, property: 3}))).toEqual([3, 12, 5]);
});
