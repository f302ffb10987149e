import {act, renderHook} from '@testing-library/react-native';
import type {ActivityGoods} from '@/api/types/marketing';
import type {LoginResult} from '@/api/types/member';
import type {ClientBlock, CouponBlock, MarketingBlock} from '@/api/types/template';
import {request} from '@/services/request';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import type {MarketingHome} from './homes';
import {cardGoods} from './rows';
import {useMarketingBlocks} from './useMarketingBlocks';

jest.mock('@/services/request', () => ({...jest.requireActual('@/services/request'), request: jest.fn()}));
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));

const HOUR = 3_600_000;
type Asked = {call: string; given: Record<string, unknown>; answer: (data: unknown) => Promise<void>};

let asked: Asked[];
let store: RootStore;

beforeEach(async () => {
  asked = [];
  jest.mocked(request).mockImplementation((path, options) => {
    const call = path.split('/').pop() ?? '';
    if (!/ActivityCardAdorn$|receive$/i.test(path)) return Promise.resolve({code: 4004} as never);
    return new Promise((resolve, reject) => {
      const answer = async (data: unknown) => {
        if (data instanceof Error) reject(data);
        else resolve({code: data ? 1000 : 4004, message: '', data} as never);
        await settle();
      };
      asked.push({call, given: (options?.params ?? options?.data) as Asked['given'], answer});
    });
  });
  store = new RootStore();
  await store.userStore.isRestored;
  await store.userStore.removeUserInfo();
  await store.userStore.setShopAndSite({shopId: 90, shopName: '', shopType: 1});
});

/** The gateway's functions load before they are called. */
const settle = () => act(() => new Promise(resolve => setTimeout(resolve)));

async function open(home: MarketingHome, marketing: ClientBlock[], coupon?: CouponBlock) {
  const view = renderHook(
    (template: Parameters<typeof useMarketingBlocks>[1]) => useMarketingBlocks(home, template),
    {
      initialProps: {marketing, coupon},
      wrapper: ({children}) => <StoreProvider store={store}>{children}</StoreProvider>,
    },
  );
  await settle();
  return view;
}

const block = (marketingName: MarketingBlock['marketingName'], ...id: number[]): MarketingBlock => ({
  marketingName,
  details: {id},
});
const row = (id: number, prices: Partial<ActivityGoods> = {}): ActivityGoods => ({
  id,
  productId: id,
  productName: '',
  productImgUrl: '',
  price: 100,
  ...prices,
});
const coupon: CouponBlock = {details: {title: '恭喜', id: [{id: 7, belongType: 2}]}};
const logIn = () => act(() => store.userStore.setUserInfo({memberId: 1} as LoginResult));

test.each([
  [{}, {discountPrice: '100.00', originalPrice: undefined}],
  [{activityPrice: 79.9}, {discountPrice: '79.90', originalPrice: '100.00'}],
  [{activityPrice: 0}, {discountPrice: 0, originalPrice: '100.00'}],
])('activity prices %j are shown as %j', (prices, shown) => {
  const goods = cardGoods('plummet', row(1, prices));
  expect({discountPrice: goods.discountPrice, originalPrice: goods.originalPrice}).toEqual(shown);
  expect(cardGoods('giveProduct', row(1, prices)).detail).toMatchObject(JSON.parse(JSON.stringify(shown)));
});

test.each<[MarketingHome, string, unknown[]]>([
  ['client', 'activityCardAdorn', ['1,2', '3,4', [5]]],
  ['channel', 'activityCardAdorn', ['1,2', [3, 4], [5]]],
  ['shop', 'storeActivityCardAdorn', [[1, 2], [3, 4], [5]]],
])('the %s home asks %s once for each block that has goods', async (home, call, ids) => {
  await open(home, [
    block('plummet', 1, 2),
    {marketingName: 'advert'},
    block('secKill'),
    {marketingName: 'bargain'},
    block('fullQuantityDiscount', 3, 4),
    block('setMeal', 5),
  ]);
  for (let index = 0; index < asked.length; index++) await asked[index].answer([]);
  expect(asked.map(entry => [entry.call, entry.given.ids])).toEqual(ids.map(value => [call, value]));
});

test.each<MarketingHome>(['client', 'self'])(
  'on the %s home one failure leaves the rest whole',
  async home => {
    await logIn();
    const [first, second, third] = [block('plummet', 1), block('discount', 2), block('setMeal', 3)];
    const {result} = await open(home, [first, second, third], coupon);
    const replies: Record<string, unknown> = {1: new Error('网络超时'), 2: [row(2)], 3: null};
    // The self-operated home asks for the next block only after an answer.
    for (let index = 0; index < asked.length; index++) {
      const {ids} = asked[index].given;
      await asked[index].answer(ids ? replies[String(ids)] : new Error('网络超时'));
    }
    expect(asked).toHaveLength(4);
    expect(result.current.detailsOf(first)).toEqual([]);
    expect(result.current.detailsOf(second)).toMatchObject([{id: 2}]);
    expect(result.current.detailsOf(third)).toBeNull();
    expect(result.current.couponPopup.visible).toBe(false);
  },
);

test('a reloaded template keeps the goods on screen until the new ones are there, and ignores late replies', async () => {
  const shown = block('plummet', 1);
  const {result, rerender} = await open('client', [shown]);
  await asked[0].answer([row(1)]);
  rerender({marketing: [{...shown}]});
  await settle();
  rerender({marketing: [{...shown}]});
  await settle();
  expect(result.current.detailsOf(shown)).toMatchObject([{id: 1}]);
  await asked[2].answer([row(3)]);
  await asked[1].answer([row(2)]);
  expect(result.current.detailsOf(shown)).toMatchObject([{id: 3}]);
});

test.each<[MarketingHome, number, string]>([
  ['client', 95, 'validTimeEnd'],
  ['channel', 90, 'releaseTimeEnd'],
  ['self', 90, 'releaseTimeEnd'],
])('the %s home hands out coupons of shop %d and counts their days to %s', async (home, shopId, end) => {
  const {unmount} = await open(home, [], coupon);
  expect(asked).toHaveLength(home === 'channel' ? 1 : 0);
  unmount();

  asked = [];
  store.templateStore.setClientMallId(95);
  await logIn();
  const {result} = await open(home, [], coupon);
  expect(asked[0].given).toEqual({shopId, couponList: [{belongType: 2, couponId: 7}]});
  await asked[0].answer([{id: 7, [end]: Date.now() + 36 * HOUR}]);
  expect(result.current.couponPopup).toMatchObject({
    visible: true,
    title: '恭喜',
    data: [{id: 7, expiredDay: 1}],
  });
  act(() => result.current.couponPopup.onClose());
  expect(result.current.couponPopup.visible).toBe(false);
});

test.each<[MarketingHome, string[]]>([
  ['self', ['storeActivityCardAdorn']],
  ['shop', ['storeActivityCardAdorn', 'receive']],
])('while its first card loads, the %s home has asked for %j', async (home, calls) => {
  await logIn();
  await open(home, [block('plummet', 1), block('discount', 2)], coupon);
  expect(asked.map(({call}) => call)).toEqual(calls);
});

test('coupons that were on their way when the page was pulled down are shown', async () => {
  await logIn();
  const {result, rerender} = await open('self', [], coupon);
  rerender({marketing: [], coupon: {...coupon}});
  await settle();
  await asked[1].answer([]);
  await asked[0].answer([{id: 7}]);
  expect(result.current.couponPopup).toMatchObject({visible: true, title: '恭喜', data: [{id: 7}]});
});
