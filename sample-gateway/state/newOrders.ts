import type {OrderCreateRequest, OrderCreateResult, OrderProduct} from '../../src/api/types/order';
import {areasWithin} from '../data/districts';
import {orderLine} from '../data/orders';
import {freightTo, paymentOf, pickupPlaceById} from '../data/orderTerms';
import {giftLadders} from '../data/promotions';
import {shopRecord, shops} from '../data/shops';
import {logisticsOf, type Sku, skuById} from '../data/skus';
import {type MemberCall, Refusal} from '../route';
import {spendCoupons, usableCoupons} from './coupons';
import {enterGroup, groupRecord} from './groups';
import {isThrough, quotationOf} from './inquiries';
import {addOrder, completeGroup, type NewOrder} from './orders';
import {pointsAccountOf} from './pointsAccounts';
import {partsOf, priceLines} from './prices';
import {removeLines} from './purchaseList';
import {changePoints} from './standings';
import {CHANNELS} from './trades';
import {sharesOf, splitByVendor, type VendorAmounts} from './vendorAmounts';

type Road = 'buyer' | 'group' | 'b2b';
type Bought = {product: OrderProduct; sku: Sku; isGift: boolean};

const cents = (amount: number | string) => Math.round(Number(amount) * 100);
const yuan = (amount: number) => (amount / 100).toFixed(2);
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

const SET_MEAL = 1;
const SET_MEAL_PART = 2;
const GROUP_PURCHASE = 9;

/** Gifts come without a place in the purchase list. */
function readProduct(product: OrderProduct): Bought {
  const sku = skuById(Number(product.skuId));
  if (!sku || sku.goods.id !== Number(product.productId)) throw new Refusal(`商品 ${product.name} 不存在`);
  return {product, sku, isGift: product.cartId === undefined};
}

/** Each line must cost what the marketing service says now, in a quantity that can be had. */
function checkPrices(bought: Bought[], joinGroup: boolean) {
  const lines = bought.filter(({product}) => product.promotionType !== SET_MEAL_PART);
  const prices = priceLines(
    lines.map(({product}) => ({
      productId: product.productId,
      skuId: product.skuId,
      quantity: product.quantity,
      commodityType: product.priceType,
      parentSkuId: product.parentSkuId ?? '',
      upperMemberId: product.vendorMemberId,
      upperRoleId: product.vendorRoleId,
      groupNo: product.groupNo,
      joinGroup,
      notJoinList: [],
      purchaseId: product.cartId ?? 0,
    })),
  );
  for (const [index, {product, sku}] of lines.entries()) {
    const {enableQuantity, groupHandPrice, handPrice, basePrice} = prices[index];
    if (enableQuantity === 0) throw new Refusal(`${product.name} 已售罄或已下架`);
    if (enableQuantity !== undefined)
      throw new Refusal(`${product.name} 最多可购买${enableQuantity}${sku.goods.unitName}`);
    const price = groupHandPrice || handPrice || basePrice || 0;
    if (cents(price) !== cents(product.refPrice))
      throw new Refusal(`${product.name} 的价格已变动，请重新确认`);
  }
}

/** An order from a quotation costs what the supplier has offered, once that was accepted. */
function checkQuoted(bought: Bought[], quotationId: number, call: MemberCall) {
  const quotation = quotationOf(quotationId, call);
  if (!isThrough(quotation)) throw new Refusal('报价单还未确认');
  for (const {product, sku} of bought) {
    const offer = quotation.products.find(({productId}) => productId === sku.id);
    if (!offer || cents(offer.price) !== cents(product.refPrice))
      throw new Refusal(`${product.name} 与报价单不符`);
  }
}

function checkGifts(bought: Bought[]) {
  const earned = bought.flatMap(({sku, isGift}) => (isGift ? [] : giftLadders(sku.goods.id)));
  const allowed = earned.flatMap(({list}) => list.map(({productId}) => productId));
  const stranger = bought.find(({isGift, sku}) => isGift && !allowed.includes(sku.goods.id));
  if (stranger) throw new Refusal(`${stranger.product.name} 不是活动赠品`);
}

const costOf = ({product, isGift}: Bought) =>
  isGift || product.promotionType === SET_MEAL_PART ? 0 : cents(product.refPrice * product.quantity);
const listedCostOf = ({product, isGift}: Bought) => (isGift ? 0 : cents(product.price * product.quantity));

/** What one piece costs. The main goods of a set meal come with its whole price, of which the others have their parts. */
function priceIn(bought: Bought[], {product}: Bought): number {
  if (product.promotionType !== SET_MEAL) return product.refPrice;
  const others = bought.filter(
    other => other.product.promotionType === SET_MEAL_PART && other.product.groupNo === product.groupNo,
  );
  const partOfOthers = sum(others.map(({product}) => cents(product.refPrice * product.quantity)));
  return product.refPrice - partOfOthers / product.quantity / 100;
}

/** The carriage as the freight service reckons it for what is sent at the buyer's cost. */
function freightFor(bought: Bought[], provinceCode?: string) {
  const sent = bought.flatMap(({product, sku, isGift}) => {
    const {templateId, weight, carriageType} = logisticsOf(sku.goods);
    if (isGift || product.deliveryType !== 1 || carriageType !== 2 || !templateId) return [];
    const {vendorMemberId: memberId, refPrice, quantity: count} = product;
    return {memberId, templateId, refPrice, weight, count};
  });
  return cents(freightTo(provinceCode, sent));
}

function checkCoupons({coupons}: OrderCreateRequest, bought: Bought[], call: MemberCall) {
  const usable = usableCoupons(
    bought.map(({sku}) => sku.id),
    sum(bought.map(costOf)) / 100,
    call,
  );
  for (const {couponId, name, amount} of coupons) {
    const coupon = usable.find(({id}) => id === couponId);
    if (coupon?.denomination !== amount) throw new Refusal(`优惠券“${name}”已失效，请重新选择`);
  }
}

function checkPoints({deductions}: OrderCreateRequest, call: MemberCall) {
  for (const {vendorMemberId, usedPoint, amount} of deductions)
    if (usedPoint > pointsAccountOf(vendorMemberId, call).points || cents(amount) !== usedPoint)
      throw new Refusal('可用积分已变动，请重新选择');
}

/** Takes the points that pay a part of an order. What it gives brings them back. */
function spendPoints({deductions}: OrderCreateRequest, call: MemberCall) {
  const change = (operation: string, sign: number) => {
    for (const {vendorMemberId, usedPoint} of deductions)
      changePoints(pointsAccountOf(vendorMemberId, call), operation, sign * usedPoint);
  };
  change('积分抵扣货款', -1);
  return () => change('订单取消，退回积分', 1);
}

const nameWithin = (parent?: string, code?: string) =>
  areasWithin(parent).find(area => area.code === code)?.name ?? '';

export const areaOf = ({
  provinceCode,
  cityCode,
  districtCode,
  streetCode,
}: Pick<
  NonNullable<OrderCreateRequest['consignee']>,
  'provinceCode' | 'cityCode' | 'districtCode' | 'streetCode'
>) =>
  nameWithin(undefined, provinceCode) +
  nameWithin(provinceCode, cityCode) +
  nameWithin(cityCode, districtCode) +
  nameWithin(districtCode, streetCode);

/** Who has the goods for the buyer who fetches them. */
function pickupOf({deliveryType, addressId, receiver, phone, address}: OrderProduct) {
  const place = deliveryType === 2 ? pickupPlaceById(Number(addressId)) : undefined;
  return place
    ? {receiver: place.shipperName, phone: place.phone, address: place.fullAddress}
    : {receiver, phone, address};
}

type Terms = {rates: {payNode: string; payRate: number}[]; isPaid: boolean};

const percentagesOf = (rates: Terms['rates']) => rates.map(({payRate}) => Math.round(payRate * 100));

/** One vendor's part of the order. */
function orderOfVendor(
  request: OrderCreateRequest,
  bought: Bought[],
  {goods, freight, taxes, promotion, coupon, points, payments}: VendorAmounts,
  {rates, isPaid}: Terms,
  {member}: MemberCall,
): NewOrder {
  // A gift names no vendor, and may come first.
  const {sku, product} = bought.find(one => one.product.vendorMemberName) ?? bought[0];
  const {consignee, invoice, deliverTimes} = request;
  const wish = deliverTimes.find(({vendorMemberId}) => vendorMemberId === product.vendorMemberId);
  const percentages = percentagesOf(rates);
  return {
    buyerId: member.memberId,
    stage: isPaid ? 'deliver' : 'pay',
    digest: product.name,
    quoteNo: request.quoteNo || undefined,
    orderMode: 3,
    shopId: request.shopId,
    shopName: request.shopName,
    storeId: bought.some(({product}) => product.address) ? sku.goods.storeId : undefined,
    logo: shopRecord(shops.find(({id}) => id === sku.goods.storeId)!).logo,
    vendorMemberId: product.vendorMemberId,
    vendorRoleId: product.vendorRoleId,
    vendorMemberName: product.vendorMemberName,
    consignee: consignee?.consignee,
    phone: consignee?.phone,
    areaName: consignee ? areaOf(consignee) : undefined,
    address: consignee?.address,
    totalAmount: yuan(sum(payments)),
    productAmount: yuan(goods + promotion),
    taxes: yuan(taxes),
    freight: yuan(freight),
    promotionAmount: yuan(promotion),
    couponAmount: yuan(coupon),
    deductionAmount: yuan(points),
    deliverDate: wish?.deliverTime ?? undefined,
    requirement: {remark: wish?.remark},
    invoiceTitle: invoice?.title,
    invoice: invoice
      ? {
          ...invoice,
          // An order names the two the other way round.
          invoiceKind: invoice.invoiceType,
          invoiceKindName: invoice.invoiceType === 1 ? '企业' : '个人',
          invoiceTypeName: invoice.invoiceKind === 1 ? '增值税普通发票' : '增值税专用发票',
        }
      : undefined,
    payments: rates.map(({payNode}, index) => ({
      tag: index + 1,
      batchNo: index + 1,
      payNode,
      payRate: percentages[index],
      payAmount: yuan(payments[index]),
      payType: request.payType,
      payChannel: request.payChannel,
      payChannelName: '',
      showPay: !isPaid && index === 0,
      innerStatusName: isPaid ? '支付成功' : '待支付',
    })),
    products: bought.map(line => {
      const {product, sku} = line;
      return {
        ...orderLine(sku.goods, product.quantity),
        skuId: sku.id,
        spec: product.spec,
        price: product.price.toFixed(2),
        refPrice: priceIn(bought, line).toFixed(2),
        deliverType: product.deliveryType,
        ...pickupOf(product),
      };
    }),
    deliveries: [],
  };
}

/** Creates the order, one for each vendor, or refuses what doesn't add up. */
export function createOrders(request: OrderCreateRequest, road: Road, call: MemberCall): OrderCreateResult {
  const bought = request.products.map(readProduct);
  if (!bought.length) throw new Refusal('请选择商品');
  if (road === 'b2b') checkQuoted(bought, Number(request.quoteId), call);
  else
    checkPrices(
      bought.filter(({isGift}) => !isGift),
      road === 'group',
    );
  checkGifts(bought);
  checkCoupons(request, bought, call);
  checkPoints(request, call);
  const isSent = bought.some(({product}) => product.logisticsTemplateId);
  if (isSent && !request.consignee) throw new Refusal('请选择收货地址');

  const goods = sum(bought.map(costOf));
  const freight = freightFor(bought, request.consignee?.provinceCode);
  if (freight !== cents(request.freight)) throw new Refusal('运费已变动，请重新确认');
  const off = sum([...request.coupons, ...request.deductions].map(({amount}) => cents(amount)));
  const total = Math.max(0, goods + freight + cents(request.taxes) - off);
  const {required, payNodes} = paymentOf(bought.map(({sku}) => sku));
  const rates = payNodes.length > 1 ? payNodes : [{payNode: '全款', payRate: 1}];
  const instalments = partsOf(total, percentagesOf(rates));
  const [due] = instalments;
  if (Math.abs(due - cents(request.totalAmount)) > 1) throw new Refusal('订单金额有误，请重新确认');
  if (required && due && !request.payChannel) throw new Refusal('请选择支付方式');

  let groupId: number | undefined;
  if (road === 'group') {
    for (const {product, sku} of bought) {
      const promotion = product.promotions?.find(({promotionType}) => promotionType === GROUP_PURCHASE);
      if (promotion) groupId = enterGroup(sku.goods.id, Number(promotion.recordId), call);
    }
  }

  const paymentRequired = required && due > 0;
  const vendors = [...new Set(bought.map(({product}) => product.vendorMemberId))];
  const boughtFrom = vendors.map(id => bought.filter(({product}) => product.vendorMemberId === id));
  // Duty is due on goods from abroad alone.
  const taxes = sharesOf(
    cents(request.taxes),
    boughtFrom.map(own => sum(own.filter(({product}) => product.crossBorder).map(listedCostOf))),
  );
  const costs = boughtFrom.map((own, index) => {
    const goods = sum(own.map(costOf));
    return {
      vendorMemberId: vendors[index],
      goods,
      promotion: Math.max(0, sum(own.map(listedCostOf)) - goods),
      freight: freightFor(own, request.consignee?.provinceCode),
      taxes: taxes[index],
    };
  });
  const orders = splitByVendor(costs, request, instalments).map((amounts, index) =>
    addOrder(
      orderOfVendor(request, boughtFrom[index], amounts, {rates, isPaid: !paymentRequired}, call),
      call,
    ),
  );
  const returnPoints = spendPoints(request, call);
  for (const order of orders)
    order.giveBack = () => orders.every(({stage}) => stage === 'cancelled') && returnPoints();
  if (groupId) {
    const isFull = groupRecord(groupId, call)?.num === 0;
    for (const order of orders) Object.assign(order, {groupId, promotionStatus: 1, showInvite: !isFull});
    if (isFull && !paymentRequired) completeGroup(groupId, call);
  }
  const orderIds = orders.map(({orderId}) => orderId);
  removeLines(
    bought.flatMap(({product}) => product.cartId || []),
    call,
  );
  spendCoupons(
    request.coupons.map(({couponId}) => couponId),
    call,
  );
  return {
    orderIds,
    paymentRequired,
    payType: request.payType,
    payChannel: request.payChannel,
    payChannelName: CHANNELS[request.payChannel] ?? '',
    payAmount: due / 100,
    batchNo: 1,
    fundMode: 1,
    // Each payment has a number of its own.
    tradeNo: '',
  };
}
