import {goods, goodsByIds} from '../data/goods';
import {commodityRecord, isOnShelf, skusOf} from '../data/skus';
import {type MemberCall, memberGet, page} from '../route';
import {ordersOf} from '../state/orders';
import {listPrice} from '../state/prices';

/** What every buyer has bought in earlier years, besides the goods of his orders. */
const EARLIER = goods.filter((_, index) => index % 11 === 2).slice(0, 14);

function oftenBought(call: MemberCall) {
  const counts = new Map(EARLIER.map(({id}, index) => [id, 9 - (index % 7)]));
  for (const {products} of ordersOf(call))
    for (const {productId} of products) counts.set(productId, (counts.get(productId) ?? 0) + 1);
  return [...counts]
    .sort(([, one], [, other]) => other - one)
    .flatMap(([id, buyCount]) =>
      goodsByIds([id]).map(entry => {
        const [sku] = skusOf(entry);
        const {minOrder} = commodityRecord(entry);
        const {name, priceType, mainPic} = entry;
        return {
          isPublish: isOnShelf(entry),
          buyCount,
          commoditySku: {
            ...{id: sku.id, commodityId: id, name, priceType, minOrder},
            ...{unitPrice: {1: listPrice(entry)}, commodityPic: [mainPic]},
          },
        };
      }),
    );
}

export const oftenBoughtRoutes = [
  memberGet(
    '/product/mobile/commodity/getOftenBuyCommodityList',
    {current: 'id', pageSize: 'id', name: 'text?'},
    ({name = '', ...paging}, call) =>
      page(
        oftenBought(call).filter(({commoditySku}) => commoditySku.name.includes(name.trim())),
        paging,
      ),
  ),
];
