import {listPrice} from '../../state/prices';
import {flashSaleIds} from '../activities';
import {categories, goods} from '../goods';
import {bestSold} from './parts';

const HAND_PICKED = 3;

/** The page that a department has of its own. */
function page({id, name, children}: (typeof categories)[number], index: number) {
  const best = bestSold([id], 12);
  const own = goods.filter(entry => entry.categoryIds[0] === id);
  const reduced = own.filter(entry => listPrice(entry) < entry.price).slice(0, 6);
  return {
    id,
    name,
    children: {
      secondary: {sort: 1, status: true, children: children.flatMap(group => group.children.map(withIcon))},
      flashSale: {
        sort: 2,
        status: true,
        title: '限时抢购',
        children: flashSaleIds(reduced.map(entry => entry.id)),
      },
      saleRanking: {
        sort: 3,
        status: true,
        title: '热销榜',
        children: best
          .slice(0, 6)
          .map(goodsId => ({id: goodsId, sale: own.find(entry => entry.id === goodsId)?.sold})),
      },
      brand: {sort: 4, status: true, children: [...new Set(own.map(entry => entry.brandId))]},
      suggestProduct:
        index % 3 === 2
          ? {
              sort: 5,
              type: HAND_PICKED,
              children: best.map(goodsId => ({
                id: goodsId,
                label: goodsId % 2 ? ['频道精选'] : ['包邮', '新品'],
              })),
            }
          : {sort: 5, type: 1 + (index % 3), num: 50, children: []},
    },
  };
}

const withIcon = ({id, name, imageUrl}: (typeof categories)[number]) => ({id, name, icon: imageUrl});

/** Departments with a page in a mall that carries them; the last ones have none and open the plain category page. */
export const departmentsWithPage = (departments: number[]) =>
  categories.filter(({id}, index) => departments.includes(id) && index < 8);

export const categoryPages = (departments: number[]) => ({
  category: departmentsWithPage(departments).map(page),
});
