import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {ActivityTag} from '@/api/types/marketing';
import type {OrderProduct} from '@/api/types/order';
import {dateFormat} from '@/services/dates';
import {CODE_SUCCESS} from '@/services/request';
import {
  CARRIAGE_TYPE_BUYER,
  DELIVERY_TYPE_LOGISTICS,
  DELIVERY_TYPE_NO_DELIVERY,
  DELIVERY_TYPE_SELF_PICKUP,
} from './orderConstants';
import {type PurchaseLine, tierPrice} from './purchaseList';

/** By the kind of the line, and whether it leads its set meal or exchange purchase. */
const PROMOTION_TYPES: Record<string, number | undefined> = {
  '2 true': 1,
  '2 false': 2,
  '4 true': 3,
  '4 false': 4,
};
const EXCHANGED_GOODS = 4;

const promotion = (activity: ActivityTag) => ({
  recordId: activity.recordId ?? ('' as const),
  promotionId: activity.activityId,
  name: activity.preferentialTag,
  promotionType: activity.activityType,
  belongType: activity.belongType,
  startTime: dateFormat(activity.startTime),
  expireTime: dateFormat(activity.endTime),
});

/** A line of the purchase list as the gateway takes it in an order. */
export function orderProduct(line: PurchaseLine): OrderProduct {
  const {id: skuId, unitPrice, attributeAndValueList, commodity} = line.commodityUnitPrice;
  const {logistics} = commodity;
  const {topActivityDetail, activityDetails = []} = line.goodsCartResponse ?? {};
  const activities = topActivityDetail?.activityId
    ? [topActivityDetail, ...activityDetails]
    : activityDetails;
  const deliveryType = logistics?.deliveryType ?? DELIVERY_TYPE_NO_DELIVERY;
  const isSent = deliveryType === DELIVERY_TYPE_LOGISTICS;
  const isFetched = deliveryType === DELIVERY_TYPE_SELF_PICKUP;
  const promotionType = PROMOTION_TYPES[`${line.purchaseCommodityType} ${line.isMain}`] ?? 0;
  return {
    vendorMemberId: commodity.memberId,
    vendorRoleId: commodity.memberRoleId,
    vendorMemberName: commodity.memberName ?? '',
    supplyMemberId: commodity.upperMemberId,
    supplyRoleId: commodity.upperMemberRoleId,
    supplyMemberName: commodity.upperMemberRoleName,
    productId: commodity.id,
    storeId: commodity.storeId,
    skuId,
    name: commodity.name,
    brand: commodity.brand?.name,
    unit: commodity.unitName,
    logo: commodity.mainPic,
    price: tierPrice(unitPrice, line.count),
    refPrice: line.price,
    discount: line.parameter,
    quantity: line.count,
    stock: line.stockCount,
    tax: true,
    taxRate: commodity.taxRate,
    deliveryType,
    priceType: commodity.priceType,
    category: commodity.customerCategory?.name,
    spec: (attributeAndValueList ?? [])
      .map(({customerAttribute, customerAttributeValue}) =>
        [customerAttribute.name, customerAttributeValue.value].join(':'),
      )
      .join(','),
    stockId: 0,
    cartId: line.id,
    promotions: activities.map(promotion),
    promotionType,
    parentSkuId: promotionType === EXCHANGED_GOODS ? Number(line.setMealId) : null,
    groupNo: (line.purchaseCommodityType === 2 && line.setMealId) || '',
    address: '',
    receiver: '',
    phone: '',
    logisticsTemplateId: (isSent && logistics.templateId) || '',
    freightType: logistics?.carriageType,
    weight: isSent ? String(logistics.weight ?? '') : '',
    addressId: (isFetched && logistics.sendAddress) || '',
    crossBorder: commodity.isCrossBorder ?? false,
  };
}

/** The goods whose freight the buyer pays by the vendor's template. */
const freightGoods = (lines: PurchaseLine[]) =>
  lines.flatMap(({count, price, commodityUnitPrice: {commodity}}) => {
    const {deliveryType, carriageType, useTemplate, templateId, weight} = commodity.logistics ?? {};
    const isCharged = deliveryType === DELIVERY_TYPE_LOGISTICS && carriageType === CARRIAGE_TYPE_BUYER;
    if (!isCharged || !useTemplate || !templateId) return [];
    const {memberId, memberRoleId: roleId} = commodity;
    return [{memberId, roleId, refPrice: price, templateId, weight: weight ?? 0, count}];
  });

/** The freight to an address; null when the gateway does not tell it. */
export async function freightOf(
  lines: PurchaseLine[],
  address: AddressRecord | null,
): Promise<number | null> {
  const productFreightDetailList = freightGoods(lines);
  if (!address?.id || !productFreightDetailList.length) return 0;
  const body = {receiverAddressId: address.id, productFreightDetailList};
  const reply = await PublicApi.postOrderBuyerProductFreeFreight(body).catch(() => null);
  return reply?.code === CODE_SUCCESS ? Number(reply.data) : null;
}

/** Adds where the buyer fetches the goods. Each address is asked for once. */
export async function withPickupAddresses(products: OrderProduct[]): Promise<OrderProduct[]> {
  const ids = [...new Set(products.flatMap(({addressId}) => addressId || []))];
  const replies = await Promise.all(
    ids.map(id => PublicApi.getLogisticsShipperAddressGet({id}).catch(() => null)),
  );
  return products.map(product => {
    const place = product.addressId && replies[ids.indexOf(product.addressId)]?.data;
    if (!place) return product;
    const address = [place.provinceName, place.cityName, place.districtName, place.address].join('');
    return {...product, address, receiver: place.shipperName, phone: place.phone};
  });
}
