import type {AddressRecord, PickupPoint} from '@/api/types/address';
import type {Mall} from '@/api/types/mall';
import type {LoginResult} from '@/api/types/member';
import type {PointsOrderRequest} from '@/api/types/order';
import {ENVIRONMENT} from '@/services/constants';
import {multiplyMoney} from '@/services/money';
import {
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_LOGISTICS_AND_SELF,
  DELIVERY_TYPE_SELF_PICKUP,
} from '@/services/order/constants';
import {
  canReach,
  type Delivered,
  type DeliveryTypeChoice,
  isFetched,
  isSent,
  placeText,
} from '@/services/order/delivery';
import type {TextId} from '@/services/text';
import type {PointsOrderData} from '../routes';

/** An order for points as its page has prepared it. */
export type PreparedPointsOrder = {
  data: PointsOrderData;
  address: Partial<AddressRecord> | null;
  /** How the buyer wants the goods, where he has said so. */
  choice?: DeliveryTypeChoice;
  /** Where goods lie that can only be fetched. */
  pickup?: Partial<PickupPoint>;
  /** The points mall that sells the goods. */
  mall?: Pick<Mall, 'id' | 'type' | 'name'>;
  user: Pick<LoginResult, 'name' | 'phone'> | null;
};

export const pointsTotal = ({commodity: {skuItem}}: PointsOrderData) =>
  multiplyMoney(skuItem.showPrice, skuItem.count);

/** The place that the page shows to a buyer who fetches the goods. */
const placeOf = ({choice, pickup}: PreparedPointsOrder) =>
  choice?.logisticsMessage.id ? choice.logisticsMessage : pickup;

/** What says how the goods are delivered; the kind that the order was opened with counts. */
export const deliveredOf = ({commodity}: PointsOrderData): Delivered => ({
  ...commodity,
  logistics: {...commodity.logistics, deliveryType: commodity.deliveryType},
});

/** Why the goods can't be sent or fetched as the order stands. Who fetches them needs no address. */
export function deliveryObstacle(order: PreparedPointsOrder): TextId | null {
  const {data, address, choice} = order;
  const goods = deliveredOf(data);
  if (isSent(goods, choice) && !address?.id) return 'confirmOrder.rectiving-address';
  const pickup = placeOf(order);
  const reaches =
    isFetched(goods, choice) && !address?.id ? Boolean(pickup) : canReach(goods, {address, choice, pickup});
  return reaches ? null : 'confirmOrder.out-of-area';
}

function consigneeOf(address: PreparedPointsOrder['address']): PointsOrderRequest['consignee'] {
  if (!address?.id) return null;
  return {
    consigneeId: address.id,
    consignee: address.receiverName ?? '',
    provinceCode: address.provinceCode ?? '',
    cityCode: address.cityCode ?? '',
    districtCode: address.districtCode ?? '',
    address: address.address ?? '',
    posttalCode: address.postalCode,
    phone: address.phone ?? '',
    countryCode: '+86',
  };
}

/** What the gateway is sent for the order. */
export function pointsOrderBody(order: PreparedPointsOrder): PointsOrderRequest {
  const {data, address, choice, mall, user} = order;
  const {commodity, supplyMembersId, supplyMembersRoleId, supplyMembersName = ''} = data;
  const {skuItem, logistics, deliveryType: kind} = commodity;
  const goods = deliveredOf(data);
  const place = isFetched(goods, choice) ? placeOf(order) : undefined;
  const isToSend = isSent(goods, choice);
  const isOpen = kind === DELIVERY_TYPE_LOGISTICS_AND_SELF;
  return {
    storeId: place?.storeId ?? null,
    vendorMemberId: supplyMembersId,
    vendorRoleId: supplyMembersRoleId,
    vendorMemberName: supplyMembersName,
    shopType: mall?.type,
    shopId: mall?.id,
    shopName: mall?.name,
    shopEnvironment: ENVIRONMENT.APP,
    hasInvoice: false,
    ...((isOpen || isToSend) && {consignee: consigneeOf(address)}),
    product: {
      productId: commodity.commodityId,
      skuId: skuItem.skuid,
      name: commodity.commodityName,
      category: commodity.category,
      brand: commodity.brand,
      logo: commodity.commodityLogo,
      spec: skuItem.attributeName,
      price: skuItem.showPrice,
      quantity: skuItem.count,
      unit: commodity.unit,
      deliveryType: isOpen ? (isToSend ? DELIVERY_TYPE_LOGISTICS : DELIVERY_TYPE_SELF_PICKUP) : kind,
      ...(isToSend
        ? {weight: logistics?.weight, logisticsTemplateId: logistics?.templateId}
        : {
            address: place ? placeText(place) : '',
            receiver: user?.name,
            phone: user?.phone,
          }),
    },
  };
}
