/*
 * Checks `overlayOpacity` around its jump at 80 and its cap at 120.
 */
import {overlayOpacity} from './HomeFrame';

test.each([
  [0, 0],
  [79, 0],
  [80, 2 / 3],
  [96, 0.8],
  [120, 1],
  [400, 1],
])('scrolled by %d, the floating header shows by %d', (offset, opacity) => {
  expect(overlayOpacity(offset)).toBeCloseTo(opacity);
});
