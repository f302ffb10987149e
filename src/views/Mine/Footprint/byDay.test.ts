import type {BrowseRecord} from '@/api/types/commodity';
import {byDay} from './byDay';

test('records of one day stand together under its date, in the order of the days', () => {
  const at = (id: number, day: string) =>
    ({id, createTime: new Date(`${day}T10:00`).getTime()}) as BrowseRecord;
  const rows = byDay([at(1, '2026-05-13'), at(2, '2026-05-12'), at(3, '2026-05-13'), at(4, '2025-05-12')]);
  expect(rows.map(({id, day}) => [id, day])).toEqual([
    [1, '05-13'],
    [3, undefined],
    [2, '05-12'],
    [4, undefined],
  ]);
});
