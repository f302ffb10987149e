import {monthRange} from './eAccountRecords';

const MAY = '2024-05-15 10:30:05';
test.each([
  ['2024-05-01', '2024-05-01 00:00:00', MAY],
  ['2024-02-10', '2024-02-01 00:00:00', '2024-02-29 24:00:00'],
  ['2023-08-31', '2023-08-01 00:00:00', '2023-08-31 24:00:00'],
])('the records of %s', (month, startTime, endTime) =>
  expect(monthRange(new Date(`${month}T12:00`), new Date(MAY))).toEqual({startTime, endTime}),
);
