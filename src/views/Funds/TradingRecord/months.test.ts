import type {AssetTradeRecord} from '@/api/types/account';
import {byMonth, yearUntil} from './months';

test('each month is named above its first record, again when it comes back', () => {
  const records = ['2024-04-28', '2024-04-02', '2024-05-30', '2024-04-01'].map(
    day => ({tradeTime: new Date(`${day}T12:00`).getTime()}) as AssetTradeRecord,
  );
  expect(byMonth(records).map(({month, isLast}) => [month, isLast])).toEqual([
    ['2024年4月', false],
    [undefined, true],
    ['2024年5月', true],
    ['2024年4月', true],
  ]);
});

test('a year holds the whole of its last day', () => {
  const {startTime, endTime} = yearUntil('2024-05-07 18:20:00');
  expect(new Date(startTime)).toEqual(new Date(2023, 4, 7));
  expect(new Date(endTime)).toEqual(new Date(2024, 4, 7, 23, 59, 59));
});
