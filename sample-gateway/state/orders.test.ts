/** @jest-environment node */
import {encryptedByAES} from '../../src/services/cipher';
import {amountsOf} from '../../src/services/order/amounts';
import {orderBody, type PreparedOrder} from '../../src/services/order/orderBody';
import {members} from '../data/members';
import {pointsForOrder} from '../data/orderOffers';
import type {MemberCall} from '../route';
import {paymentRoutes} from '../routes/payment';
import {warehouseRoutes} from '../routes/warehouse';
import {goodsLineOf} from './afterSaleRecords';
import {codes} from './codes';
import {platformAccount} from './funds';
import {generateOrder} from './generatedOrders';
import {createOrders} from './newOrders';
import {cancelOrder, receiveParcel} from './orderSteps';
import {buyerRecord, orderOf, ordersOf, sendOrders} from './orders';
import {platformAccount as platformPoints} from './pointsAccounts';
import {heldLines} from './purchaseList';
import {documentOf} from './purchaseOrders';
import {confirmByCode, confirmTrade, pay, tradeOf} from './trades';
import {splitByVendor} from './vendorAmounts';

const newCall = () => ({world: {log() {}}, member: {...members[0]}}) as unknown as MemberCall;
let call = newCall();
beforeEach(() => {
  call = newCall();
});

/** Two kettles at a reduced price from the purchase list, carried at the vendor's cost. */
function prepared(payChannel: number, line: object = {}, more: Partial<PreparedOrder> = {}): PreparedOrder {
  const goods = {
    ...{id: 6001, skuId: '100101_6001', commodityId: 1001, name: '电热水壶', count: 2, priceType: 1},
    ...{newPrice: 129, estimatePrice: 90.3, saleTotalAmount: 77.4},
    ...{memberId: 4001, memberRoleId: 4201, memberName: '宁波海岚电器有限公司', storeId: 2001},
    logistics: {deliveryType: 1, carriageType: 1, weight: 0.5, templateId: 31},
    ...line,
  };
  const lines = {shopId_4001: [goods]} as unknown as PreparedOrder['lines'];
  const {coupons = [], deductions = []} = more;
  return {
    lines,
    mall: {shopId: 88, shopType: 1, shopName: '维洛企业商城', property: 1},
    amounts: amountsOf({lines, freight: 0, coupons, deductions}),
    address: {id: 6501, provinceCode: '330000', cityCode: '330100', districtCode: '330106'},
    invoice: null,
    payWay: {payType: 1, payChannel},
    coupons,
    deductions,
    deliveries: {},
    ...more,
  };
}
const create = (order: PreparedOrder) => createOrders(orderBody(order), 'buyer', call);
const payWith = (payChannel: number, orderIds: number[], more: object = {}) =>
  pay({orderIds, payType: 1, payChannel, batchNo: 1, ...more}, call);

test('what the app sends adds up: the order is there, and its goods leave the purchase list', () => {
  const {orderIds, payAmount, paymentRequired} = create(prepared(4));
  expect({payAmount, paymentRequired}).toEqual({payAmount: 180.6, paymentRequired: true});
  expect(heldLines(call).some(({id}) => id === 6001)).toBe(false);
  expect(buyerRecord(ordersOf(call)[0])).toMatchObject({
    orderId: orderIds[0],
    outerStatus: 6,
    showPay: true,
    totalAmount: '180.60',
    products: [{refPrice: '90.30', quantity: 2}],
  });
});

test('bought in two shops, each order bears the carriage and the coupon of its own shop', () => {
  const kettles = prepared(4).lines.shopId_4001;
  const screwdrivers = {
    ...{
      ...kettles[0],
      id: 6003,
      skuId: '107501_6003',
      commodityId: 1075,
      count: 1,
      newPrice: 45,
      estimatePrice: 45,
    },
    ...{memberId: 4009, memberRoleId: 4209, memberName: '青岛固岩五金有限公司'},
    logistics: {deliveryType: 1, carriageType: 2, useTemplate: true, weight: 0.5, templateId: 33},
  };
  const lines = {shopId_4001: kettles, shopId_4009: [screwdrivers]} as PreparedOrder['lines'];
  const coupons = [
    {id: 723, name: '店铺满减券', denomination: 12, belongType: 2, type: 2, memberId: 4001},
  ] as never[];
  const amounts = amountsOf({lines, freight: 12, coupons, deductions: []});
  const [kettleOrder, otherOrder] = create(prepared(4, {}, {lines, coupons, amounts})).orderIds;
  expect(orderOf(kettleOrder, call)).toMatchObject({
    freight: '0.00',
    couponAmount: '12.00',
    totalAmount: '168.60',
  });
  expect(orderOf(otherOrder, call)).toMatchObject({
    freight: '12.00',
    couponAmount: '0.00',
    totalAmount: '57.00',
  });
});

test('a coupon worth more than the goods of its shop lowers the other orders, too, and all add up to the cent', () => {
  const costOf = (vendorMemberId: number, goods: number) => ({
    ...{vendorMemberId, goods},
    ...{promotion: 0, freight: 0, taxes: 0},
  });
  const grants = {coupons: [{vendorMemberId: 4008, amount: 100}], deductions: []};
  const orders = splitByVendor(
    [costOf(4008, 8900), costOf(4013, 3333), costOf(4014, 6667)],
    grants,
    [2670, 6230],
  );
  expect(orders.map(({coupon, payments}) => [coupon, ...payments])).toEqual([
    [8900, 0, 0],
    [367, 890, 2076],
    [733, 1780, 4154],
  ]);
});

test('each goods of a set meal has its part of the one price', () => {
  const inMeal = (goodsId: number, price: number, more: object) => ({
    ...prepared(4).lines.shopId_4001[0],
    ...{id: 6009, skuId: goodsId * 100 + 1, commodityId: goodsId, count: 4, estimatePrice: price},
    ...{memberId: 4018, purchaseCommodityType: 2, setMealId: 11341, ...more},
  });
  const meal = [
    inMeal(1134, 295, {isMain: true}),
    inMeal(1135, 75.66, {isMain: false}),
    inMeal(1144, 109.67, {isMain: false}),
  ];
  const lines = {shopId_4018: meal} as PreparedOrder['lines'];
  const amounts = amountsOf({lines, freight: 0, coupons: [], deductions: []});
  const {totalAmount, products} = orderOf(create(prepared(4, {}, {lines, amounts})).orderIds[0], call);
  expect([totalAmount, ...products.map(({refPrice}) => refPrice)]).toEqual([
    ...['1180.00', '109.67', '75.66', '109.67'],
  ]);
});

const coupon = {id: 721, name: '平台满减券', denomination: 20, belongType: 1, type: 1} as never;
test.each([
  ['dearer by now', {estimatePrice: 80}, {}, '价格已变动'],
  ['sold out', {commodityId: 1004, skuId: 100401}, {}, '已售罄'],
  ['in a quantity that is not there', {count: 100_000}, {}, '最多可购买'],
  ['with a coupon that does not fit', {}, {coupons: [coupon]}, '已失效'],
  ['without an address', {}, {address: null}, '请选择收货地址'],
  ['at another carriage', {}, {amounts: {...prepared(4).amounts, freight: '8.00'}}, '运费已变动'],
  ['at another total', {}, {amounts: {...prepared(4).amounts, total: '1.00'}}, '金额有误'],
  ['without a pay way', {}, {payWay: null}, '请选择支付方式'],
])('goods %s are refused, and nothing is created', (_, line, more, message) => {
  const before = ordersOf(call).length;
  expect(() => create(prepared(4, line, more))).toThrow(message);
  expect(ordersOf(call)).toHaveLength(before);
});

test('the balance pays once, after the right password; five wrong ones lock it', () => {
  const {orderIds} = create(prepared(4));
  const payPassword = encryptedByAES('135790');
  expect(() => payWith(4, orderIds, {payPassword: encryptedByAES('000000')})).toThrow('还可以输入4次');
  const {accountBalance} = platformAccount(call);
  const {tradeNo} = payWith(4, orderIds, {payPassword});
  expect(platformAccount(call).accountBalance).toBeCloseTo(accountBalance - 180.6);
  expect(tradeOf(tradeNo, call).isPaid).toBe(true);
  expect(() => payWith(4, orderIds, {payPassword})).toThrow('订单已支付');

  const next = create(prepared(4, {id: 0, skuId: 100101}));
  for (let tries = 0; tries < 5; tries++)
    expect(() => payWith(4, next.orderIds, {payPassword: encryptedByAES('1')})).toThrow('支付密码');
  expect(() => payWith(4, next.orderIds, {payPassword})).toThrow('已锁定');
});

test('a transfer waits for its review; codes and paying apps confirm a payment later', () => {
  const [transferred, byCode, byApp] = [0, 0, 0].map(
    () => create(prepared(5, {id: 0, skuId: 100101})).orderIds,
  );
  expect(() => payWith(5, transferred, {vouchers: []})).toThrow('请上传转账凭证');
  const transfer = payWith(5, transferred, {vouchers: ['/uploads/1.png']});
  expect(tradeOf(transfer.tradeNo, call).isPaid).toBe(false);
  expect(orderOf(transferred[0], call).stage).toBe('payReview');
  sendOrders(call, Number.POSITIVE_INFINITY);
  expect(orderOf(transferred[0], call).stage).toBe('deliver');

  const {tradeNo} = payWith(15, byCode);
  expect(() => confirmByCode(tradeNo, '0', call)).toThrow('验证码错误');
  confirmByCode(tradeNo, codes(call).get(call.member.phone)!, call);
  expect(orderOf(byCode[0], call).stage).toBe('deliver');

  const app = payWith(2, byApp);
  expect(orderOf(byApp[0], call).stage).toBe('pay');
  confirmTrade(app.tradeNo, call);
  expect(orderOf(byApp[0], call).stage).toBe('deliver');
});

test('points that pay a part of an order are spent, no money comes back for them, and a cancelled order returns them', () => {
  const vendor = {vendorMemberId: 1, vendorRoleId: 1, vendorMemberName: '', memberAmount: 0};
  const deductions = pointsForOrder([{...vendor, platformAmount: 180.6}], () => 36_800);
  const [id] = create(prepared(4, {}, {deductions})).orderIds;
  expect(platformPoints(call).points).toBe(36_800 - 1806);
  const order = orderOf(id, call);
  expect(goodsLineOf(order, order.products[0]).purchasePrice).toBe(81.27);
  cancelOrder(id, call);
  expect(platformPoints(call).points).toBe(36_800);
});

test('an order from the workbench costs what was quoted, and its payments add up to that', () => {
  const plan = [1, 2].map(payCount => ({payCount, payRatio: 50}));
  const form = {
    orderProductRequests: [{productId: 101201, price: 99.99, purchaseCount: 1}],
    paymentInformationResponses: plan,
  };
  expect(generateOrder(form as never, true, call)).toMatchObject({
    products: [{price: '2599.00', refPrice: '99.99'}],
    payments: [{payAmount: '50.00'}, {payAmount: '49.99'}],
  });
});

test('an order tells how much of it the receipt has taken in, which is never more than was bought', () => {
  const {answer} = warehouseRoutes.find(({path}) => path === '/order/mobile/purchase/receipt/add')!;
  const line = {goodsName: '蓝牙音箱', relationInvoicesId: 703401, price: 259, storageCount: 40};
  const receive = (lines: object[]) => {
    const given = {relevanceInvoicesId: 7034, inventoryId: 5801, invoicesDetailsRequests: lines};
    answer({}, {...call, given});
  };
  expect(() => receive([line, line])).toThrow('1至60');
  receive([line]);
  expect(documentOf(orderOf(7034, call)).orderDeliveryDetailsResponses).toMatchObject([
    {orderDeliveryProducts: [{deliverGoodsCount: 60, storageCount: 40}, {storageCount: 0}]},
  ]);
});

test('an order that the network sends twice is one order', () => {
  const body = orderBody(prepared(4));
  const route = paymentRoutes.find(({path}) => path === '/order/mobile/create/buyer')!;
  const sent = {...call, given: body, raw: Buffer.from(JSON.stringify(body))} as unknown as MemberCall;
  const before = ordersOf(call).length;
  expect(route.answer(body as never, sent)).toEqual(route.answer(body as never, sent));
  expect(ordersOf(call)).toHaveLength(before + 1);
});

test('a paid order is sent after a while, and complete when its parcel has been received, once', () => {
  const [id] = create(prepared(4)).orderIds;
  payWith(4, [id], {payPassword: encryptedByAES('135790')});
  expect(() => cancelOrder(id, call)).toThrow('待发货');
  sendOrders(call);
  expect(orderOf(id, call).stage).toBe('deliver');
  sendOrders(call, Number.POSITIVE_INFINITY);
  expect(orderOf(id, call).deliveries).toMatchObject([{batchNo: 1, products: [{delivered: 2, received: 0}]}]);
  receiveParcel(id, 1, undefined, call);
  expect(buyerRecord(orderOf(id, call))).toMatchObject({outerStatus: 100, showBuyAgain: true});
  expect(() => receiveParcel(id, 1, undefined, call)).toThrow('没有待收货');
});
