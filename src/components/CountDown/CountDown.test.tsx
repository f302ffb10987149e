/*
 * Tests the written time as a pure function, then the component under fake timers. `pass` moves
 * clock and timers together, whereas `sleep` moves the clock alone and then reports the app as
 * active.
 */
import {act, render, screen} from '@testing-library/react-native';
import {AppState, type AppStateStatus} from 'react-native';
import {CountDown} from '.';
import {formatSeconds} from './formatSeconds';

// 90,061 seconds are 1 day, 1 hour, 1 minute and 1 second. Without DD the day becomes 24 hours,
// hence 25. Zero gives the fixed text 00:00:00, whatever the pattern.
test.each([
  [90_061, 'HH:mm:ss', '25:01:01'],
  [90_061, 'DD:HH:mm:ss', '01:01:01:01'],
  [3725, 'mm:ss', '62:05'],
  [125, 'ss', '125'],
  [360_000, 'HH:mm:ss', '100:00:00'],
  [0, 'mm:ss', '00:00:00'],
])('%d seconds after %s read %s', (seconds, format, text) =>
  expect(formatSeconds(seconds, format).formatTimeString).toBe(text),
);

describe('on screen', () => {
  // The listener that the component registers, caught by the mock so that a test can call it.
  let tellAppState: (state: AppStateStatus) => void;

  beforeEach(() => {
    jest.useFakeTimers();
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
      tellAppState = listener;
      return {remove: jest.fn()};
    });
  });
  afterEach(() => jest.useRealTimers());

  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  /** The phone sleeps: its clock goes on, its timers do not. */
  const sleep = (seconds: number) =>
    act(() => {
      // `setSystemTime` changes `Date.now()` without firing any interval, which is how a sleeping
      // phone behaves.
      jest.setSystemTime(Date.now() + seconds * 1000);
      tellAppState('active');
    });

  test('five seconds end once, after five seconds', () => {
    const finish = jest.fn();
    render(<CountDown count={5} onFinish={finish} />);
    pass(4);
    expect(screen.getByText('00:00:01')).toBeOnTheScreen();
    expect(finish).not.toHaveBeenCalled();
    pass(10);
    expect(finish.mock.calls).toEqual([[0]]);
  });

  test('time in the background counts once, and never passes over the end', () => {
    const finish = jest.fn();
    render(<CountDown count={100} min={10} format="ss" onFinish={finish} />);
    pass(3);
    sleep(30);
    expect(screen.getByText('67')).toBeOnTheScreen();
    pass(1);
    expect(screen.getByText('66')).toBeOnTheScreen();
    // 66 less 200 would jump past the end at 10. The count stops at `min` instead, so `onFinish`
    // still gets its 10, once.
    sleep(200);
    expect(finish.mock.calls).toEqual([[10]]);
  });

  test('another count starts anew, and what is no number does not count', () => {
    const finish = jest.fn();
    // NaN is counted as 0, which equals the default `min`; the finish must stay silent all the
    // same.
    const {rerender} = render(<CountDown count={Number.NaN} onFinish={finish} />);
    pass(2);
    expect(finish).not.toHaveBeenCalled();
    rerender(<CountDown count={3} format="ss" onFinish={finish} />);
    expect(screen.getByText('03')).toBeOnTheScreen();
    pass(3);
    expect(finish).toHaveBeenCalledTimes(1);
  });
});
