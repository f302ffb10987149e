/*
 * Follows a return's goods from the paged gateway replies through `startShipment` into the order
 * that `orderOf` builds. The API is mocked, so paging, the conversion of typed figures and the
 * mapping of the parties run as real code.
 */
import {PublicApi} from '@/api';
import type {Page} from '@/api/types/common';
import {orderOf, startShipment} from './shipments';

jest.mock('@/api', () => ({
  PublicApi: {
    getAsMobileReturnGoodsPageCommodityByLogistics: jest.fn(),
    getAsMobileReturnGoodsPageDetailByLogistics: jest.fn(),
  },
}));

const reply = <Data>(data: Data) => ({code: 1000, message: '', data});
/**
 * With pages of 10, 23 goods take three requests, and the last brings only 3.
 */
const goods = Array.from({length: 23}, (_, index) => ({id: index + 1, productName: `商品${index + 1}`}));

test('a logistics order has all goods of a return, and figures in place of what was typed', async () => {
  jest
    .mocked(PublicApi.getAsMobileReturnGoodsPageCommodityByLogistics)
    .mockImplementation(async ({current, pageSize}) => {
      const end = Number(current) * Number(pageSize);
      return reply({data: goods.slice(end - Number(pageSize), end), totalCount: 23}) as {
        data: Page<never>;
      } & never;
    });
  jest
    .mocked(PublicApi.getAsMobileReturnGoodsPageDetailByLogistics)
    .mockResolvedValue(reply({applyId: 7301, receiveUserTel: '0574-8800', sendUserTel: '137-1'}) as never);
  const {parties, entry} = (await startShipment({createType: 6, invoicesId: 7301})).data;
  // The pages are asked for at the same time, yet their goods must stay in page order.
  expect(entry.lines.map(({productId}) => productId)).toEqual(goods.map(({id}) => id));

  const [first, ...rest] = entry.lines;
  // A lone "." is not a number and an untouched `volume` is empty; both are sent as 0.
  const typed = {...first, amount: '2', carton: '.', weight: '1.25'};
  const order = orderOf(0, parties, {...entry, lines: [typed, ...rest]});
  expect(order.detailList[0]).not.toHaveProperty('id');
  // The receiver's phone loses its hyphen and, as a number, its leading zero; the sender's stays
  // text.
  expect(order).toMatchObject({
    relevanceType: 4,
    relevanceOrderId: 7301,
    receiverPhone: 5748800,
    shipperPhone: '137-1',
    detailList: [{productId: 1, amount: 2, carton: 0, weight: 1.25, volume: 0}, ...rest.map(() => ({}))],
  });
});
