/*
 * Checks that scales enclose their values, even equal ones or zeros, and that labels thin out when
 * points outnumber the room.
 */
import {labelledPlaces, scaleOf} from './plot';

test.each([
  [
    [9.2, 12.6],
    [9, 10, 11, 12, 13],
  ],
  [[45], [40, 60]],
  [
    [0, 0],
    [0, 0.25],
  ],
])('%j lie within %j', (values, scale) => expect(scaleOf(values)).toEqual(scale));

test('labels leave room for one another', () => {
  expect(labelledPlaces(30, 6)).toEqual([0, 5, 10, 15, 20, 25]);
  expect(labelledPlaces(3, 6)).toEqual([0, 1, 2]);
});
