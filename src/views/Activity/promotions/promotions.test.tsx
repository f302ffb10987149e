/*
 * Drives the promotion lists as a buyer would, by tapping and typing, and checks what reaches the
 * gateway, the order store and the navigation. The request function is replaced by a small gateway
 * that knows the SKUs in vendors and notes each list of ids it is asked for. The store and that
 * table are built anew before each test, so a test may alter them freely.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {Toast} from '@/components/kit';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import type {PromotionGoods} from '../promotionGoods';
import {CombinationList} from './CombinationList';
import {combinationRule} from './combinationRule';
import {GiveCouponList} from './GiveCouponList';
import {GiveProductList} from './GiveProductList';
import {SetMealList} from './SetMealList';

/**
 * Jest lifts the mock calls above the imports and lets their factories refer to outer variables
 * whose names begin with "mock", so the prefix has to stay.
 */
const mockNavigation = {navigate: jest.fn(), isFocused: () => true};
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));
// The real module is spread in first, so that constants such as CODE_SUCCESS remain and only the
// request itself is replaced.
jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
// This promise never settles, so no position can arrive in the middle of a test.
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

let store: RootStore;
/** The SKUs that the gateway knows, each with its vendor. */
let vendors: Record<number, number>;
/**
 * One entry per SKU request, in order of the calls.
 */
let asked: number[][];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Toast, 'show').mockReturnValue(undefined as never);
  mockNavigation.navigate.mockClear();
  asked = [];
  // SKUs 14 and 99 are left out on purpose of the tests: to this gateway they are unknown.
  vendors = {11: 7, 12: 8, 13: 7, 21: 9};
  // Other paths get a code that isn't success. For SKUs, unknown ids are dropped from the answer
  // without an error, and each commodityId is ten times the SKU id, matching the productId that
  // goods() sets.
  jest.mocked(request).mockImplementation(async (path, options) => {
    if (!path.endsWith('getCommodityByCommoditySkuIdList'))
      return {code: 4004, message: '', data: null} as never;
    const {idList} = options.data as {idList: number[]};
    asked.push(idList);
    const known = idList.filter(id => vendors[id]);
    const data = known.map(id => ({id, commodityId: id * 10, name: `SKU ${id}`, memberId: vendors[id]}));
    return {code: 1000, message: '', data} as never;
  });
  store = new RootStore();
});
afterEach(() => jest.useRealTimers());

const show = (list: ReactElement) => render(<StoreProvider store={store}>{list}</StoreProvider>);
/**
 * Advancing the timers inside act lets the pending promises and the renders they cause finish
 * before the next step.
 */
const press = async (name: string, position = 0) => {
  fireEvent.press(screen.getAllByText(name)[position]);
  await act(() => jest.advanceTimersByTimeAsync(100));
};
const lines = () => store.purchaseOrderStore.shopMessageStore;

const activity = (activityType: number) => ({
  id: 800,
  activityType,
  activityName: '促销',
  startTime: 1,
  endTime: 2,
  allowCoupon: 1,
  activityDefined: {num: 3, price: 99.5},
});
/**
 * Carries activities of both types, so the same goods suit each list; the combination line has to
 * pick type 8 from them.
 */
const goods = (skuId: number, more?: Partial<PromotionGoods>): PromotionGoods => ({
  id: skuId,
  productId: skuId * 10,
  skuId,
  name: `商品${skuId}`,
  price: 19.9,
  activityList: [activity(6), activity(8)],
  ...more,
});

// The first row shows that the activity's own numbers win over a label. In the second, "满100减10"
// doesn't match and the next label gives 99.5 for 3. In the third, one label lacks "任选" and the
// other has no amount before it, so no rule is found.
test.each([
  [{num: 2, price: 50}, ['99.5元任选3件'], {price: 50, count: 2}],
  [undefined, ['满100减10', '99.5元任选3件'], {price: 99.5, count: 3}],
  [{}, ['满3件减10元', '任选3件8折'], undefined],
])('goods of the activity %j that carry %j are offered by the rule %j', (activityDefined, labels, rule) => {
  const tags = labels.map(name => ({name}));
  const activityList = [{...activity(8), activityDefined}];
  expect(combinationRule([goods(11, {tags, activityList})])).toEqual(rule);
});

describe('a combination of three goods', () => {
  const rule = {count: 3, price: 99.5};
  const four = [11, 12, 13, 14].map(id => goods(id));

  // The early tap on the buy button ends in a message and sends no request, which is why asked
  // holds a single list. SKU 14 is missing from it because a fourth choice isn't taken. SKUs 11
  // and 13 share vendor 7 and thus one shop key.
  test('takes three, no fourth, and sends them to checkout by vendor', async () => {
    show(<CombinationList dataSource={four} rule={rule} belongType={2} />);
    await press('商品11');
    await press('商品13');
    await press('立即抢购');
    expect(Toast.show).toHaveBeenCalledWith('请选择3件商品');
    await press('商品12');
    await press('商品14');
    expect(screen.getByText('已选(3/3)')).toBeOnTheScreen();
    await press('立即抢购');
    expect(asked).toEqual([[11, 12, 13]]);
    expect(lines()).toMatchObject({
      shopId_7: [{skuId: 11, count: 1, saleTotalAmount: 19.9}, {skuId: 13}],
      shopId_8: [
        {
          skuId: 12,
          topActivityDetail: {
            activityId: 800,
            activityType: 8,
            belongType: 2,
            startTime: 1,
            endTime: 2,
            combination: {num: 3, price: 99.5},
          },
        },
      ],
    });
    expect(mockNavigation.navigate).toHaveBeenCalledWith('ConfirmOrder');
  });

  test('is not ordered in part', async () => {
    // The gateway now answers for two of the three SKUs, and that refuses the whole purchase.
    delete vendors[12];
    const before = lines();
    show(<CombinationList dataSource={four} rule={rule} belongType={1} />);
    for (const id of [11, 12, 13]) await press(`商品${id}`);
    await press('立即抢购');
    expect(Toast.show).toHaveBeenCalledWith('参数异常');
    // Compares by identity, so even an equal but newly set value would fail.
    expect(lines()).toBe(before);
    expect(mockNavigation.navigate).not.toHaveBeenCalled();
  });
});

test('a set meal shows what its goods cost apart', () => {
  // The second companion is made without a price, to show that the sum copes with it.
  const companion = (id: number, price?: number) => ({id, productId: id, productName: '', price}) as never;
  const group = {goodsSubsidiaryGroupDetailsList: [companion(1, 19.9), companion(2)], groupPrice: 35};
  show(<SetMealList dataSource={[goods(11, {companions: [group as never]})]} onClick={jest.fn()} />);
  expect(screen.getByText('套餐一')).toBeOnTheScreen();
  expect(screen.getByText('￥35.00')).toBeOnTheScreen();
  expect(screen.getByText('￥39.8')).toBeOnTheScreen();
});

test('gifts go along with the goods that earn them, also one that the gateway no longer knows', async () => {
  // The gift's id differs from its SKU id, so the expected ladders reveal which of the two was
  // used.
  const gift = (skuId: number, num: number) => ({
    id: skuId + 500,
    productId: 1,
    skuId,
    productName: `赠${skuId}`,
    num,
  });
  const group = (limitValue: number, ...list: object[]) => ({
    limitValue,
    groupPrice: 18,
    goodsSubsidiaryGroupDetailsList: list as never,
    groupNo: 1,
  });
  // SKU 21 is a gift at both thresholds, with different counts, yet is asked for once.
  const companions = [group(2, gift(21, 1)), group(5, gift(21, 2), gift(99, 1))];
  show(
    <GiveProductList
      dataSource={[goods(11, {companions, giveType: 2})]}
      belongType={1}
      onClick={jest.fn()}
    />,
  );
  await press('满5件送');
  expect(screen.getByText('数量x2')).toBeOnTheScreen();
  await press('立即购买');
  expect(asked).toEqual([[11, 21, 99]]);
  expect(lines()).toMatchObject({
    shopId_7: [
      {
        skuId: 11,
        isMain: true,
        topActivityDetail: {
          concreteType: 9,
          activityGoods: {productId: 110, skuId: 11},
          ladders: [
            {limitValue: 2, list: [{id: 521, skuId: 21, productId: 210, productName: 'SKU 21', num: 1}]},
            {
              limitValue: 5,
              list: [
                {id: 521, num: 2},
                {id: 599, skuId: 99, num: 1},
              ],
            },
          ],
          preferentialTagDescs: [{limit: 2, list: [{desc: '赠21', num: 1}]}, {limit: 5}],
        },
      },
    ],
  });
  // Gifts stay inside the goods' line. A line of its own for SKU 21 would have added a key for
  // vendor 9.
  expect(Object.keys(lines()!)).toEqual(['shopId_7']);
});

test('an emptied quantity orders the last one, and sums are exact', async () => {
  const coupons = [{limitValue: 100, list: []}];
  show(<GiveCouponList dataSource={[goods(11, {coupons, giveType: 1})]} belongType={1} />);
  expect(screen.getByText('满100元获赠')).toBeOnTheScreen();
  // After the 3 is cleared, the last count stands. Three times 19.9 in plain floating point is
  // 59.699999999999996, while the card must show 59.7.
  for (const text of ['3', '']) {
    fireEvent.changeText(screen.getByLabelText('数量'), text);
    act(() => jest.advanceTimersByTime(50));
  }
  expect(screen.getByText('￥59.7')).toBeOnTheScreen();
  await press('立即购买');
  // The line keeps the price of one piece beside the count, not the total on the card.
  expect(lines()).toMatchObject({shopId_7: [{count: 3, estimatePrice: 19.9}]});
});
