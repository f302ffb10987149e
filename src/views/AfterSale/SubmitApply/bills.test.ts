import type {Journey} from '@/api/types/afterSale';
import type {AfterSaleKind, Applications} from '@/services/afterSale';
import {BILLS, faultOf} from './bills';

jest.mock('expo-crypto', () => ({randomUUID: () => '1'}));
const mockSend = jest.fn();
jest.mock('@/api', () => ({
  PublicApi: new Proxy({}, {get: (_, name) => (body: object) => mockSend(name, body)}),
}));

test.each<[string, AfterSaleKind, Journey, Journey | undefined]>([
  ['请选择退货发货地址', 'exchange', {deliveryType: 1, sendId: 0}, {}],
  ['请选择退货自提地址', 'refund', {deliveryType: 2}, undefined],
  ['', 'refund', {deliveryType: 3}, undefined],
  ['请选择换货收货地址', 'exchange', {deliveryType: 3}, {receiveId: 0}],
  ['请选择换货收货地址', 'exchange', {deliveryType: 3}, undefined],
  ['', 'exchange', {deliveryType: 3}, {receiveId: 6501}],
])('"%s" for the %s of goods that go %j and come %j', (fault, kind, back, forth) => {
  const application = {returnGoodsAddress: back, replaceGoodsAddress: forth} as Applications['exchange'];
  expect(faultOf(kind, application)).toBe(fault);
});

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
