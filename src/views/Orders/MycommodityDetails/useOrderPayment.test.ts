import {act, renderHook} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import type {BuyerOrder, PayWay} from '@/api/types/order';
import {Toast} from '@/components/kit';
import type {PayOutcome} from '@/components/Payment';
import {encryptedByAES} from '@/services/cipher';
import {useOrderPayment} from './useOrderPayment';

const mockPay = jest.fn();
const mockReset = jest.fn();
jest.mock('@/components/Payment', () => ({CHECKOUT_PAGES: [], usePayment: () => mockPay}));
jest.mock('@/services/useResetRoute', () => ({useResetRoute: () => ({resetRoute: mockReset})}));

const reply = (data: unknown, code = 1000) => ({code, message: '', data}) as never;
const leave = jest.fn();
const reload = jest.fn();
const payPoints = jest.spyOn(PublicApi, 'postOrderCreateBuyerPay');
const toast = jest.spyOn(Toast, 'show');

async function open(orderMode: number, ways: unknown = []) {
  jest.clearAllMocks();
  toast.mockReturnValue(0);
  jest.spyOn(PublicApi, 'getOrderMobileBuyerValidatePayType').mockResolvedValue(reply(ways));
  jest
    .spyOn(PublicApi, 'getMemberMobileLrcRightPointGet')
    .mockResolvedValue(reply({platformScore: 300, memberScore: 299}));
  const payments = [
    {showPay: false, payAmount: '700.00', batchNo: 1},
    {showPay: true, payAmount: '300.00', batchNo: 2, payType: 8, payChannel: 9},
  ];
  const order = {orderId: 7, orderMode, outerStatus: 8, totalAmount: '1000.00', payments};
  const page = renderHook(() => useOrderPayment(order as unknown as BuyerOrder, {leave, reload}));
  await act(async () => {});
  return page.result;
}

const way = (payChannel: number) => ({payType: 1, payChannel, payChannelName: '', fundMode: 3}) as PayWay;

test.each<[string, number, PayOutcome, () => void]>([
  ['the list', 2, {kind: 'paid'}, () => expect(leave).toHaveBeenCalled()],
  ['the list after the mini program', 11, {kind: 'unclear'}, () => expect(leave).toHaveBeenCalled()],
  [
    'the result',
    7,
    {kind: 'paid', tradeNo: 'T1'},
    () =>
      expect(mockReset.mock.calls[0][1]).toMatchObject([{name: 'SubmitSuccess', params: {tradeNo: 'T1'}}]),
  ],
  [
    'the page that takes it',
    4,
    {kind: 'page', page: {name: 'PayOrder'}},
    () => expect(mockReset.mock.calls[0][1]).toEqual([{name: 'PayOrder'}]),
  ],
  ['the order as it is now', 1, {kind: 'unclear'}, () => expect(reload).toHaveBeenCalled()],
  ['the order, perhaps paid elsewhere', 7, {kind: 'unpaid'}, () => expect(reload).toHaveBeenCalled()],
])('a payment leads to %s', async (_, payChannel, outcome, check) => {
  const payment = await open(3);
  mockPay.mockResolvedValue(outcome);
  await act(async () => payment.current.take(way(payChannel)));
  const message = {payChannel, fundMode: 3, payAmount: 300, orderIds: [7], batchNo: 2};
  expect(mockPay.mock.calls[0][0]).toMatchObject(message);
  check();
});

test('without a choice nothing is paid', async () => {
  const payment = await open(3);
  await act(async () => payment.current.take({}));
  expect(toast).toHaveBeenCalledWith('请选择支付类型');
  expect(mockPay).not.toHaveBeenCalled();
});

test('points pay what is due, when there are enough', async () => {
  const payment = await open(10);
  const [platform, member] = payment.current.ways ?? [];
  const clear = jest.fn();
  await act(async () => payment.current.take(member));
  await act(async () => payment.current.payPoints('135790', clear));
  expect(toast).toHaveBeenLastCalledWith('积分不足');
  expect(payPoints).not.toHaveBeenCalled();
  expect(payment.current.isAskingPassword).toBe(true);

  payPoints.mockResolvedValue(reply(null));
  await act(async () => payment.current.take(platform));
  await act(async () => payment.current.payPoints('135790', clear));
  const password = encryptedByAES('135790');
  expect(payPoints.mock.calls).toEqual([
    [{orderIds: [7], batchNo: 2, payChannel: 9, payType: 8, fundMode: 1, payPassword: password}],
  ]);
  expect(reload).toHaveBeenCalled();
  expect(mockPay).not.toHaveBeenCalled();
});
