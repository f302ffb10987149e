import type {Commodity} from '@/api/types/commodity';
import {recordOf} from './record';

test.each([
  [2, 2],
  ['2', 2],
  [null, undefined],
])('a price kind that comes as %j is %j on the card', (priceType, kind) => {
  expect(recordOf({priceType} as Commodity).priceType).toBe(kind);
});
