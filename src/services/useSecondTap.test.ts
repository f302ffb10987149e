import {renderHook} from '@testing-library/react-native';
import {useSecondTap} from './useSecondTap';

test('a quick second tap for the same sends nothing, however late the first answer has come', async () => {
  jest.useFakeTimers();
  const unlessSecondTap = renderHook(useSecondTap).result.current;
  const sent: string[] = [];
  const send = (wish: string) => async () => {
    sent.push(wish);
    await new Promise(resolve => setTimeout(resolve, 1000));
  };
  for (const [wish, pause] of [
    ['1 grey', 0],
    ['1 grey', 300],
    ['2 grey', 0],
    ['1 grey', 500],
  ] as const) {
    await jest.advanceTimersByTimeAsync(pause);
    const tap = unlessSecondTap(wish, send(wish));
    await jest.advanceTimersByTimeAsync(1000);
    await tap;
  }
  expect(sent).toEqual(['1 grey', '2 grey', '1 grey']);
});
