import {goods} from './goods';

const POINTS = 3;

/** What can be had for points: every nineteenth of the goods, at ten points the yuan. */
export const pointsGoods = goods
  .filter((_, index) => index % 19 === 4)
  .map((entry, index) => ({
    ...entry,
    id: 5001 + index,
    price: entry.price * 10,
    min: entry.price * 10,
    priceType: POINTS,
  }));
