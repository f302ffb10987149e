import {countOf, praiseRateOf, STAR_LEVELS} from './starLevels';

const rows = [
  {star: 5, sum: 8},
  {star: 4, sum: 2},
  {star: 3, sum: 1},
  {star: 1, sum: 1},
];

test.each([
  ['by their stars', {rows}, [12, 10, 1, 1], 83],
  ['without any', {rows: null}, [0, 0, 0, 0], 0],
  ['before the answer', undefined, [0, 0, 0, 0], 0],
])('evaluations count %s', (_, summary, counts, rate) => {
  expect(STAR_LEVELS.map(level => countOf(summary, level))).toEqual(counts);
  expect(praiseRateOf(summary)).toBe(rate);
});
