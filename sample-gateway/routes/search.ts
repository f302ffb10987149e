import {goods} from '../data/goods';
import {pointsGoods} from '../data/points';
import {page, post} from '../route';
import {goodsRow} from './goods';

const LIST = {current: 'id', pageSize: 'id', priceTypeList: 'ids?'} as const;

type Query = {current: number; pageSize: number; priceTypeList?: number[]};

/** What sells best comes first. */
const bestSelling = ({priceTypeList, ...paging}: Query) =>
  page(
    goods
      .filter(({priceType}) => !priceTypeList || priceTypeList.includes(priceType))
      .toSorted((one, other) => other.sold - one.sold)
      .map(goodsRow),
    paging,
  );

export const searchRoutes = [
  post('/search/mobile/shop/enterprise/getCommodityList', LIST, bestSelling),
  post('/search/mobile/shop/self/getCommodityList', LIST, bestSelling),
  post('/search/mobile/shop/channel/getCommodityList', LIST, bestSelling),
  post('/search/mobile/shop/score/getCommodityList', LIST, query => page(pointsGoods.map(goodsRow), query)),
];
