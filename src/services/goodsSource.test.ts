import {goesByMembers, goodsOf, MALL_GOODS, sellerOf} from './goodsSource';
import {request} from './request';

jest.mock('./request', () => ({...jest.requireActual('./request'), request: jest.fn()}));

const PAGE = {current: 1, pageSize: 10};

test.each([
  ['shop', 'store', {storeId: 5}, undefined],
  ['own', 'self', {memberId: 5}, undefined],
  ['channel', 'channel', {channelMemberId: 5}, 3],
  ['ichannel', 'channel', {channelMemberId: 5}, 4],
] as const)(
  'goods, categories and brands of the kind %s are asked for with the owner’s id',
  async (seller, family, owner, type) => {
    const source = goodsOf(seller, 5);
    await source?.findGoods(PAGE);
    await source?.loadCategories();
    await source?.loadBrands();
    const calls = jest.mocked(request).mock.calls.splice(0);
    expect(calls.map(([path, options]) => [path, options?.data ?? options?.params])).toEqual([
      [`/search/mobile/shop/${family}/getCommodityList`, {...PAGE, ...owner}],
      [`/search/mobile/shop/${family}/getCustomerCategoryTree`, owner],
      [`/search/mobile/shop/${family}/getBrand`, owner],
    ]);
    expect(calls[0][1]?.headers?.type).toBe(type);
  },
);

test('an owner without an id, or of an unknown kind, is never asked for', () => {
  expect(goodsOf('shop', undefined)).toBeUndefined();
  expect(goodsOf('market' as never, 5)).toBeUndefined();
  expect(MALL_GOODS.hasOwnCategories).toBe(false);
});

test.each([
  [1, 1, 'shop', false],
  [1, 3, 'own', true],
  [3, 1, 'channel', true],
  [4, 1, 'ichannel', true],
  [2, 1, undefined, false],
  [5, 1, undefined, false],
])(
  'in a mall of type %d and property %d the seller is of the kind %s',
  (shopType, property, seller, byMember) => {
    const mall = {shopType, property} as never;
    expect(sellerOf(mall)).toBe(seller);
    expect(goesByMembers(mall)).toBe(byMember);
  },
);
