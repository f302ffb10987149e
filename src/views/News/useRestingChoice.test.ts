import {act, renderHook} from '@testing-library/react-native';
import {useRestingChoice} from './useRestingChoice';

test('only the last of several taps comes to rest, each counted by itself', () => {
  jest.useFakeTimers();
  const {result} = renderHook(() => useRestingChoice(500));
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

  act(() => result.current.choose(2));
  wait(400);
  act(() => result.current.choose(2));
  wait(400);
  expect(result.current).toMatchObject({index: 2, turn: 2, isAtRest: false});
  wait(100);
  expect(result.current).toMatchObject({index: 2, turn: 2, isAtRest: true});
});
