import {act, renderHook} from '@testing-library/react-native';
import {useSubmit} from './useSubmit';

test('each row has a guard of its own, which opens again when its call has ended', async () => {
  const ends: Record<number, () => void> = {};
  const send = jest.fn(
    (id: number) =>
      new Promise<void>(resolve => {
        ends[id] = resolve;
      }),
  );
  const {result} = renderHook(() => useSubmit(send, id => id));
  const press = (id: number) => act(() => void result.current[0](id));
  [701, 701, 702].forEach(press);
  await act(async () => ends[701]());
  expect([...result.current[2]]).toEqual([702]);
  [701, 702].forEach(press);
  expect(send.mock.calls).toEqual([[701], [702], [701]]);
});
