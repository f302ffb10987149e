import {dateFmt, dateFormat, getDateDiff, getRemainingDays, interval} from './dates';

const NOW = new Date(2021, 2, 5, 9, 7, 3).getTime();
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

beforeEach(() => jest.useFakeTimers({now: NOW}));
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, '2021-03-05 09:07:03'],
  ['YYYY.M.D', '2021.3.5'],
  ['M', '3'],
  ['YY', '2021'],
  ['MM/DD MM', '03/05 MM'],
])('pattern %p gives %p', (pattern, text) => expect(dateFormat(NOW, pattern)).toBe(text));

test.each([
  '2021-03-05 09:07:03',
  '2021/3/5 9:07:03',
  '2021-03-05T09:07:03.120',
  NOW,
  String(NOW),
  new Date(NOW),
  new Date(NOW).toISOString(),
  new Date(NOW).toISOString().replace('Z', '+0000'),
])('%p is read as local time', moment => expect(dateFormat(moment)).toBe('2021-03-05 09:07:03'));

test('a day alone is a local day, and what is no date shows nothing', () => {
  expect(dateFormat('2021-03-05')).toBe('2021-03-05 00:00:00');
  expect(dateFmt('tomorrow')).toBe('');
  expect(dateFmt(null)).toBe('');
});

test.each([
  [-5000, '刚刚'],
  [59_000, '59秒前'],
  [MINUTE, '1分钟前'],
  [5 * HOUR, '5小时前'],
  [25 * HOUR, '昨天'],
  [2 * DAY, '前天'],
  [15 * DAY, '2周前'],
  [40 * DAY, '1个月前'],
  [400 * DAY, '2020-01-30'],
])('%d milliseconds ago reads %p', (ago, text) => {
  expect(getDateDiff(dateFormat(NOW - ago))).toBe(text);
});

test('a text that is no date comes back as it is', () => expect(getDateDiff('soon')).toBe('soon'));

test.each([
  [NOW + DAY + 2 * HOUR + 3 * MINUTE + 59_000, '010203'],
  [NOW + 120 * DAY, '1200000'],
  [NOW - DAY, '000000'],
  [undefined, '000000'],
  ['never', '000000'],
])('until %p: %p', (end, text) => expect(interval(end)).toBe(text));

test('remaining days', () => {
  expect(getRemainingDays(NOW + 36 * HOUR)).toBe(1);
  expect(getRemainingDays(NOW - 12 * HOUR)).toBe(-1);
  expect(getRemainingDays()).toBe(0);
});
