/*
 * Checks how withinScreen limits scale and offset on one fixed screen size.
 */
import {withinScreen} from './ZoomablePicture';

test.each([
  [
    {scale: 0.4, x: 30, y: 30},
    {scale: 1, x: 0, y: 0},
  ],
  [
    {scale: 9, x: 0, y: 0},
    {scale: 4, x: 0, y: 0},
  ],
  [
    {scale: 2, x: 500, y: -500},
    {scale: 2, x: 50, y: -100},
  ],
])('%j on a screen of 100 by 200 is held at %j', (place, held) => {
  const {scale, x, y} = withinScreen(place, 100, 200);
  // Adding 0 turns -0 into 0, which toEqual tells apart.
  expect({scale, x: x + 0, y: y + 0}).toEqual(held);
});
