import {type Goods, goods} from './goods';
import {shops} from './shops';

const POINTS = 3;
/** So many goods each shop gives for points. */
const PER_SHOP = 4;

/** Ten points the yuan. */
const forPoints = (firstId: number) => (entry: Goods, index: number) => ({
  ...entry,
  id: firstId + index,
  price: entry.price * 10,
  min: entry.price * 10,
  priceType: POINTS,
});

const picked = goods.filter((_, index) => index % 19 === 4);

/** What can be had for points: every nineteenth of the goods, and some small things of each shop. */
export const pointsGoods = [
  ...picked.map(forPoints(5001)),
  ...shops
    .flatMap(({id}) =>
      goods
        .filter(entry => entry.storeId === id && !picked.includes(entry))
        .sort((one, other) => one.price - other.price)
        .slice(0, PER_SHOP),
    )
    .map(forPoints(5101)),
];
