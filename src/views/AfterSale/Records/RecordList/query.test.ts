/** @jest-environment node */
import {recordsQuery} from './query';

beforeAll(() => jest.useFakeTimers({now: new Date(2026, 4, 20, 9, 30)}));
afterAll(() => jest.useRealTimers());

test.each([
  [{}, {startTime: '', endTime: '', innerStatus: '', outerStatus: ''}],
  [{outer: 5}, {startTime: '', endTime: '', innerStatus: '', outerStatus: '5'}],
  [
    {inner: 12, period: 'last1month'},
    {startTime: '2026-04-20 09:30:00', endTime: '2026-05-20 09:30:00', innerStatus: '12', outerStatus: ''},
  ],
])('the filter %j is asked for in full', (chosen, asked) =>
  expect(recordsQuery({current: 2, keyword: '水壶', chosen})).toEqual({
    ...asked,
    keyword: '水壶',
    current: '2',
    pageSize: '8',
  }),
);
