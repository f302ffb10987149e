import {commentedGoods} from './commentedGoods';

const ids = {skuId: 100101, commodityId: 1001};
const ofChannel = {...ids, channelMemberId: 3151};

test.each([
  [1, {name: 'SoleSourcingDetail', params: ids}],
  [3, {name: 'StocksSourcingDetail', params: ids}],
  [5, {name: 'StocksSourcingDetail', params: ofChannel}],
  [7, {name: 'PointsSourcingDetail', params: ids}],
  [8, {name: 'PointsSourcingDetail', params: ofChannel}],
  [9, undefined],
])('goods of an order of kind %d open as %j', (orderType, page) =>
  expect(commentedGoods({orderType, skuId: 100101, productId: 1001, productMemberId: 3151})).toEqual(page),
);
