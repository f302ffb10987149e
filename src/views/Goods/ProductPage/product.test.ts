/*
 * Checks the calculations behind the product page without rendering anything: SKUs, prices,
 * campaigns, flash sales, delivery, tabs, names and order data. Small builders make partial
 * records and cast them to the full types, so a function that starts to read another field may
 * need that field added here. The product near the end is put together from the same builders and
 * serves the tests of checkout and of group invitations.
 */
import type {AddressRecord} from '@/api/types/address';
import type {CommodityDetail, CommoditySku} from '@/api/types/commodity';
import type {ActivityPrices, ActivityTag} from '@/api/types/marketing';
import {invitationOf} from '@/components/GroupInvitation/invitationOf';
import type {DeliveryTo} from '@/services/deliveryTo';
import {campaignOf, groupSizeOf, setMealActivityOf} from './campaign';
import {currentChoice, isDeliverable} from './deliveryTo/useStockAddress';
import {activeSection, offsetsOf} from './frame/offsets';
import {groupActivities, sharedGoods} from './groups/handOver';
import {maskedName} from './groups/maskedName';
import {orderLinesOf} from './orderLine';
import {pricesOf} from './prices';
import {seckillAt} from './seckill/seckillAt';
import {firstSku, NO_SKU, normalizeSpecGroups, normalizeSpecSkuList, type SkuRecord} from './skus';
import type {Product} from './useProductDetail';

/**
 * The id of the value is the character code of the colour, so two entries of the same colour share
 * one value, as real SKUs with a common attribute do.
 */
const entry = (id: number, colour: string, unitPrice: Record<string, number>, more = {}) =>
  ({
    id,
    stockCount: 9,
    unitPrice,
    commodityPic: [`${id}.png`],
    attributeAndValueList: [
      {
        id: 1,
        customerAttribute: {id: 11, name: 'colour', groupName: '颜色'},
        customerAttributeValue: {id: colour.charCodeAt(0), value: colour},
      },
    ],
    ...more,
  }) as CommoditySku;

/**
 * The largest quantity comes first, so a price must be found by the range in its key and not by
 * its position: 50 pieces cost 9, one costs 10.
 */
const LADDER = {'100-': 8, '10-99': 9, '1-9': 10};

test('SKUs come with their lowest price, the least quantity and the values of their specification', () => {
  // Entry 1 has a second price at half of its lowest, 8 to 4. Entry 2 has no price and must come
  // out as 0. Entry 3 repeats the colour of entry 1.
  const entries = [entry(1, '红', LADDER, {priceRate: 50}), entry(2, '蓝', {}), entry(3, '红', {'1-9': 8})];
  const skus = normalizeSpecSkuList(entries, 5);
  expect(skus).toMatchObject([
    {skuId: 1, price: 8, aboutPrice: 4, quantity: 5, specNames: ['红'], s_11: '红'.charCodeAt(0)},
    {skuId: 2, price: 0, aboutPrice: 0},
    {skuId: 3, price: 8},
  ]);
  // toMatchObject compares the length of arrays, so this also proves that the three entries give
  // two colours. The picture of 红 is that of its first entry.
  expect(normalizeSpecGroups(entries)).toMatchObject([
    {title: '颜色', skuKey: 's_11', items: [{name: '红', img: '1.png'}, {name: '蓝'}]},
  ]);
  // Both SKUs cost 8, and the earlier one is expected.
  expect(firstSku([skus[0], skus[2]])?.skuId).toBe(1);
  expect(firstSku(skus, 4)).toBeUndefined();
  expect(normalizeSpecSkuList(null)).toEqual([]);
});

/**
 * The activity id equals the type unless a test says otherwise, so an expected id tells which tag
 * was picked.
 */
const tag = (activityType: number, more: Partial<ActivityTag> = {}) =>
  ({activityId: activityType, activityType, preferentialTag: '满减', ...more}) as ActivityTag;
/**
 * The two prices differ on purpose: 7 or 6 in a result shows which of them was used.
 */
const campaign = (tags: ActivityTag[], more: Partial<ActivityPrices> = {}) =>
  campaignOf({promotionPrice: 7, preferentialPrice: 6, tagDetailList: tags, couponList: [], ...more});

type Terms = Parameters<typeof pricesOf>[1] & Partial<Pick<SkuRecord, 'quantity' | 'unitPrice'>>;
// Tag 9 stands for the group purchase here and tag 12 for the flash sale. The order of precedence
// is tested by mixing them: 9 wins over 3, and 12 wins over 9 even before the sale begins, when
// activePrive is still 0. The member price is 8.35 * 0.9 = 7.515, rounded to 7.52. Prices that
// arrive as the text '0.00' must count as 0.
test.each<[string, Terms, object]>([
  ['below its ladder', {quantity: 0}, {ladderPrice: 10, originalPrice: 10, vipPrice: undefined}],
  ['by its quantity', {quantity: 50}, {ladderPrice: 9, ladderStep: 1, originalPrice: 10}],
  ['for a member', {quantity: 1, unitPrice: {'0-0': 8.35}, factor: 0.9}, {vipPrice: 7.52}],
  ['under a promotion', {campaign: campaign([tag(3)])}, {activePrive: 7, finalPrive: 6}],
  [
    'without a promotion',
    {campaign: campaign([], {promotionPrice: '0.00', preferentialPrice: '0.00'})},
    {activePrive: 0, finalPrive: 0},
  ],
  ['in a group', {campaign: campaign([tag(3), tag(9)])}, {activePrive: 6, finalPrive: 0}],
  ['before a flash sale', {campaign: campaign([tag(9), tag(12)])}, {activePrive: 0, seckillPrice: 6}],
  ['in a flash sale', {campaign: campaign([tag(12)]), isSeckillOn: true}, {activePrive: 6, seckillPrice: 6}],
])('goods cost %s', (_, {quantity = 1, unitPrice = LADDER, ...terms}, prices) =>
  expect(pricesOf({...NO_SKU, unitPrice, quantity}, terms)).toMatchObject(prices),
);

test('a campaign tells which coupons the buyer has, and puts the flash sale on the day of the gateway', () => {
  // The start is given as 3 January at 10:00, the present as 1 May at 15:30; months count from 0.
  // The time of day is kept and the date replaced, which gives 1 May at 10:00, even though that
  // has already passed.
  const {couponList, seckillStartTime, isPackage} = campaignOf(
    {
      tagDetailList: [tag(15)],
      couponList: [
        {couponId: 1, completeReceive: 3},
        {couponId: 2, completeReceive: 2},
      ],
      seckillStartTime: new Date(2024, 0, 3, 10).getTime(),
    } as ActivityPrices,
    new Date(2024, 4, 1, 15, 30).getTime(),
  );
  // Of the two values of completeReceive, 3 becomes status 1 and 2 becomes status 0.
  expect(couponList).toEqual([
    {id: 1, status: 1},
    {id: 2, status: 0},
  ]);
  expect(seckillStartTime).toBe(new Date(2024, 4, 1, 10).getTime());
  expect(isPackage).toBe(true);
  // The size must come from the text of the group purchase, 5人团, and not from the 满100 of the
  // promotion before it.
  expect(
    groupSizeOf(campaign([tag(3, {preferentialTagDesc: '满100'}), tag(9, {preferentialTagDesc: '5人团'})])),
  ).toBe(5);
});

// In the first case the buyer comes from an activity of type 3, which is no set meal, so the
// campaign's own tag 15 is taken. In the second he comes from type 15, and that activity wins over
// the campaign's.
test.each([
  ['their own activity', {activityType: 3, activityId: 9}, {activityId: 15}],
  [
    'the one that the buyer comes from',
    {activityType: 15, activityId: 9, belongType: 2},
    {activityId: 9, belongType: 2},
  ],
])('set meals are those of %s', (_, arrival, activity) =>
  expect(setMealActivityOf(arrival, campaign([tag(3), tag(15)]))).toMatchObject(activity),
);

/**
 * Days of May 2024 in local time, so the results do not depend on the time zone of the machine.
 */
const at = (day: number, hour: number) => new Date(2024, 4, day, hour).getTime();
// The window is 10 to 12 o'clock and comes back daily. At 13 on the 1st the next one starts at 10
// on the 2nd, but if the activity ends at 9 that day, there is none left. With 0 as the activity's
// end the sale waits with a start of 0, even at an hour within the window.
test.each([
  ['before its window', at(1, 9), at(8, 0), {status: 'wait', start: at(1, 10), until: at(1, 10)}],
  ['within it', at(1, 11), at(8, 0), {status: 'active', until: at(1, 12)}],
  ['after it, until the next day', at(1, 13), at(8, 0), {status: 'wait', start: at(2, 10)}],
  ['after the last window', at(1, 13), at(2, 9), {status: 'end'}],
  ['without an end', at(1, 11), 0, {status: 'wait', start: 0}],
])('a flash sale %s', (_, now, activityEndTime, state) =>
  expect(seckillAt(now, {startTime: at(1, 10), endTime: at(1, 12), activityEndTime})).toMatchObject(state),
);

const HANGZHOU = {provinceCode: '330000', cityCode: '330100'};
const goodsSent = (deliveryType: number, areas?: object[]) =>
  ({logistics: {deliveryType}, commodityAreaList: areas}) as unknown as CommodityDetail;
// Type 1 needs a known place that lies in a sales area, if there are areas. Types 2 and 3 reach
// the buyer whatever the areas say. HANGZHOU names no district, so goods sold in a single district
// of it do not count as deliverable.
test.each([
  ['without sales areas', goodsSent(1), HANGZHOU, true],
  ['to nobody knows where', goodsSent(1), undefined, false],
  ['that are fetched', goodsSent(2, [{provinceCode: '110000'}]), HANGZHOU, true],
  ['that need no delivery', goodsSent(3, [{provinceCode: '110000'}]), undefined, true],
  ['sold elsewhere', goodsSent(1, [{provinceCode: '110000'}]), HANGZHOU, false],
  ['sold in one district', goodsSent(1, [{...HANGZHOU, regionCode: '330106'}]), HANGZHOU, false],
])('goods %s: %#', (_, goods, place, reaches) => expect(isDeliverable(goods, place)).toBe(reaches));

const home = {id: 1, cityName: '杭州市'} as AddressRecord;
/**
 * The id is the same as that of `home`, so the stored choice can be recognised in the list and
 * replaced by its newer record.
 */
const moved = {...home, cityName: '宁波市'};
const toHome: DeliveryTo = {type: 'address', data: home};
const area: DeliveryTo = {type: 'areaIndexes', data: [{name: '浙江省', code: '330000'}]};
// An empty list means that the address is gone, while null means that nothing is known, so the
// stored choice stands. A guessed area is dropped, though the same area chosen by the buyer is
// kept.
test.each<[string, DeliveryTo, AddressRecord[] | null, DeliveryTo | undefined]>([
  ['an address that was changed since', toHome, [moved], {type: 'address', data: moved}],
  ['an address that was deleted since', toHome, [], undefined],
  ['an address while the list is missing', toHome, null, toHome],
  ['an area', area, [moved], area],
  ['an area that the app has guessed', {...area, isGuess: true}, [moved], undefined],
])('goods go to the last choice: %s', (_, stored, addresses, place) =>
  expect(currentChoice(stored, addresses)).toEqual(place),
);

test('the tab of the section under the tab bar is marked', () => {
  // The heights put b at 500 and c at 800, but their tabs are marked from 460 and 760, which is 40
  // earlier. A scroll position below 0 still belongs to the first section.
  const offsets = offsetsOf(
    ['a', 'b', 'c'],
    new Map([
      ['a', 500],
      ['b', 300],
      ['c', 100],
    ]),
  );
  expect([-5, 0, 459, 460, 760, 5000].map(y => activeSection(offsets, y))).toEqual([0, 0, 0, 1, 2, 2]);
  // The height of b has not been measured yet, so no tab is marked.
  expect(activeSection(offsetsOf(['a', 'b'], new Map([['a', 500]])), 10)).toBeUndefined();
});

// Two Chinese characters are masked, while two Latin letters stay as they are.
test.each([
  ['王', '王'],
  ['王五', '王...五'],
  ['ab', 'ab'],
  ['abc', 'a...c'],
  [null, ''],
])('%s shows as %s', (name, shown) => expect(maskedName(name)).toBe(shown));

/**
 * 12 pieces fall into the step from 10 to 99, so the ladder price is 9, while the group price is 6
 * and the original price 10. The tests below rely on these three numbers differing.
 */
const product = {
  productInfo: {
    id: 5,
    memberId: 4001,
    name: '水壶',
    mainPic: 'a.png',
    unitPricePicList: [entry(7, '红', LADDER)],
  },
  ids: {commodityId: 5},
  currentSku: {...NO_SKU, skuId: 7, quantity: 12, stockNum: 9},
  prices: pricesOf({...NO_SKU, unitPrice: LADDER, quantity: 12}, {campaign: campaign([tag(9)])}),
  marketingCampaign: campaign([tag(3), tag(9)]),
} as unknown as Product;

test('bought at once, goods go to checkout as the only line of their vendor', () => {
  // toMatchObject ignores further fields of the line, but the array's length has to match, so a
  // second line would fail.
  expect(orderLinesOf(product)).toMatchObject({
    shopId_4001: [
      {
        skuId: 7,
        count: 12,
        newPrice: 9,
        newAction: 1,
        unitPrice: LADDER,
        commoditySku: [{name: 'colour', value: '红'}],
        activityDetails: [{activityType: 3}, {activityType: 9}],
      },
    ],
  });
  expect(orderLinesOf({...product, marketingCampaign: undefined}).shopId_4001[0].activityDetails).toEqual([]);
});

test('a team goes into the order with its group purchase, and to friends with its address', () => {
  // The team's id belongs to the tag of the group purchase alone; the promotion beside it must
  // stay without one.
  expect(groupActivities(product, 88).map(({recordId}) => recordId)).toEqual([undefined, 88]);
  const mall = {shopId: 1, shopType: 1};
  const {webpageUrl, title} = invitationOf({...sharedGoods(product), teamId: 88, teamNum: 3, mall});
  expect(webpageUrl).toMatch(/\?commodityId=5&teamId=88&shopId=1&shopType=1&skuId=7$/);
  // The title sets the original price of 10 against the group price of 6, not against the ladder
  // price of 9.
  expect(title).toBe('原价：10 3人团 只需6元');
});
