import {PublicApi} from '@/api';
import type {OrderCoupon, PriceCalculateItem, PriceCalculateResult} from '@/api/types/marketing';
import type {PointsDeductionRow} from '@/api/types/order';
import type {PurchaseRecord} from '@/api/types/purchase';
import {amountsOf, couponQuery, pointsQuery} from './amounts';
import {preselectedCoupons, renewPoints, sortCoupons, toggleCoupon, togglePoints} from './coupons';
import {canReach} from './delivery';
import {fnGetPriceAndAction, fnGetSkuId, type OrderLine, type OrderLinesByShop, shopKey} from './lines';
import {orderBody, orderRoadOf} from './orderBody';
import {fnGetEstimate, withPrices} from './prices';
import {
  fnGetAllType,
  fnGetCheckPar,
  fnGetShopMessage,
  groupsOf,
  pickOrderLines,
  type ShopMessages,
  selectableIds,
} from './shops';

const ladder = {'10-99': 8, '100-999': 6, '1-9': 10};
const A = shopKey(7);
const B = shopKey(8);
const mall = {shopId: 88, shopType: 1, shopName: '企业商城', property: 1};

test.each([
  [{'1-9': 10, '10-99': 8, '100-999': 6}, 1, 10, 0],
  [{'10-99': 8, '100-999': 6, '1-9': 10}, 10, 8, 1],
  [ladder, 1000, 6, 2],
  [{'5-9': 10, '20-30': 8}, 2, 10, 0],
  [{'5-9': 10, '20-30': 8}, 12, 10, 0],
  [undefined, 3, 0, 0],
])('a ladder %j gives %d pieces at %d', (steps, count, newPrice, newAction) =>
  expect(fnGetPriceAndAction(steps, count)).toEqual({newPrice, newAction}),
);

test.each([
  ['3021_77', 3021],
  [3021, 3021],
  ['3021', 3021],
])('the SKU of %j is %d', (skuId, id) => expect(fnGetSkuId(skuId)).toBe(id));

beforeEach(() => jest.restoreAllMocks());

type Goods = Partial<PurchaseRecord['commodityUnitPrice']['commodity']>;
type Row = Partial<Omit<PurchaseRecord, 'id' | 'count'>> & {goods?: Goods};
/** A row of the gateway's purchase list; its SKU is ten times its id. */
const row = (id: number, count: number, {goods, ...more}: Row = {}) =>
  ({
    id,
    count,
    stockCount: 500,
    isPublish: true,
    purchaseCommodityType: 1,
    ...more,
    commodityUnitPrice: {
      id: id * 10,
      unitPrice: ladder,
      attributeAndValueList: [],
      commodity: {
        id: id * 100,
        memberId: 7,
        memberRoleId: 2,
        storeId: 5,
        priceType: 1,
        logistics: {carriageType: 2},
        ...goods,
      },
    },
  }) as unknown as PurchaseRecord;

const swap = {activityId: 1, activityType: 13, concreteType: 8, belongType: 2};
const exchange = (allowedSku: number, from: number) =>
  ({
    topActivityDetail: {...swap, ladders: [{limitValue: from, list: [{skuId: allowedSku}]}]},
    activityDetails: [],
  }) as unknown as PurchaseRecord['goodsCartResponse'];

/** A set meal, an exchange purchase whose goods stand first, and single goods of another vendor. */
const rows = [
  row(1, 1, {isMain: true, setMealId: 'S', purchaseCommodityType: 2}),
  row(2, 2, {isMain: false, setMealId: 'S', purchaseCommodityType: 2}),
  row(3, 1, {isMain: false, setMealId: 'E', purchaseCommodityType: 4}),
  row(4, 3, {isMain: true, setMealId: 'E', purchaseCommodityType: 4, goodsCartResponse: exchange(30, 3)}),
  row(5, 1, {isMain: false, setMealId: 'F', purchaseCommodityType: 4}),
  row(6, 2, {isMain: true, setMealId: 'F', purchaseCommodityType: 4, goodsCartResponse: exchange(50, 3)}),
  row(7, 10, {goods: {memberId: 8, isCrossBorder: true, taxRate: 13}}),
  row(8, 1, {stockCount: '0', goods: {memberId: 8}}),
];

const tick = (shops: ShopMessages, ...ids: number[]): ShopMessages =>
  Object.fromEntries(
    Object.entries(shops).map(([key, shop]) => [
      key,
      {...shop, selectCommodity: selectableIds(shop).filter(skuId => ids.includes(fnGetSkuId(skuId) / 10))},
    ]),
  );
const idsOf = (lines: OrderLine[]) => lines.map(({id}) => id);

test('the list stands by vendor, each set by itself; only leading lines in stock can be ticked', () => {
  const shops = fnGetShopMessage(rows);
  expect(Object.keys(shops)).toEqual([A, B]);
  expect(groupsOf(shops[A]).map(({key, lines}) => [key, idsOf(lines)])).toEqual([
    ['type_2_S', [1, 2]],
    ['type_4_E', [3, 4]],
    ['type_4_F', [5, 6]],
  ]);
  expect(Object.values(shops).map(selectableIds)).toEqual([['10_1', '40_4', '60_6'], ['70_7']]);
});

test.each([
  [500, [5, 3], 3],
  [2, [5, null], 2],
  [0, [5, null], 0],
  [null, [], Number.POSITIVE_INFINITY],
  [-4, [6], 6],
])(
  'with a stock of %j and activities that allow %j, %d pieces can be counted up to',
  (stockCount, [top, other], most) => {
    const goodsCartResponse = {
      topActivityDetail: top ? {restrictNum: top} : null,
      activityDetails: other ? [{restrictNum: other}] : null,
    } as PurchaseRecord['goodsCartResponse'];
    const [line] = fnGetShopMessage([row(1, 1, {stockCount: stockCount as number, goodsCartResponse})])[A]
      .commodity;
    expect(line.limitCount).toBe(most);
  },
);

test('exchange goods go along with their own main line, once it has reached the threshold', () => {
  const shops = tick(fnGetShopMessage(rows), 1, 4, 6);
  const picked = pickOrderLines(shops);
  expect(idsOf(picked[A])).toEqual([1, 2, 3, 4, 6]);
  expect(picked[B]).toEqual([]);
  expect(fnGetCheckPar(picked)).toHaveLength(1);
  // 1 × 10, the parts of the set are in its price, 1 × 10 exchanged, 3 × 10 and 2 × 10
  expect(fnGetAllType(shops)).toEqual({allType: 3, allNumber: 9, allPrice: 70, originalPrice: 70});
});

/** A gateway that prices each SKU at 9, or as `results` say. */
function pricedBy(results: Record<number, Partial<PriceCalculateResult>[]>) {
  return jest.spyOn(PublicApi, 'postMarketingMobileActivityGoodsPriceCalculate').mockImplementation((async (
    items: PriceCalculateItem[],
  ) => ({
    code: 1000,
    data: items.map(({skuId, purchaseId}) => {
      const [now, ...later] = results[purchaseId] ?? [];
      if (later.length) results[purchaseId] = later;
      return {skuId, purchaseId, handPrice: 9, saleTotalAmount: 1, ...now};
    }),
  })) as never);
}

test('sold-out lines lose their tick, dear ones shrink to what is allowed, and the rest is priced again', async () => {
  const ask = pricedBy({
    4: [{enableQuantity: 0}],
    7: [{enableQuantity: 5}],
    1: [{}, {handPrice: 30, setMealList: [{id: 20, num: 4, goodsPrice: 3}]}],
  });
  const {shops, capped} = await fnGetEstimate(tick(fnGetShopMessage(rows), 1, 4, 7), mall);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(shops[A].selectCommodity).toEqual(['10_1']);
  expect(shops[B].selectCommodity).toEqual([]);
  expect(capped.map(({id, count, newPrice}) => [id, count, newPrice])).toEqual([[7, 5, 10]]);
  const [set, part] = pickOrderLines(shops)[A];
  expect(set).toMatchObject({estimatePrice: 30, handPrice: 30});
  expect(part).toMatchObject({estimatePrice: 3, count: 4});
  // At ladder prices the set would cost 1 × 10 and 4 × 10.
  expect(fnGetAllType(shops)).toMatchObject({allNumber: 5, allPrice: 30, originalPrice: 50});
});

test('exchange goods that are limited stay, at the count that is allowed', async () => {
  const ask = pricedBy({3: [{enableQuantity: 2}, {enableQuantity: 2, handPrice: 1}]});
  const list = rows.map(entry => (entry.id === 3 ? {...entry, count: 5} : entry));
  const {shops} = await fnGetEstimate(tick(fnGetShopMessage(list), 4), mall);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(pickOrderLines(shops)[A].map(({id, count, estimatePrice}) => [id, count, estimatePrice])).toEqual([
    [3, 2, 1],
    [4, 3, 9],
  ]);
});

test('goods in the order bring free delivery nearer, exchange goods that are still locked do not', async () => {
  pricedBy({1: [{setMealList: [{id: 20, num: 2, goodsPrice: 3}]}]});
  const {shops} = await fnGetEstimate(tick(fnGetShopMessage(rows), 1, 4, 6), mall);
  // The set as a whole, 3 pieces with 1 exchanged, and 2 pieces that earn nothing yet: each at 9.
  expect(shops[A].allPay).toBe(63);
});

test('a refused calculation takes the ticks away and says why', async () => {
  jest
    .spyOn(PublicApi, 'postMarketingMobileActivityGoodsPriceCalculate')
    .mockResolvedValue({code: 1001, message: '活动已结束', data: null} as never);
  const {shops, refusal} = await fnGetEstimate(tick(fnGetShopMessage(rows), 1), mall);
  expect(refusal).toBe('活动已结束');
  expect(shops[A].selectCommodity).toEqual([]);
});

const line = (id: number, more: Partial<OrderLine> = {}): OrderLine => ({
  id,
  skuId: id * 10,
  commodityId: id * 100,
  memberId: 7,
  memberRoleId: 2,
  memberName: '海岚',
  storeId: 5,
  count: 1,
  newPrice: 10,
  priceType: 1,
  logistics: {deliveryType: 1, carriageType: 2, useTemplate: true, templateId: 31, weight: 1.5},
  ...more,
});

const coupon = (id: number, more: Partial<OrderCoupon> = {}) =>
  ({id, belongType: 2, type: 1, memberId: 7, roleId: 2, denomination: 5, ...more}) as OrderCoupon;
const points = (vendorMemberId: number, relType: number, amount: number) =>
  ({vendorMemberId, vendorRoleId: 2, relType, enableDeductionAmount: amount}) as PointsDeductionRow;

const noExtras = {freight: 0, coupons: [], deductions: []};

// Worked out by hand.
test.each<[string, Parameters<typeof amountsOf>[0], object]>([
  [
    'cheap pieces are rounded as a sum',
    {...noExtras, lines: {[A]: [line(1, {newPrice: 0.005, count: 1000})]}},
    {goods: '5.00', tax: null, total: '5.00'},
  ],
  [
    'a quotation keeps its price',
    {...noExtras, lines: {[A]: [line(1, {isInquiry: true, newPrice: 12, estimatePrice: 20})]}},
    {total: '12.00'},
  ],
  [
    'duty is paid on every line from abroad',
    {
      ...noExtras,
      freight: '8.5',
      lines: {
        [A]: [line(1, {isCrossBorder: true, taxRate: 13, newPrice: 10.5}), line(2)],
        [B]: [line(3, {isCrossBorder: true, taxRate: 10, count: 2})],
      },
    },
    // 10.50 + 10 + 20; 1.365 + 2
    {goods: '40.50', tax: '3.37', freight: '8.50', total: '52.37'},
  ],
  [
    'two instalments: the first is due',
    {
      ...noExtras,
      lines: {[A]: [line(1, {count: 10})]},
      payNodes: [
        {payNode: '首付', payRate: 0.3},
        {payNode: '尾款', payRate: 0.7},
      ],
    },
    {goods: '100.00', total: '30.00'},
  ],
  [
    'coupons and points never pay more than there is',
    {
      freight: 2,
      coupons: [coupon(1, {denomination: 8})],
      deductions: [points(7, 1, 10)],
      lines: {[A]: [line(1)]},
    },
    {coupon: '8.00', points: '10.00', total: '0.00', totalBeforePoints: '4.00'},
  ],
  [
    'the parts of a set are in its price, exchanged goods are not',
    {
      ...noExtras,
      lines: {
        [A]: [
          line(1, {isMain: true, purchaseCommodityType: 2, estimatePrice: 50, saleTotalAmount: 7}),
          line(2, {isMain: 'false', purchaseCommodityType: 2, estimatePrice: 30}),
          line(3, {isMain: false, purchaseCommodityType: 4, estimatePrice: 1}),
        ],
      },
    },
    {goods: '51.00', promotion: '7.00', total: '51.00'},
  ],
])('%s', (_, order, amounts) => expect(amountsOf(order)).toMatchObject(amounts));

test('what coupons and points are asked for: without set parts, lines that admit none, and coupons already used', () => {
  const lines: OrderLinesByShop = {
    [A]: [
      line(1, {estimatePrice: 80}),
      line(2, {isMain: false, purchaseCommodityType: 2}),
      line(3, {topActivityDetail: {activityId: 1}}),
    ],
    [B]: [line(4, {memberId: 8, newPrice: 130})],
  };
  expect(couponQuery(lines, 88)).toMatchObject({
    orderAmount: '210.00',
    goodsList: [{memberId: 7, skuIdList: [10, 20, 30]}, {memberId: 8}],
  });
  expect(pointsQuery(lines, [coupon(1), coupon(2)], '120.00')).toMatchObject([
    {vendorMemberId: 7, memberAmount: 80, platformAmount: 120},
    {vendorMemberId: 8, memberAmount: 120},
  ]);
});

test('prices at checkout find lines of the purchase list by their id there, others by their SKU', () => {
  const priced = withPrices(
    [line(77, {skuId: '3021_77'}), line(0, {skuId: 3021}), line(0, {skuId: 5, isInquiry: true})],
    [
      {purchaseId: 77, skuId: 3021, handPrice: 7, saleTotalAmount: 1},
      {purchaseId: 0, skuId: 3021, basePrice: 9, saleTotalAmount: 0},
      {purchaseId: 0, skuId: 5, basePrice: 99, saleTotalAmount: 0},
    ],
  );
  expect(priced.map(({estimatePrice}) => estimatePrice)).toEqual([7, 9, undefined]);
});

describe('coupons', () => {
  const lines = [line(302.1, {skuId: 3021}), line(1, {skuId: '302_9'})];
  const platform = coupon(1, {belongType: 1});
  const wholeShop = coupon(2, {type: 2});
  const forGoods = coupon(3, {suitableSkuIdList: [3, 302]});
  const forBoth = coupon(4, {suitableSkuIdList: [302, 3021]});
  const otherShop = coupon(5, {memberId: 8, type: 2});

  test.each([
    [
      'a second one of the platform',
      [platform],
      coupon(9, {belongType: 1}),
      'confirmOrder.coupon-only-platform',
    ],
    ['a second one of the shop', [wholeShop], coupon(9, {type: 2}), 'confirmOrder.coupon-only-shop'],
    ['shop beside goods', [forGoods], wholeShop, 'confirmOrder.coupon-only-commodity'],
    ['goods beside shop', [wholeShop], forGoods, 'confirmOrder.coupon-shop-taken'],
    [
      'goods that are not in the order',
      [],
      coupon(9, {suitableSkuIdList: [30]}),
      'confirmOrder.coupon-sku-taken',
    ],
  ])('%s: refused', (_, chosen, tapped, refusal) =>
    expect(toggleCoupon(chosen, tapped, lines)).toEqual({refusal}),
  );

  test('each goods coupon has a SKU of its own, and a second tap takes a coupon out', () => {
    const preselected = [forBoth, otherShop, forGoods, platform].map(entry => ({...entry, select: true}));
    const chosen = preselectedCoupons(preselected, lines);
    // The first has taken the only SKU of the third.
    expect(sortCoupons(chosen).map(({id, selectSkuId}) => [id, selectSkuId])).toEqual([
      [1, undefined],
      [5, undefined],
      [4, 302],
    ]);
    const next = toggleCoupon(chosen, forBoth, lines);
    expect(toggleCoupon(next as OrderCoupon[], forGoods, lines)).toMatchObject([{id: 5}, {id: 1}, {id: 3}]);
  });
});

test('platform points and member points exclude each other; new amounts take the place of the old', () => {
  const platform = points(1, 0, 9);
  const [shop, other] = [points(7, 1, 3), points(8, 1, 4)];
  expect(togglePoints([shop], other)).toEqual([shop, other]);
  expect(togglePoints([shop, other], platform)).toBeNull();
  expect(togglePoints([platform], platform)).toEqual([]);
  expect(renewPoints([shop, other], [platform, points(7, 1, 2)])).toMatchObject([{enableDeductionAmount: 2}]);
});

const hangzhou = {provinceCode: '33', cityCode: '3301', districtCode: '330106'};
const anywhereIn = (cityCode: string) => ({provinceCode: '33', cityCode, isAllRegion: true});
test.each<[string, Partial<OrderLine>, Partial<Parameters<typeof canReach>[1]>, boolean]>([
  ['sold everywhere', {isAllArea: true}, {}, true],
  [
    'sold in two cities, one of them his',
    {commodityAreaList: [anywhereIn('3302'), anywhereIn('3301')]},
    {},
    true,
  ],
  ['sold in another city', {commodityAreaList: [anywhereIn('3302')]}, {}, false],
  ['sold nowhere that is known', {}, {}, false],
  ['no delivery', {logistics: {deliveryType: 3, carriageType: 1}}, {address: null}, true],
  [
    'fetched in his province',
    {logistics: {deliveryType: 2, carriageType: 1}},
    {pickup: {provinceCode: '33'}},
    true,
  ],
  [
    'fetched where he chose, in another province',
    {logistics: {deliveryType: 4, carriageType: 1}, isAllArea: true},
    {choice: {Index: 1, logisticsMessage: {id: 1, provinceCode: '11'}}},
    false,
  ],
])('%s', (_, more, place, isReached) =>
  expect(canReach(line(1, more), {address: hangzhou, ...place})).toBe(isReached),
);

test('the body of an order: gifts first, each vendor with its own delivery, times and coupons', () => {
  const gifts = {
    activityId: 3,
    activityType: 6,
    concreteType: 9,
    ladders: [
      {limitValue: 1, list: [{skuId: 901, num: 1}]},
      {limitValue: 2, list: [{skuId: 902, num: 2, productName: '杯子'}]},
    ],
  };
  const store = {id: 12, storeId: 6, phone: '139', fullAddress: '文一路1号'};
  const lines: OrderLinesByShop = {
    [A]: [line(1, {count: 3, giveList: [{name: '杯子'}], topActivityDetail: gifts as never, remark: '轻放'})],
    [B]: [
      line(2, {
        memberId: 8,
        logistics: {deliveryType: 4, carriageType: 1, templateId: 40},
        delivery: {selectData: new Date(2024, 4, 3, 9).getTime(), startTime: '09:00', endTime: '12:00'},
      }),
    ],
  };
  const coupons = preselectedCoupons([coupon(3, {select: true, suitableSkuIdList: [10]})], [line(1)]);
  const body = orderBody({
    lines,
    mall,
    amounts: amountsOf({...noExtras, lines, coupons}),
    address: {id: 4, receiverName: '李娜', ...hangzhou, address: '1号', phone: '138', isDefault: 1},
    invoice: null,
    payWay: {payType: 1, payChannel: 2},
    coupons,
    deductions: [],
    deliveries: {[B]: {Index: 1, logisticsMessage: store}},
  });
  expect(body).toMatchObject({
    storeId: 6,
    payChannel: 2,
    couponAmount: '5.00',
    totalAmount: '35.00',
    consignee: {consigneeId: 4, countryCode: 86},
    invoice: null,
    products: [
      {skuId: 902, quantity: 2, name: '杯子'},
      {skuId: 10, quantity: 3, storeId: 5, logisticsTemplateId: 31, weight: '1.5', addressId: ''},
      {skuId: 20, logisticsTemplateId: '', addressId: 12, address: '文一路1号'},
    ],
    deliverTimes: [
      {vendorMemberId: 7, deliverTime: null, remark: '轻放'},
      {vendorMemberId: 8, deliverTime: '2024-05-03 09:00-12:00'},
    ],
    coupons: [{couponId: 3, skuId: 10}],
  });
});

test.each<[Partial<OrderLine>, string]>([
  [{}, 'Buyer'],
  [{isGroupPurchasing: true}, 'Group'],
  [{isGroupPurchasing: true, quoteId: 3}, 'B2b'],
])('an order with %j is created by the road %s', (more, road) =>
  expect(orderRoadOf({[A]: [], [B]: [line(1, more)]})).toBe(road),
);
