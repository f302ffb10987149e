/** @jest-environment node */
import {PublicApi} from '@/api';
import type {ReplaceApplication, ReturnApplication} from '@/api/types/afterSale';
import {dayOf, sendShipment, unsentGoods} from './shipment';

jest.mock('@/api', () => ({
  PublicApi: {
    postAsMobileReturnGoodsManualReturnDeliveryGoods: jest.fn(),
    postAsMobileReplaceGoodsManualReturnDeliveryGoods: jest.fn(),
  },
}));

const line = {orderRecordId: 1, productId: 8, isNeedReturn: 1, noDeliveryCount: 2, purchaseCount: 5};
const sending = {deliveryAddress: '宁波', deliveryTime: 0, logisticsOrderNo: '', logisticsName: ''};

test('only goods that must go back and have not yet are sent, each kind under its own names', () => {
  const refund = {
    returnId: 7301,
    goodsDetailList: [
      {...line, returnCount: 3, returnDetailId: 11},
      {...line, returnCount: 3, returnDetailId: 12, noDeliveryCount: 0},
      {...line, returnCount: 3, returnDetailId: 13, isNeedReturn: 0},
    ],
  } as unknown as ReturnApplication;
  sendShipment(refund, sending, unsentGoods(refund));
  expect(PublicApi.postAsMobileReturnGoodsManualReturnDeliveryGoods).toHaveBeenCalledWith({
    ...sending,
    returnId: 7301,
    productList: [{productId: 8, returnCount: 2, returnDetailId: 11}],
  });

  const exchange = {
    replaceId: 7401,
    goodsDetailList: [{...line, replaceCount: 3, detailId: 21}],
  } as unknown as ReplaceApplication;
  sendShipment(exchange, sending, unsentGoods(exchange));
  expect(PublicApi.postAsMobileReplaceGoodsManualReturnDeliveryGoods).toHaveBeenCalledWith({
    ...sending,
    dataId: 7401,
    productList: [{productId: 8, returnCount: 2, replaceDetailId: 21}],
  });
});

test('the day of a shipment is the one that the phone shows', () => {
  expect(dayOf(new Date(2024, 2, 5, 0, 30).getTime())).toBe(Date.UTC(2024, 2, 5));
  expect(dayOf(new Date(2024, 2, 5, 23, 30).getTime())).toBe(Date.UTC(2024, 2, 5));
});
