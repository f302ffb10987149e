import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import type {PriceCalculateItem} from '@/api/types/marketing';
import * as goodsLine from '@/components/GoodsLine';
import * as nearScreen from '@/components/NearScreen';
import {ListProvider} from './ListContext';
import {ListRows} from './ListRows';
import {PurchaseListModel} from './PurchaseListModel';
import {ShopCoupons} from './ShopCoupons';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({navigate: jest.fn()}),
}));

const reply = (data: unknown) => ({code: 1000, message: '', data}) as never;
const row = (id: number) => ({
  id,
  count: 1,
  stockCount: 9,
  isPublish: true,
  purchaseCommodityType: 1,
  commodityUnitPrice: {
    id: id * 10,
    unitPrice: {'0-0': 10},
    commodity: {id, name: `货${id}`, memberId: 7, memberRoleId: 1, storeName: '店'},
  },
});

test('a changed count redraws its own line alone, also once the new prices are there', async () => {
  jest
    .spyOn(PublicApi, 'getSearchMobileShopPurchaseGetPurchaseList')
    .mockResolvedValue(reply([1, 2, 3].map(row)));
  jest.spyOn(PublicApi, 'getMarketingMobileCouponListByShop').mockResolvedValue(reply([]));
  jest.spyOn(PublicApi, 'postSearchMobileShopPurchaseSaveOrUpdatePurchase').mockResolvedValue(reply(null));
  jest
    .spyOn(PublicApi, 'postMarketingMobileActivityGoodsPriceCalculate')
    .mockImplementation(async items =>
      reply(
        (items as PriceCalculateItem[]).map(({purchaseId}) => ({purchaseId, handPrice: 9, giveList: []})),
      ),
    );
  // Nothing has a place on a screen here: every card is drawn.
  jest.spyOn(nearScreen, 'useNearScreen').mockReturnValue({waiting: undefined as never, look: () => {}});
  const list = new PurchaseListModel({shopAndSite: {shopId: 88, shopType: 1}} as never);
  await list.load();
  await act(async () => list.tickAll());
  render(
    <ListProvider value={list}>
      <ListRows isLoggedIn coupons={new ShopCoupons(88)} onShowCoupons={() => {}} />
    </ListProvider>,
  );

  const draw = jest.spyOn(goodsLine, 'GoodsLine');
  await act(async () => fireEvent.press(screen.getAllByRole('button', {name: '增加'})[1]));
  expect(list.totals.allPrice).toBe(36);
  expect(new Set(draw.mock.calls.map(([{name}]) => name))).toEqual(new Set(['货2']));
});
