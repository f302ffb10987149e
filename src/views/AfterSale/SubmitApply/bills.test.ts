import type {Journey} from '@/api/types/afterSale';
import type {Applications} from '@/services/afterSale';
import {BILLS, faultOf} from './bills';

jest.mock('expo-crypto', () => ({randomUUID: () => '1'}));
const mockSend = jest.fn();
jest.mock('@/api', () => ({
  PublicApi: new Proxy({}, {get: (_, name) => (body: object) => mockSend(name, body)}),
}));

const exchange = (returnGoodsAddress: Journey, replaceGoodsAddress: Journey) =>
  ({returnGoodsAddress, replaceGoodsAddress}) as Applications['exchange'];

test.each<[string, Journey, Journey]>([
  ['请选择退货发货地址', {deliveryType: 1, sendId: 0}, {}],
  ['请选择退货自提地址', {deliveryType: 2}, {receiveId: 6501}],
  ['请选择换货收货地址', {deliveryType: 3}, {receiveId: 0}],
  ['', {deliveryType: 3}, {receiveId: 6501}],
])('"%s" for goods that go %j and come %j', (fault, back, forth) =>
  expect(faultOf(exchange(back, forth))).toBe(fault),
);

test('a changed return goes back under its id, with its payments and the names of its files', () => {
  const line = {
    orderRecordId: 1,
    returnCount: 2,
    payList: [{payId: 1}],
    noDeliveryCount: 2,
    skuPic: '/1.svg',
  };
  const files = [{fileName: '划痕.jpg', filePath: 'https://files.test/7f3a.jpg'}];
  const application = {parentMemberId: 4001, taskType: 18, goodsDetailList: [line]};
  BILLS.refund.save({id: 7302, application: application as never, files, goods: []});
  expect(mockSend).toHaveBeenCalledWith(
    'postAsMobileReturnGoodsSaveByConsumer',
    expect.objectContaining({returnId: 7302, supplierMemberId: 4001, taskType: 18, proofFileList: files}),
  );
  const [[, body]] = mockSend.mock.calls;
  expect(JSON.parse(JSON.stringify(body.returnGoodsList))).toEqual([
    {orderRecordId: 1, returnCount: 2, payList: [{payId: 1}]},
  ]);
});
