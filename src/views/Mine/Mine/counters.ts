import {PublicApi} from '@/api';
import {type ApiReply, CODE_SUCCESS} from '@/services/request';
import type {TextId} from '@/services/text';
import {isWithinChannel, SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_CUSTOMER} from '@/stores/shopTypes';
import type {UserStore} from '@/stores/userStore';

/** What is asked about: the mall, and the channel that the member buys through. */
type Place = Pick<UserStore, 'shopAndSite' | 'currentMemberSuperChannel'>;

type Counter = {
  title: TextId;
  opens: 'Collection' | 'Footprint' | 'Coupon' | 'CardBag';
  count: (place: Place) => Promise<number | undefined>;
};

async function read<Data>(asked: Promise<ApiReply<Data>>, countOf: (data: Data) => number) {
  const {code, data} = await asked;
  return code === CODE_SUCCESS && data ? Number(countOf(data)) || 0 : undefined;
}
const PAGE = {current: '1', pageSize: '10'};
const total = ({totalCount}: {totalCount: number}) => totalCount;

const COLLECTION: Counter = {
  title: 'mine.word.productCollect',
  opens: 'Collection',
  count: ({shopAndSite, currentMemberSuperChannel}) =>
    read(
      isWithinChannel(shopAndSite?.shopType)
        ? PublicApi.getSearchMobileShopCommodityCollectChannelGetCommodityCollectList({
            current: '1',
            pageSize: '1',
            channelMemberId: currentMemberSuperChannel?.memberId,
          })
        : PublicApi.getSearchMobileShopCommodityCollectGetCommodityCollectList(PAGE),
      total,
    ),
};
const FOOTPRINT: Counter = {
  title: 'mine.word.footprint',
  opens: 'Footprint',
  count: () => read(PublicApi.getSearchMobileShopBrowseRecordGetBrowseRecordList(PAGE), total),
};
const COUPONS: Counter = {
  title: 'mine.word.coupon',
  opens: 'Coupon',
  count: ({shopAndSite}) =>
    read(
      PublicApi.getMarketingMobileCouponDetailCount({
        memberId: '',
        roleId: '',
        shopId: String(shopAndSite?.shopId ?? ''),
      }),
      ({receiveCount}) => receiveCount,
    ),
};
const CARDS: Counter = {
  title: 'mine.word.cardPackage',
  opens: 'CardBag',
  count: () => read(PublicApi.getMemberMobileInfoMinePage(PAGE), total),
};

/** What a mall counts for its members. Self-operated ones know no cards. */
export const countersOf = (property: number = SHOP_PROPERTY_BUSINESS) =>
  [SHOP_PROPERTY_BUSINESS, SHOP_PROPERTY_CUSTOMER].includes(property)
    ? [COLLECTION, FOOTPRINT, COUPONS, CARDS]
    : [COLLECTION, FOOTPRINT, COUPONS];
