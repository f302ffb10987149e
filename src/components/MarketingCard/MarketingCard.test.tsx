/*
 * Renders whole promotion cards and checks what a buyer sees and where a tap leads. Navigation is
 * replaced by a shared pair of mocks, cleared before each test, and the helpers `goods` and
 * `group` build the smallest data a card needs. One table checks `middleOf` alone, without
 * rendering.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {MarketingCard, type MarketingGoodsItem} from '.';
import {middleOf} from './bodies/GroupPurchaseBody';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with `mock`, so the prefix has to stay.
 */
const mockNavigation = {push: jest.fn(), navigate: jest.fn()};
// The object is read inside the inner function, when a component renders; reading it directly in
// the factory could come before it is set.
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));
// The promise never settles, so no position arrives to change a card in the middle of a test.
jest.mock('@/platform/position', () => ({currentPosition: () => new Promise(() => undefined)}));
beforeEach(() => jest.clearAllMocks());

/**
 * `productId` is ten times `id`, so an expected `commodityId` of 20 proves that goods 2 was opened
 * and that its product id was used, not its `id`.
 */
const goods = (id: number, more: Partial<MarketingGoodsItem> = {}): MarketingGoodsItem => ({
  id,
  productId: id * 10,
  productName: `商品${id}`,
  title: `商品${id}`,
  ...more,
});

// Each row holds the props, the texts that must show and those that must not. Without a layout the
// card takes the client form, with title and explanation; `shop` shows the title alone, and `mall`
// has no head.
test.each([
  [{type: 4}, ['折扣促销', '大牌商品低至$折'], []],
  [{type: 4, explain: '全场七折'}, ['折扣促销', '全场七折'], ['大牌商品低至$折']],
  [{type: 4, layoutType: 'shop'}, ['折扣促销'], ['大牌商品低至$折']],
  [{type: 4, layoutType: 'mall'}, [], ['折扣促销', '大牌商品低至$折']],
] as const)('the head of %j', (props, shown, hidden) => {
  render(<MarketingCard {...props} details={[]} />);
  for (const text of shown) expect(screen.getByText(text)).toBeOnTheScreen();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

test('a free trial costs 0, and goods without a former price have none struck', () => {
  render(
    <MarketingCard
      type={17}
      details={[goods(1, {discountPrice: 0, originalPrice: '59.00'}), goods(2, {discountPrice: '99.00'})]}
    />,
  );
  // The three are ¥0 and ¥59.00 of the first goods and ¥99.00 of the second. A zero price must not
  // be dropped as if it were missing, and a missing former price must not add a fourth.
  expect(screen.getAllByText(/^¥/)).toHaveLength(3);
  expect(screen.getByText('¥0')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('¥99.00'));
  expect(mockNavigation.push).toHaveBeenCalledWith('StocksSourcingDetail', {
    commodityId: 20,
    card: {name: '商品2'},
  });
});

// An even count takes the left of the two middle ones, so 4 gives index 1; an empty list gives -1.
test.each([
  [0, -1],
  [1, 0],
  [2, 0],
  [3, 1],
  [4, 1],
  [5, 2],
])('of %d thumbnails number %d is chosen at first', (count, index) => expect(middleOf(count)).toBe(index));

// Four goods start at index 1, hence 商品2. The tap on a thumbnail only selects; the tap on the name
// then opens the page.
test('a group purchase opens the goods whose thumbnail was tapped', () => {
  render(<MarketingCard type={13} details={[goods(1), goods(2), goods(3), goods(4)]} />);
  expect(screen.getByText('商品2')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', {name: '商品4'}));
  fireEvent.press(screen.getByText('商品4'));
  expect(mockNavigation.navigate).toHaveBeenCalledWith('StocksSourcingDetailGroup', {commodityId: 40});
});

/**
 * `limitValue` repeats `groupNo`, so in the gift test the group's number is also the count of
 * pieces to buy. A piece without an entry in `nums` counts once.
 */
const group = (groupNo: number, groupPrice: number, prices: number[], nums: number[] = []) => ({
  groupNo,
  groupPrice,
  limitValue: groupNo,
  goodsSubsidiaryGroupDetailsList: prices.map((price, index) => ({
    id: index,
    productId: index,
    productImgUrl: '',
    price,
    num: nums[index] ?? 1,
  })),
});

// The first group comes to 40 + 10 + 25.5 = 75.5.
test('a set meal adds its goods up to the cent, by the chosen group; its sold count is never made up', () => {
  const details = {
    productId: 5,
    title: '炒锅',
    discountPrice: 40,
    goodsSubsidiaryGroupList: [group(1, 69, [10, 25.5]), group(2, 95.5, [19.9, 19.9, 19.9])],
  };
  const {rerender} = render(<MarketingCard type={18} details={details} />);
  expect(screen.getByText('¥75.5')).toBeOnTheScreen();
  // The second group comes to 40 + 3 × 19.9 = 99.7, beside its own price of 95.5. Adding 19.9 in
  // binary fractions can leave a tail of digits, which must not reach the screen.
  fireEvent.press(screen.getByText('套餐2'));
  expect(screen.getByText('¥95.5')).toBeOnTheScreen();
  expect(screen.getByText('¥99.7')).toBeOnTheScreen();
  expect(screen.queryByText(/已抢/)).toBeNull();
  // The sold count appears only now that the data carries `buy`.
  rerender(<MarketingCard type={18} details={{...details, buy: 3}} />);
  expect(screen.getByText('已抢 3 件')).toBeOnTheScreen();
});

// The first group has pieces of 1 and 2, so both show a count, even the single one. The second has
// one piece of 1 and shows none.
test('gifts carry counts when one of them has more than one piece', () => {
  const detail = {goodsSubsidiaryGroupList: [group(2, 0, [10, 20], [1, 2]), group(5, 0, [30], [1])]};
  render(<MarketingCard type={8} details={[goods(1, {childType: 'goods', detail})]} />);
  expect(screen.getByText('满2件赠送')).toBeOnTheScreen();
  expect(screen.getAllByText(/^x\d$/)).toHaveLength(2);
  fireEvent.press(screen.getByText('满5件赠送'));
  expect(screen.getByText('原价30元')).toBeOnTheScreen();
  expect(screen.queryAllByText(/^x\d$/)).toHaveLength(0);
});

// The coupon with `num` 2 is drawn twice and the one with 0 not at all.
test('a gift coupon stands as often as it is given', () => {
  const list = [
    {id: 1, num: 2, denomination: 20, useConditionMoney: 199, typeName: ''},
    {id: 2, num: 0, denomination: 50, useConditionMoney: 499, typeName: ''},
  ];
  const detail = {
    giveCouponList: [
      {limitValue: 200, list},
      {limitValue: 500, list: null as never},
    ],
  };
  render(<MarketingCard type={9} details={[goods(1, {childType: 'coupons', detail})]} />);
  expect(screen.getAllByText('满199可使用')).toHaveLength(2);
  expect(screen.queryByText('满499可使用')).toBeNull();
  // The second step has null for its list; choosing it must not break the card, whose button still
  // opens the goods.
  fireEvent.press(screen.getByText('满500元获赠'));
  fireEvent.press(screen.getByRole('button', {name: '立即购买'}));
  expect(mockNavigation.navigate).toHaveBeenCalledWith('StocksSourcingDetail', {commodityId: 10});
});
