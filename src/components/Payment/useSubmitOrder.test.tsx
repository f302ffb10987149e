import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {Root} from '@/components/OverlayHost';
import {AppMissing} from '@/platform/AppMissing';
import {alipay} from '@/platform/alipay';
import {wechat} from '@/platform/wechat';
import type {PreparedOrder} from '@/services/order/orderBody';
import {useSubmitOrder} from './useSubmitOrder';

const reply = (data: unknown, code = 1000, message = '') => ({code, message, data}) as never;
const created = (more: object = {}) => reply({orderIds: [7], paymentRequired: true, payAmount: 9, ...more});

const Stack = createNativeStackNavigator();
const Page = () => null;
let submit: (order: PreparedOrder) => unknown;
function ConfirmOrder() {
  [submit] = useSubmitOrder();
  return null;
}

const PAGES = ['Home', 'PayOrder', 'OfflineTransfer', 'PayWebView', 'SubmitSuccess'];
const ORDER_PAGES = ['MycommodityDetails', 'MycommodityList'];

function openCheckout() {
  const container = createNavigationContainerRef();
  render(
    <Root>
      <NavigationContainer
        ref={container}
        initialState={{routes: [{name: 'Home'}, {name: 'ConfirmOrder'}], index: 1}}
      >
        <Stack.Navigator>
          <Stack.Screen name="ConfirmOrder" component={ConfirmOrder} />
          {[...PAGES, ...ORDER_PAGES].map(name => (
            <Stack.Screen key={name} name={name} component={Page} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Root>,
  );
  return () => container.getRootState()!.routes.map(({name, params}) => [name, params]);
}

let goods = 100;
/** Other goods each time: an order that got no answer is remembered by them. */
const orderOf = (payChannel: number, payType = 1, count = 1) =>
  ({
    lines: {shopId_4: [{memberId: 4, memberRoleId: 5, storeId: 6, skuId: goods, count}]},
    amounts: {total: '9.00'},
    payWay: {payType, payChannel},
    deliveries: {},
    coupons: [],
    deductions: [],
  }) as unknown as PreparedOrder;

const toast = jest.spyOn(Toast, 'show').mockReturnValue(0);
const create = jest.spyOn(PublicApi, 'postOrderMobileCreateBuyer');
const pay = jest.spyOn(PublicApi, 'postOrderMobileCreateBuyerPay');
const confirm = jest.spyOn(PublicApi, 'postPayEAccountAllInPayConfirmPay');
const press = async (order: PreparedOrder) => {
  await act(async () => {
    await submit(order);
  });
};

beforeEach(() => {
  // A dialog that is still fading must not outlive the tests.
  jest.useFakeTimers();
  jest.resetAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(true);
  toast.mockReturnValue(0);
  create.mockResolvedValue(created());
  goods++;
});

const ORDER = ['MycommodityDetails', {orderId: 7, categoryIndex: 0}];
const success = (more: object) => ['SubmitSuccess', {orderId: 7, storeId: 6, ...more}];
const paid = success({tradeNo: 'T1', isPaid: true});
const WECHAT = '{"partnerid":"p"}';
const ALIPAY = 'https://alipay?trade_no=T1';

type Outcome = {errCode?: number; resultStatus?: string} | Error;
test.each<[string, number, unknown, Outcome | undefined, unknown]>([
  ['WeChat, paid', 2, {codeUrl: WECHAT, tradeNo: 'T1'}, {errCode: 0}, paid],
  ['WeChat, cancelled', 2, {codeUrl: WECHAT, tradeNo: 'T1'}, {errCode: -2}, ORDER],
  ['WeChat, missing', 2, {codeUrl: WECHAT, tradeNo: 'T1'}, new AppMissing(''), ORDER],
  ['WeChat, without its parameters', 2, {codeUrl: 'no', tradeNo: 'T1'}, {errCode: 0}, ORDER],
  ['Alipay, paid', 1, {codeUrl: ALIPAY, tradeNo: 'T1'}, {resultStatus: '9000'}, paid],
  ['Alipay, cancelled', 1, {codeUrl: ALIPAY, tradeNo: 'T1'}, {resultStatus: '6001'}, ORDER],
  ['Alipay, failed', 1, {codeUrl: ALIPAY, tradeNo: 'T1'}, {resultStatus: '4000'}, ORDER],
  [
    'Alipay, not known',
    1,
    {codeUrl: ALIPAY, tradeNo: 'T1'},
    {resultStatus: '8000'},
    success({tradeNo: 'T1', isPaid: false}),
  ],
  ['Alipay, missing', 1, {codeUrl: ALIPAY, tradeNo: 'T1'}, new AppMissing(''), ORDER],
  ['the gateway', 7, {tradeNo: 'T1'}, undefined, paid],
  [
    'a web page',
    12,
    {codeUrl: 'https://pay'},
    undefined,
    ['PayWebView', {url: 'https://pay', title: '支付宝支付', orderId: 7}],
  ],
  ['the balance', 4, null, undefined, ['PayOrder', undefined]],
  ['credit', 6, null, undefined, ['PayOrder', undefined]],
  ['a transfer', 5, null, undefined, ['OfflineTransfer', {storeId: 6}]],
  ['a mini program that does not open', 11, null, {errCode: -1}, ORDER],
  ['an unknown channel', 16, null, undefined, ['PayOrder', undefined]],
])('an order paid by %s leads on, and never back to checkout', async (_, channel, data, outcome, last) => {
  const answer = async () => {
    if (outcome instanceof Error) throw outcome;
    return outcome as never;
  };
  jest.spyOn(wechat, 'pay').mockImplementation(answer);
  jest.spyOn(wechat, 'launchMiniProgram').mockImplementation(answer);
  jest.spyOn(alipay, 'pay').mockImplementation(answer);
  pay.mockResolvedValue(reply(data));
  const stack = openCheckout();
  await press(orderOf(channel));
  expect(stack()).toEqual([['Home', undefined], last]);
});

test.each([
  ['is refused', () => reply(null, 1001, '通道维护中'), '通道维护中'],
  [
    'is accepted without the way to pay',
    () => reply(null, 1000, '操作成功'),
    '支付未能开始，请稍后在订单中支付',
  ],
  ['gets no answer', () => Promise.reject({status: 3000}), undefined],
])('a payment that %s leads to the order, and never reads as done', async (_, answer, told) => {
  pay.mockImplementation(async () => answer());
  const stack = openCheckout();
  await press(orderOf(2));
  expect(stack().at(-1)).toEqual(ORDER);
  expect(toast.mock.calls.map(([text]) => text)).toEqual(told ? [told] : []);
});

test('points are never paid in a mini program, and nothing due counts as paid', async () => {
  const launch = jest.spyOn(wechat, 'launchMiniProgram');
  const stack = openCheckout();
  await press(orderOf(11, 10));
  expect(stack().at(-1)).toEqual(ORDER);
  expect(launch).not.toHaveBeenCalled();

  screen.unmount();
  create.mockResolvedValue(created({paymentRequired: false}));
  const next = openCheckout();
  await press(orderOf(4));
  expect(next().at(-1)).toEqual(success({isPaid: true}));
});

test.each([
  [13, '123456', 1000, paid],
  [15, '12345', 1001, ORDER],
])('channel %d asks for the code %s', async (channel, code, answer, last) => {
  pay.mockResolvedValue(reply({tradeNo: 'T1'}));
  confirm.mockResolvedValue(reply(null, answer, '验证码错误'));
  const stack = openCheckout();
  await press(orderOf(channel));
  await act(async () => fireEvent.changeText(screen.getByLabelText('请输入验证码'), code));
  expect(confirm).toHaveBeenCalledWith({tradeCode: 'T1', verificationCode: code});
  expect(stack().at(-1)).toEqual(last);
});

test('one purchase is one order: quick presses, presses while it is paid, presses after a refusal', async () => {
  create.mockResolvedValueOnce(reply(null, 1001, '库存不足'));
  jest.spyOn(wechat, 'pay').mockReturnValue(new Promise(() => {}));
  pay.mockResolvedValue(reply({codeUrl: WECHAT, tradeNo: 'T1'}));
  const stack = openCheckout();
  await press(orderOf(2));
  expect(toast).toHaveBeenCalledWith('库存不足');
  expect(stack().at(-1)?.[0]).toBe('ConfirmOrder');

  await act(async () => {
    submit(orderOf(2));
    submit(orderOf(2));
  });
  expect(create).toHaveBeenCalledTimes(2);
  await press(orderOf(2));
  expect(create).toHaveBeenCalledTimes(2);
  expect(stack().at(-1)).toEqual(ORDER);
});

test('an order without an answer may exist: the next press asks, also on a page opened anew', async () => {
  create.mockRejectedValueOnce({status: 3000});
  openCheckout();
  await press(orderOf(4));
  screen.unmount();
  const stack = openCheckout();
  await act(async () => {
    submit(orderOf(4));
  });
  expect(create).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.press(screen.getByRole('button', {name: '查看订单'})));
  expect(stack().at(-1)?.[0]).toBe('MycommodityList');

  // Other goods are another order.
  await press(orderOf(4, 1, 2));
  expect(create).toHaveBeenCalledTimes(2);
});
