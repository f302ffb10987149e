import type {OrderLine} from '@/services/order/lines';
import {deliveryGroupsOf} from './deliveryGroups';

const line = (commodityId: number, deliveryType?: number) =>
  ({
    commodityId,
    commodityLogo: `${commodityId}.png`,
    logistics: deliveryType && {deliveryType},
  }) as OrderLine;

test('goods stand by the way they come, those without one as needing none; four pictures, no goods twice', () => {
  const lines = [line(1), line(2, 4), line(3, 1), line(3, 1), line(4, 1), line(5, 1), line(3, 4), line(6, 4)];
  expect(deliveryGroupsOf(lines).map(({kind, lines, pictures}) => [kind, lines.length, pictures])).toEqual([
    [1, 4, ['3.png', '4.png', '5.png']],
    [3, 1, ['1.png']],
    [4, 3, []],
  ]);
});
