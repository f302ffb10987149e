import {act, renderHook} from '@testing-library/react-native';
import type {DeliveryBatch} from '@/api/types/afterSale';
import {Toast} from '@/components/kit';
import {BATCH_PAGES} from './batchPages';
import {useBatches} from './useBatches';

let answer: Promise<unknown>;
jest.mock('@/components/Dialog/useQuestion', () => ({
  useQuestion: () => (_: string, onOk: () => Promise<unknown>) => {
    answer = onOk();
  },
}));

const tell = jest.spyOn(Toast, 'show').mockReturnValue(0);

const batch = (number: number, innerStatus: number) =>
  ({batch: number, deliveryId: 70 + number, innerStatus, innerStatusName: ''}) as DeliveryBatch;
const BATCHES = [batch(1, 4), batch(2, 3), batch(3, 3)];
const CONFIRM = BATCH_PAGES.RefundConfirmBack;

function open(step = CONFIRM.confirmation?.step) {
  const send = jest.fn(async () => ({code: 1000, message: '', data: null}));
  const page = {...CONFIRM, confirmation: {...CONFIRM.confirmation!, send}};
  const onRefresh = jest.fn();
  const recheck = jest.fn();
  const {result} = renderHook(() => useBatches({page, batches: BATCHES, step, onRefresh, recheck}));
  const confirm = () =>
    act(async () => {
      result.current.button?.onPress();
      await answer;
    });
  return {result, send, onRefresh, recheck, confirm};
}

test('deliveries are confirmed one after another, the newest first; a refused one is looked up anew', async () => {
  const {result, send, onRefresh, recheck, confirm} = open();
  expect(result.current.active).toBe(3);
  send.mockResolvedValueOnce({code: 1001, message: '系统繁忙', data: null});
  await confirm();
  expect(result.current.button).toBeDefined();
  expect(recheck).toHaveBeenCalledTimes(1);
  expect(tell).toHaveBeenLastCalledWith('系统繁忙');
  await confirm();
  expect(result.current.batches[2]).toMatchObject({innerStatus: 4, innerStatusName: '已确认退货回单'});
  expect(result.current.button).toBeUndefined();
  act(() => result.current.choose('2'));
  await confirm();
  act(() => result.current.choose('1'));
  expect(result.current.button).toBeUndefined();
  expect(send.mock.calls).toEqual([[73], [73], [72]]);
  expect(onRefresh).toHaveBeenCalledTimes(2);
});

test('while one delivery is being confirmed, another one can be', async () => {
  const {result, send, confirm} = open();
  send.mockReturnValueOnce(new Promise(() => {}));
  act(() => result.current.button?.onPress());
  act(() => result.current.choose('2'));
  await confirm();
  expect(send.mock.calls).toEqual([[73], [72]]);
  expect(result.current.batches.map(({innerStatus}) => innerStatus)).toEqual([4, 4, 3]);
});

test('at another step of the application nothing can be confirmed', () =>
  expect(open(12).result.current.button).toBeUndefined());
