import {Debounced} from './debounced';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('leading: the first call runs, and every dropped one makes the pause longer', () => {
  const run = jest.fn();
  const open = Debounced.use(run, 500, true);
  for (const [call, wait] of [
    [1, 300],
    [2, 300],
    [3, 600],
    [4, 0],
  ]) {
    open(call);
    jest.advanceTimersByTime(wait);
  }
  expect(run.mock.calls).toEqual([[1], [4]]);
});

test('trailing: the last call of a burst runs after the pause', () => {
  const run = jest.fn();
  const report = Debounced.use(run, 40);
  for (const value of [1, 2, 3]) report(value);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(40);
  expect(run.mock.calls).toEqual([[3]]);
});
