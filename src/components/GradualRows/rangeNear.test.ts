/*
 * Checks which rows stand there at several scroll positions, and how the range before affects it.
 */
import {rangeNear} from './rangeNear';

/**
 * At top 0, rows starting above 1.5 × 900 = 1350 are built: 0, 300, 600, 900 and 1200, hence five.
 */
const HEIGHTS = Array(40).fill(300);
const SCREEN = 900;

test.each([
  ['far below the screen nothing stands there', 5000, {from: 0, to: 0}, {from: 0, to: 0}],
  ['rows come half a screen ahead', 0, {from: 0, to: 0}, {from: 0, to: 5}],
  ['rows go two screens behind', -3050, {from: 0, to: 5}, {from: 4, to: 15}],
  ['rows that stand there stay for two screens', -3050, {from: 8, to: 18}, {from: 4, to: 18}],
  ['and then go', -3050, {from: 20, to: 40}, {from: 4, to: 20}],
  ['far above the screen nothing stands there', -20000, {from: 30, to: 40}, {from: 40, to: 40}],
])('%s', (_, top, now, range) => expect(rangeNear(top, HEIGHTS, SCREEN, now)).toEqual(range));
