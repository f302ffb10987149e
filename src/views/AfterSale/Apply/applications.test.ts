import type {UploadItem} from '@/components/Upload';
import type {ApplicationOrder} from '../routes';
import {APPLICATIONS, type AppliedGoods, type ChosenAddress, type Draft, faultOf} from './applications';

jest.mock('expo-crypto', () => ({randomUUID: () => '1'}));
const mockSend = jest.fn();
jest.mock('@/api', () => ({
  PublicApi: new Proxy({}, {get: (_, name) => (body: object) => mockSend(name, body)}),
}));

const goods = {
  ...{orderId: 7001, orderRecordId: 700101, productName: '电热水壶', processKey: 'batches'},
  ...{purchasePrice: 10.125, purchaseCount: 3, remaining: 3, asCount: 1, refundAmount: 10.13},
  payList: [{payId: 1}],
} as unknown as AppliedGoods;
const address = {
  id: 6501,
  receiverName: '林夏',
  shipperName: '退货组',
  phone: '138',
  fullAddress: '杭州',
} as ChosenAddress;
const draft: Draft = {
  goods: [goods],
  reason: '多拍、错拍',
  otherReason: '',
  way: 1,
  shipper: address,
  receiver: address,
  files: [{_id: '1', fileName: '划痕.jpg', uri: 'https://files.test/1.jpg', status: 'done'} as UploadItem],
};

test.each<[string, 'refund' | 'exchange' | 'repair', Partial<Draft>]>([
  ['请填写退货数量信息', 'refund', {goods: [goods, {...goods, asCount: 0}], reason: ''}],
  ['请填写换货数量信息', 'exchange', {goods: []}],
  ['请输入维修原因', 'repair', {reason: '', receiver: undefined}],
  ['请输入其他原因', 'refund', {reason: '其他原因'}],
  ['不能超过1000个字符,或者500个汉字', 'refund', {reason: '其他原因', otherReason: '坏'.repeat(501)}],
  ['请选择退货地址', 'exchange', {way: undefined, shipper: undefined, receiver: undefined}],
  ['请选择换货地址', 'exchange', {way: 3, shipper: undefined, receiver: undefined}],
  ['请选择维修地址', 'repair', {way: undefined, receiver: undefined}],
  ['', 'refund', {way: 3, shipper: undefined, receiver: undefined}],
  ['', 'repair', {way: undefined, shipper: undefined}],
])('says "%s" for a %s that lacks it', (fault, kind, entries) =>
  expect(faultOf(kind, {...draft, ...entries})).toBe(fault),
);

test('each kind sends the goods as the gateway takes them', () => {
  const order = {supplierMemberId: 4001, supplierName: '海岚'} as ApplicationOrder;
  for (const kind of ['refund', 'exchange', 'repair'] as const) APPLICATIONS[kind].save(draft, order);
  const [refund, exchange, repair] = mockSend.mock.calls.map(([, body]) => body);
  expect(Object.keys(refund.returnGoodsList[0]).sort()).toEqual(
    ['orderId', 'orderRecordId', 'productName', 'purchaseCount', 'purchasePrice', 'returnCount'].sort(),
  );
  expect(exchange.replaceGoodsList[0]).toMatchObject({
    replaceCount: 1,
    purchaseAmount: 10.13,
    isNeedReturn: 1,
  });
  expect(exchange.replaceGoodsAddress.receiveAddress).toBe('杭州 林夏/138');
  expect(repair.repairGoodsList[0]).toMatchObject({repairCount: 1, checked: true});
  expect(JSON.parse(repair.repairAddress)).toEqual(address);
  expect(repair.faultFileList).toEqual([{fileName: '划痕.jpg', filePath: 'https://files.test/1.jpg'}]);
});
