import type {VendorProducts} from '../../src/api/types/order';
import {pointsForOrder} from '../data/orderOffers';
import {deliveryDatesOf, freightTo, paymentOf, pickupPlaceById, pickupPlaces} from '../data/orderTerms';
import {skuById} from '../data/skus';
import {get, memberGet, memberPost, Refusal} from '../route';
import {addressBook} from '../state/addresses';
import {usableCoupons} from '../state/coupons';
import {pointsAccountOf} from '../state/pointsAccounts';

const VENDOR = {vendorMemberId: 'id', vendorRoleId: 'id'} as const;

export const checkoutRoutes = [
  memberPost('/order/mobile/create/payment/find', {shopId: 'id', vendors: 'list'}, ({vendors}) => {
    const skus = (vendors as VendorProducts[])
      .flatMap(({products}) => products)
      .map(({skuId}) => skuById(Number(skuId)));
    if (!skus.length || skus.includes(undefined)) throw new Refusal('商品不存在');
    return paymentOf(skus.flatMap(sku => sku ?? []));
  }),
  memberPost(
    '/marketing/mobile/coupon/list/by/order',
    {shopId: 'id', goodsList: 'list', orderAmount: 'any'},
    ({goodsList, orderAmount}, call) =>
      usableCoupons(
        goodsList.flatMap(({skuIdList}) => skuIdList as number[]),
        Number(orderAmount),
        call,
      ),
  ),
  memberPost('/order/mobile/create/lrc/list', {itemList: 'list'}, ({itemList}, call) =>
    pointsForOrder(
      itemList as Parameters<typeof pointsForOrder>[0],
      memberId => pointsAccountOf(memberId, call).points,
    ),
  ),
  memberPost(
    '/order/buyer/product/free/freight',
    {receiverAddressId: 'id?', productFreightDetailList: 'list'},
    ({receiverAddressId, productFreightDetailList}, call) => {
      const address = addressBook(call).find(({id}) => id === receiverAddressId);
      if (receiverAddressId && !address) throw new Refusal('收货地址不存在，请重新选择');
      return freightTo(address?.provinceCode, productFreightDetailList as Parameters<typeof freightTo>[1]);
    },
  ),
  memberGet('/order/mobile/create/find/delivery/date', {...VENDOR, shopId: 'id?'}, ({vendorMemberId}) =>
    deliveryDatesOf(vendorMemberId),
  ),
  get('/logistics/shipperAddress/get', {id: 'id'}, ({id}) => {
    const place = pickupPlaceById(id);
    if (!place) throw new Refusal('自提地址不存在');
    return place;
  }),
  memberGet(
    '/logistics/mobile/shipperAddress/store/list',
    {...VENDOR, receiveId: 'id?'},
    ({vendorMemberId, receiveId}, call) => {
      const address = addressBook(call).find(({id}) => id === receiveId);
      // Nobody fetches his goods in another province.
      const isNear = ({provinceCode}: {provinceCode: string}) =>
        !address || provinceCode === address.provinceCode;
      return pickupPlaces(vendorMemberId).filter(isNear);
    },
  ),
];
