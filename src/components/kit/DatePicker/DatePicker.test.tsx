/*
 * Exercises the date picker through what a user does: turning columns, confirming and cancelling,
 * and it checks the clamping in `nearestDate` directly. The helpers find columns and buttons by
 * their accessible names, so those names are part of what is tested. Dates are built in local
 * time, as the picker does it.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {DatePicker} from '.';
import {nearestDate, type Parts} from './dateParts';

/**
 * Takes the month from 1, unlike `Date`: `day(2024, 3, 5)` is the 5th of March.
 */
const day = (year: number, month: number, date: number) => new Date(year, month - 1, date).getTime();

/** Turns a column by one option, as a screen reader does. */
const turn = (column: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('adjustable', {name: column}), 'accessibilityAction', {
    nativeEvent: {actionName},
  });

const confirm = () => fireEvent.press(screen.getByRole('button', {name: '确定'}));

/**
 * These months count from 0, so the range runs from 10 February 2024, 8:30, to 1 February 2030,
 * 0:00.
 */
const min = new Date(2024, 1, 10, 8, 30);
const max = new Date(2030, 1, 1);

// Parts are clamped one by one from the year down. That is why 20 January 2024 becomes 20 February
// and not `min`: only the month lies below its range, and the 20th is allowed in February.
test.each<[Parts, Date]>([
  [[2024, 4, 31, 9, 0], new Date(2024, 3, 30, 9, 0)],
  [[2025, 2, 29, 9, 0], new Date(2025, 1, 28, 9, 0)],
  [[2024, 1, 20, 9, 0], new Date(2024, 1, 20, 9, 0)],
  [[2024, 2, 10, 8, 0], min],
  [[2031, 5, 5, 5, 5], max],
])('the nearest date to %j', (wanted, nearest) => expect(nearestDate(wanted, min, max)).toEqual(nearest));

// The first confirm has to return the seconds and milliseconds as well, since nothing was turned.
// Then the month goes from March to April, showing the 30th, and on to May, where the 31st is
// back.
test('confirming reports the start value, or what was turned; the 31st survives a short month', () => {
  const onConfirm = jest.fn();
  const value = new Date(2024, 2, 31, 10, 20, 30, 400).getTime();
  render(<DatePicker visible value={value} onConfirm={onConfirm} />);
  confirm();
  turn('月', 'increment');
  confirm();
  turn('月', 'increment');
  confirm();
  const [first, april, may] = onConfirm.mock.calls.map(([date]) => date);
  expect(first).toBe(value);
  expect([new Date(april).getDate(), new Date(may).getDate()]).toEqual([30, 31]);
});

// The second row shows the default start of the wheel, which is 1 February 2000 because `Date`
// counts months from 0.
test.each([
  ['before the earliest date', {value: day(2024, 3, 1), minDate: day(2024, 3, 5)}, day(2024, 3, 5)],
  ['before the wheel begins', {value: day(1999, 1, 1)}, day(2000, 2, 1)],
  ['after the latest date', {value: day(2024, 3, 9), maxDate: day(2024, 3, 8)}, day(2024, 3, 8)],
])('a start value %s moves into the range', (_where, props, expected) => {
  const onConfirm = jest.fn();
  render(<DatePicker visible {...props} onConfirm={onConfirm} />);
  confirm();
  expect(onConfirm).toHaveBeenCalledWith(expected);
});

// The default end is the later of 2030 and two years from now: 2027 gives 2030, and 2030 gives
// 2032. The start value in 2050 lies beyond both, so confirming reports the end itself.
test.each([
  ['goes to 2030', day(2027, 1, 1), day(2030, 2, 1)],
  ['still has days to come in that year', day(2030, 6, 15), day(2032, 2, 1)],
])('a wheel without an end of its own %s', (_what, today, end) => {
  // The clock has to be set before rendering, as the picker reads the current year while it
  // renders.
  jest.useFakeTimers({now: today});
  const onConfirm = jest.fn();
  render(<DatePicker visible value={day(2050, 1, 1)} onConfirm={onConfirm} />);
  confirm();
  expect(onConfirm).toHaveBeenCalledWith(end);
  jest.useRealTimers();
});

test('the cancel button tells only the handler of its own', () => {
  const [toggle, onCacel] = [jest.fn(), jest.fn()];
  const {rerender} = render(<DatePicker visible toggle={toggle} onCacel={onCacel} />);
  fireEvent.press(screen.getByRole('button', {name: '取消'}));
  expect([toggle.mock.calls.length, onCacel.mock.calls.length]).toEqual([0, 1]);
  rerender(<DatePicker visible toggle={toggle} />);
  fireEvent.press(screen.getByRole('button', {name: '取消'}));
  expect(toggle).toHaveBeenCalledTimes(1);
});

test('a date field changes only when its picker is confirmed', () => {
  jest.useFakeTimers();
  // Lets a second of fake time pass, within which a closed sheet has to leave the tree.
  const slideDown = () => act(() => jest.advanceTimersByTime(1000));
  const onChange = jest.fn();
  render(<DatePicker.FormDatePicker labelText="日期" value={day(2024, 3, 5)} onChange={onChange} />);
  const open = () => fireEvent.press(screen.getByRole('button', {name: '日期 2024-03-05'}));
  open();
  turn('日', 'increment');
  fireEvent.press(screen.getByRole('button', {name: '取消'}));
  slideDown();
  expect(screen.queryByText('日期选择')).toBeNull();
  open();
  turn('年', 'decrement');
  confirm();
  // The 5th, not the 6th, proves that the day turned before cancelling was dropped when the picker
  // opened again.
  expect(onChange.mock.calls).toEqual([[day(2023, 3, 5)]]);
  slideDown();
  expect(screen.queryByText('日期选择')).toBeNull();
  jest.useRealTimers();
});
