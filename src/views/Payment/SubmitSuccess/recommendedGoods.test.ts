import {PublicApi} from '@/api';
import {recommendedGoods} from './recommendedGoods';

test.each([
  ['a merchant', {shopType: 1, property: 3}, false, 'SelfGet', {memberId: 31}, '1'],
  ['a channel', {shopType: 3, property: 1}, false, 'ChannelGet', {channelMemberId: 41}, '3'],
  ['a channel, for points', {shopType: 3, property: 1}, true, 'ChannelGet', {channelMemberId: 41}, '5'],
  ['a mall for consumers, for points', {shopType: 1, property: 2}, true, 'ScoreGet', {}, '2'],
] as const)(
  'who has ordered from %s sees more of what it sells',
  (_name, mall, isForPoints, list, owner, type) => {
    const ask = jest
      .spyOn(PublicApi, `postSearchMobileShop${list}CommodityList`)
      .mockResolvedValue({code: 1000, message: '', data: {data: [], totalCount: 0}});
    const place = {
      shopAndSite: mall,
      currentSelfMallInfo: {memberId: 31},
      currentMemberSuperChannel: {memberId: 41},
    };
    recommendedGoods(place as never, isForPoints);
    expect(ask).toHaveBeenCalledWith(expect.objectContaining(owner), {headers: {type}});
    ask.mockRestore();
  },
);
