import {NavigationRouteContext} from '@react-navigation/native';
import {act, render, screen} from '@testing-library/react-native';
import {observer} from 'mobx-react-lite';
import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import {Toast} from '@/components/kit';
import type {OrderLine} from '@/services/order/lines';
import {forgetEntries} from '@/services/unsent';
import {StoreProvider} from '@/stores';
import {RootStore} from '@/stores/rootStore';
import {useOrderInPreparation} from './useOrderInPreparation';

const mockIsFocused = jest.fn(() => true);
const mockNavigation = {isFocused: mockIsFocused};
jest.mock('@/services/navigation', () => ({usePageNavigation: () => mockNavigation}));

const reply = (data: unknown, code = 1000, message = '') => ({code, message, data}) as never;
const address = (id: number, more: Partial<AddressRecord> = {}) =>
  ({
    id,
    provinceCode: '33',
    cityCode: '3301',
    districtCode: '330106',
    isDefault: 0,
    ...more,
  }) as AddressRecord;

const sent = {deliveryType: 1, carriageType: 2, useTemplate: true, templateId: 3, weight: 1};
const line = (memberId: number, more: Partial<OrderLine> = {}): OrderLine => ({
  memberId,
  memberRoleId: 2,
  skuId: memberId * 10,
  count: 1,
  newPrice: 100,
  isAllArea: true,
  logistics: sent,
  ...more,
});

const price = jest.spyOn(PublicApi, 'postMarketingMobileActivityGoodsPriceCalculate');
const ways = jest.spyOn(PublicApi, 'postOrderMobileCreatePaymentFind');
const freight = jest.spyOn(PublicApi, 'postOrderBuyerProductFreeFreight');
const coupons = jest.spyOn(PublicApi, 'postMarketingMobileCouponListByOrder');
const points = jest.spyOn(PublicApi, 'postOrderMobileCreateLrcList');
const defaults = jest.spyOn(PublicApi, 'getLogisticsMobileReceiverAddressListDefault');

beforeEach(() => {
  forgetEntries();
  jest.spyOn(Toast, 'show').mockReturnValue(0);
  jest.spyOn(PublicApi, 'getOrderMobileCreateFindDeliveryDate').mockResolvedValue(reply(null));
  mockIsFocused.mockReturnValue(true);
  price.mockImplementation(async items => reply(items.map(({skuId}) => ({skuId, handPrice: 80}))));
  ways.mockResolvedValue(reply({required: false, payTypes: [], payNodes: []}));
  freight.mockResolvedValue(reply(5));
  coupons.mockResolvedValue(reply([]));
  points.mockResolvedValue(reply([]));
  defaults.mockResolvedValue(reply([address(1, {isDefault: 1})]));
});

/** The page, before whatever the test has the gateway answer. */
async function open(...lines: OrderLine[]) {
  const store = new RootStore();
  store.purchaseOrderStore.setShopMessageStore(
    Object.fromEntries(lines.map(one => [`shopId_${one.memberId}`, [one]])),
  );
  const page = {} as ReturnType<typeof useOrderInPreparation>;
  const Page = observer(() => {
    Object.assign(page, useOrderInPreparation());
    return null;
  });
  render(
    <NavigationRouteContext value={{key: 'page', name: 'ConfirmOrder'}}>
      <StoreProvider store={store}>
        <Page />
      </StoreProvider>
    </NavigationRouteContext>,
  );
  await act(async () => {});
  return {page, store};
}

test('an address chosen before the default one arrives stays, and freight counts for it alone', async () => {
  let tellDefault = (_: never) => {};
  defaults.mockReturnValue(new Promise(resolve => (tellDefault = resolve)));
  const {page, store} = await open(line(7));
  await act(async () => store.confirmOrderStore.setAddressInfo(address(9)));
  expect(page.isFreightKnown).toBe(false);
  await act(async () => tellDefault(reply([address(1, {isDefault: 1})])));
  expect(page.isFreightKnown).toBe(true);
  expect(page.order.address?.id).toBe(9);
  expect(freight.mock.calls.map(([{receiverAddressId}]) => receiverAddressId)).toEqual([9]);
  expect(page.order.amounts.total).toBe('85.00');
  freight.mockReturnValue(new Promise(() => {}));
  await act(async () => store.confirmOrderStore.setAddressInfo(address(1)));
  expect(page.isFreightKnown).toBe(false);
});

test.each([
  ['goes where the request wanted it', 2, 2],
  ['goes to the default address when the agreed one has gone', 9, 1],
])('an order from a quotation %s', async (_case, agreedAddressId, id) => {
  defaults.mockResolvedValue(reply([address(1, {isDefault: 1}), address(2)]));
  const {page} = await open(line(7, {isInquiry: true, agreedAddressId}));
  expect(page.order.address?.id).toBe(id);
});

test('each vendor keeps his own delivery, and a remark outlives new prices', async () => {
  const free = {...sent, deliveryType: 4};
  const {page} = await open(line(7, {logistics: free}), line(8, {logistics: free}));
  const place = {id: 5, provinceCode: '33'};
  act(() => page.delivery.choose(page.order.lines.shopId_7[0], {Index: 1, logisticsMessage: place}));
  act(() => page.wish('shopId_8', {remark: '急'}));
  price.mockResolvedValue(reply([{skuId: 80, handPrice: 60}]));
  await act(async () => page.renew());
  expect(page.order.deliveries).toEqual({shopId_7: {Index: 1, logisticsMessage: place}});
  expect(page.order.lines.shopId_8[0]).toMatchObject({remark: '急', estimatePrice: 60});
});

test.each([
  ['is there again for more of the same goods', {count: 2}, '急'],
  ['does not go out with other goods of the vendor', {skuId: 71}, undefined],
])('a remark that was left %s', async (_case, more, remark) => {
  const before = await open(line(7));
  act(() => before.page.wish('shopId_7', {remark: '急'}));
  screen.unmount();
  const {page} = await open(line(7, more));
  expect(page.order.lines.shopId_7[0].remark).toBe(remark);
});

test('points take off what they are worth now; other coupons take them back', async () => {
  const row = {relType: 0, vendorMemberId: 1, vendorRoleId: 1, enableDeductionAmount: 8};
  points.mockResolvedValue(reply([row]));
  const {page} = await open(line(7));
  act(() => page.choosePoints([row as never]));
  expect(page.order.amounts.points).toBe('8.00');
  points.mockResolvedValue(reply([{...row, enableDeductionAmount: 6}]));
  price.mockResolvedValue(reply([{skuId: 70, handPrice: 60}]));
  await act(async () => page.renew());
  expect(page.order.amounts.points).toBe('6.00');
  act(() => page.chooseCoupons([]));
  expect(page.order.deductions).toEqual([]);
});

test('when the gateway has refused the order, coupons follow the new prices, and the freight is asked for anew', async () => {
  const {page} = await open(line(7));
  expect(page.order.amounts.total).toBe('85.00');
  price.mockResolvedValue(reply([{skuId: 70, handPrice: 80}]));
  freight.mockResolvedValue(reply(9));
  await act(async () => page.renew());
  expect(page.order.amounts.total).toBe('89.00');
  price.mockResolvedValue(reply([{skuId: 70, handPrice: 30}]));
  await act(async () => page.renew());
  expect(coupons.mock.lastCall?.[0].orderAmount).toBe('30.00');
});

test('a coupon that was used up meanwhile leaves the order when the gateway has refused it', async () => {
  const coupon = (id: number) => ({id, belongType: 1, denomination: id});
  coupons.mockResolvedValue(reply([coupon(5), {...coupon(3), select: true}]));
  const {page} = await open(line(7));
  expect(page.order.amounts.coupon).toBe('3.00');
  act(() => page.chooseCoupons([coupon(5) as never]));
  expect(page.order.amounts.coupon).toBe('5.00');
  coupons.mockResolvedValue(reply([coupon(3)]));
  await act(async () => page.renew());
  expect(page.order.coupons).toEqual([]);
});

test.each<[string, () => unknown, Partial<OrderLine>, string | undefined]>([
  ['prices are refused', () => price.mockResolvedValue(reply(null, 1001, '商品已下架')), {}, '商品已下架'],
  ['pay ways are refused', () => ways.mockResolvedValue(reply(null, 1001, '繁忙')), {}, '繁忙'],
  [
    'there is no address, and no freight to nowhere',
    () => {
      defaults.mockResolvedValue(reply([]));
      freight.mockResolvedValue(reply(null, 1001, '地址不存在'));
    },
    {},
    '请选择收货地址',
  ],
  ['it is sold elsewhere', () => {}, {isAllArea: false}, '商品不在配送范围'],
  ['a pay way is missing', () => ways.mockResolvedValue(reply({required: true})), {}, '请选择支付类型'],
  ['nothing is missing', () => {}, {}, undefined],
  [
    'nothing has to be delivered',
    () => defaults.mockResolvedValue(reply([])),
    {logistics: undefined},
    undefined,
  ],
])('when %s, the order says so before it is sent', async (_, arrange, more, why) => {
  arrange();
  const {page} = await open(line(7, more));
  expect(page.obstacle?.why).toBe(why);
  expect(page.isSettling).toBe(false);
});

test('goods from a quotation are not priced anew; behind another page the order there is left alone', async () => {
  const {page, store} = await open(line(7, {isInquiry: true, newPrice: 42}), line(8));
  expect(price.mock.lastCall?.[0].map(({skuId}) => skuId)).toEqual([80]);
  expect(page.order.amounts.goods).toBe('122.00');
  mockIsFocused.mockReturnValue(false);
  const next = {shopId_9: [line(9)]};
  store.purchaseOrderStore.setShopMessageStore(next);
  price.mockResolvedValue(reply([{skuId: 80, handPrice: 60}]));
  await act(async () => page.renew());
  expect(store.purchaseOrderStore.shopMessageStore).toBe(next);
});
