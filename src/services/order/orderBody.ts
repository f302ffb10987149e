import type {AddressRecord} from '@/api/types/address';
import type {InvoiceTitle} from '@/api/types/invoice';
import type {OrderCreateRequest, OrderProduct, PayWay, PointsDeductionRow} from '@/api/types/order';
import {dateFormat} from '@/services/dates';
import {
  SHOP_PROPERTY_BUSINESS_SELF_SUPPORT,
  SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT,
  type ShopAndSiteRecord,
} from '@/stores/shopTypes';
import type {Amounts} from './amounts';
import {type ChosenCoupon, sortCoupons} from './coupons';
import {type DeliveryTypeChoice, deliveryKindOf, isFetched, isSent} from './delivery';
import {
  earnedGifts,
  fnGetPriceAndAction,
  fnGetSkuId,
  isLeading,
  isSecondary,
  type LadderGoods,
  type LeadingActivity,
  type OrderLine,
  type OrderLinesByShop,
  specOf,
} from './lines';

export type Mall = Pick<ShopAndSiteRecord, 'shopId' | 'shopType' | 'shopName' | 'shopLogo' | 'property'>;

/** The operator of a self-operated mall sells all its goods. */
export const vendorNameOf = (mall: Mall | null, memberName = '') =>
  mall?.property === SHOP_PROPERTY_BUSINESS_SELF_SUPPORT ||
  mall?.property === SHOP_PROPERTY_CUSTOMER_SELF_SUPPORT
    ? mall.shopName
    : memberName;

const promotionOf = (activity: LeadingActivity) => ({
  recordId: activity.recordId ?? ('' as const),
  promotionId: Number(activity.activityId),
  name: activity.preferentialTag ?? '',
  promotionType: Number(activity.activityType),
  belongType: Number(activity.belongType),
  startTime: activity.startTime ? dateFormat(activity.startTime) : '',
  expireTime: activity.endTime ? dateFormat(activity.endTime) : '',
});

const EXCHANGED_GOODS = 4;

/** 1 and 2: leading and other goods of a set meal; 3 and 4: of an exchange purchase; 0: anything else. */
function promotionTypeOf(line: Pick<OrderLine, 'isMain' | 'purchaseCommodityType'>): number {
  const first = {2: 1, 4: 3}[Number(line.purchaseCommodityType)];
  if (!first) return 0;
  return isLeading(line) ? first : isSecondary(line) ? first + 1 : 0;
}

/** How a line travels, in the gateway's fields. */
function deliveryOf(line: OrderLine, choice?: DeliveryTypeChoice) {
  const {logistics} = line;
  const nothing = {addressId: '', logisticsTemplateId: '', weight: ''} as const;
  if (isSent(line, choice)) {
    const {templateId, weight = ''} = logistics ?? {};
    return {...nothing, logisticsTemplateId: templateId ?? ('' as const), weight: String(weight)};
  }
  if (!isFetched(line, choice)) return nothing;
  const {id, phone = '', fullAddress = ''} = choice?.logisticsMessage ?? {};
  return id
    ? {...nothing, addressId: id, phone, address: fullAddress}
    : {...nothing, addressId: logistics?.sendAddress ?? ('' as const)};
}

/** A line as the gateway takes it in an order. */
export function orderProduct(line: OrderLine, mall: Mall | null, choice?: DeliveryTypeChoice): OrderProduct {
  const {topActivityDetail, activityDetails = [], newPrice = 0} = line;
  const activities = topActivityDetail?.activityId
    ? [topActivityDetail, ...activityDetails]
    : activityDetails;
  const promotionType = promotionTypeOf(line);
  return {
    vendorMemberId: line.memberId,
    vendorRoleId: line.memberRoleId,
    vendorMemberName: vendorNameOf(mall, line.memberName),
    supplyMemberId: line.upperMemberId,
    supplyRoleId: line.upperMemberRoleId,
    supplyMemberName: line.upperMemberRoleName,
    productId: Number(line.commodityId),
    storeId: line.storeId,
    skuId: fnGetSkuId(line.skuId),
    name: line.name ?? '',
    brand: line.brand?.name,
    unit: line.unitName ?? '',
    logo: line.commodityLogo ?? '',
    price: newPrice,
    refPrice: line.isInquiry ? newPrice : line.handPrice || line.estimatePrice || newPrice,
    discount: line.parameter,
    quantity: line.count,
    stock: line.stockCount,
    tax: true,
    taxRate: line.taxRate,
    deliveryType: deliveryKindOf(line),
    priceType: Number(line.priceType),
    category: line.customerCategory?.name,
    spec: specOf(line.commoditySku ?? []),
    stockId: 0,
    cartId: line.id ?? 0,
    promotions: activities.map(promotionOf),
    promotionType,
    parentSkuId: promotionType === EXCHANGED_GOODS ? fnGetSkuId(line.parentSkuId) : null,
    groupNo: (line.purchaseCommodityType === 2 && line.setMealId) || '',
    address: '',
    receiver: '',
    phone: '',
    freightType: line.logistics?.carriageType,
    crossBorder: line.isCrossBorder ?? false,
    ...deliveryOf(line, choice),
  };
}

/** A gift as the gateway takes it in an order. */
function giftProduct(gift: LadderGoods, line: OrderLine, mall: Mall | null): OrderProduct {
  const count = Number(gift.num) || 1;
  const {deliveryType = 3, templateId, weight, sendAddress, carriageType} = gift.logistics ?? {};
  return {
    vendorMemberId: gift.memberId ?? line.memberId,
    vendorRoleId: gift.memberRoleId ?? line.memberRoleId,
    vendorMemberName: vendorNameOf(mall, gift.memberName),
    supplyMemberId: gift.upperMemberId,
    supplyRoleId: gift.upperMemberRoleId,
    supplyMemberName: gift.upperMemberRoleName,
    productId: Number(gift.productId),
    skuId: fnGetSkuId(gift.skuId),
    name: gift.productName ?? '',
    brand: gift.brand,
    unit: gift.unit || gift.unitName || '',
    logo: gift.productImgUrl ?? '',
    price: gift.price || gift.newPrice || fnGetPriceAndAction(gift.unitPrice, count).newPrice,
    refPrice: gift.swapPrice ?? 0,
    discount: gift.parameter,
    quantity: count,
    tax: Boolean(gift.taxRate),
    taxRate: gift.taxRate,
    deliveryType,
    priceType: Number(gift.priceType),
    category: gift.category || gift.customerCategoryName,
    spec: gift.attribute ?? '',
    promotionType: promotionTypeOf(gift),
    parentSkuId: Number(gift.parentSkuId) || null,
    groupNo: (gift.isMain && gift.setMealId) || '',
    addressId: (deliveryType === 2 && sendAddress) || '',
    logisticsTemplateId: (deliveryType === 1 && templateId) || '',
    weight: deliveryType === 1 ? String(weight ?? '') : '',
    freightType: carriageType,
    crossBorder: gift.isCrossBorder ?? line.isCrossBorder ?? false,
  };
}

const consigneeOf = (address: Partial<AddressRecord> | null): OrderCreateRequest['consignee'] =>
  address?.id
    ? {
        consigneeId: address.id,
        consignee: address.receiverName ?? '',
        provinceCode: address.provinceCode ?? '',
        cityCode: address.cityCode ?? '',
        districtCode: address.districtCode ?? '',
        streetCode: address.streetCode,
        address: address.address ?? '',
        postalCode: address.postalCode,
        countryCode: 86,
        phone: address.phone ?? '',
        telephone: address.tel,
        defaultConsignee: address.isDefault ?? 0,
      }
    : null;

const invoiceOf = (invoice: InvoiceTitle | null): OrderCreateRequest['invoice'] =>
  invoice?.id
    ? {
        invoiceId: invoice.id,
        invoiceKind: invoice.kind,
        invoiceType: invoice.type,
        title: invoice.invoiceTitle,
        taxNo: invoice.taxNo,
        bank: invoice.bankOfDeposit,
        account: invoice.account,
        address: invoice.address,
        phone: invoice.tel,
        defaultInvoice: invoice.isDefault,
      }
    : null;

/** "2024-05-03 09:00-12:00", or the moment alone. */
function deliverTimeOf({delivery}: OrderLine): string | null {
  if (!delivery) return null;
  const {selectData, startTime, endTime} = delivery;
  if (!startTime || !endTime) return dateFormat(selectData, 'YYYY-MM-DD HH:mm');
  return `${dateFormat(selectData, 'YYYY-MM-DD')} ${startTime}-${endTime}`;
}

const deliverTimesOf = (lines: OrderLinesByShop) =>
  Object.values(lines).flatMap(([line]) =>
    line && (line.delivery || line.remark)
      ? {
          vendorMemberId: line.memberId,
          vendorRoleId: line.memberRoleId,
          deliverTime: deliverTimeOf(line),
          remark: line.remark,
        }
      : [],
  );

const couponOf = (coupon: ChosenCoupon): OrderCreateRequest['coupons'][number] => ({
  vendorMemberId: coupon.memberId,
  vendorRoleId: coupon.roleId,
  ...(coupon.selectSkuId && {skuId: coupon.selectSkuId}),
  couponId: coupon.id,
  name: coupon.name,
  couponType: coupon.type,
  belongType: coupon.belongType,
  amount: coupon.denomination,
  startTime: coupon.validTimeStart ? dateFormat(coupon.validTimeStart) : '',
  expireTime: coupon.validTimeEnd ? dateFormat(coupon.validTimeEnd) : '',
});

const deductionOf = (row: PointsDeductionRow): OrderCreateRequest['deductions'][number] => ({
  vendorMemberId: row.vendorMemberId,
  vendorRoleId: row.vendorRoleId,
  vendorName: row.vendorName,
  relType: row.relType,
  usedPoint: row.enablePoint,
  amount: row.enableDeductionAmount,
  deductionRate: row.deductionRate,
});

/** All that the buyer has decided at checkout. */
export type PreparedOrder = {
  lines: OrderLinesByShop;
  mall: Mall | null;
  amounts: Amounts;
  address: Partial<AddressRecord> | null;
  invoice: InvoiceTitle | null;
  payWay: Pick<PayWay, 'payType' | 'payChannel'> | null;
  coupons: ChosenCoupon[];
  deductions: PointsDeductionRow[];
  /** How each vendor's goods reach the buyer, by the vendor's key. */
  deliveries: Record<string, DeliveryTypeChoice | undefined>;
};

/** Which of the gateway's three ways creates the order. */
export type OrderRoad = 'Buyer' | 'Group' | 'B2b';

export function orderRoadOf(lines: OrderLinesByShop): OrderRoad {
  const first = Object.values(lines).flatMap(([line]) => line ?? []);
  if (first.some(({quoteId}) => quoteId)) return 'B2b';
  return first.some(({isGroupPurchasing}) => isGroupPurchasing) ? 'Group' : 'Buyer';
}

/** The vendor and store that an order is known by later. */
export function orderVendorOf(lines: OrderLinesByShop) {
  const line = Object.values(lines).flat()[0];
  return {vendorMemberId: line?.memberId, vendorRoleId: line?.memberRoleId, storeId: line?.storeId};
}

/** The body that creates an order. */
export function orderBody(order: PreparedOrder): OrderCreateRequest {
  const {lines, mall, amounts, payWay, deliveries} = order;
  const products = Object.entries(lines).flatMap(([key, shop]) =>
    shop.flatMap(line => [
      ...(line.giveList?.length ? earnedGifts(line) : []).map(gift => giftProduct(gift, line, mall)),
      orderProduct(line, mall, deliveries[key]),
    ]),
  );
  const all = Object.values(lines).flat();
  const quoted = all.find(({quoteId}) => quoteId);
  const places = Object.entries(lines).flatMap(([key, shop]) => {
    const choice = deliveries[key];
    const isUsed = shop.some(line => isFetched(line, choice));
    return (isUsed && choice?.logisticsMessage.storeId) || [];
  });
  return {
    quoteId: quoted?.quoteId ?? '',
    quoteNo: quoted?.quoteNo ?? '',
    vendorMemberId: quoted?.memberId ?? '',
    vendorRoleId: quoted?.memberRoleId ?? '',
    vendorMemberName: quoted ? vendorNameOf(mall, quoted.memberName) : '',
    shopId: Number(mall?.shopId),
    shopType: Number(mall?.shopType),
    shopName: mall?.shopName ?? '',
    shopEnvironment: 4,
    payType: payWay?.payType ?? 0,
    payChannel: payWay?.payChannel ?? 0,
    freight: amounts.freight,
    taxes: amounts.tax ?? 0,
    promotionAmount: amounts.promotion,
    couponAmount: amounts.coupon,
    totalAmount: amounts.total,
    consignee: consigneeOf(order.address),
    invoice: invoiceOf(order.invoice),
    storeId: places[0] ?? '',
    products,
    deliverTimes: deliverTimesOf(lines),
    coupons: sortCoupons(order.coupons).map(couponOf),
    deductions: order.deductions.map(deductionOf),
  };
}
