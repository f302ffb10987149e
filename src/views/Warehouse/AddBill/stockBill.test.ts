import {billableOf, originOf, stockBillOf} from './stockBill';

const application = {
  applyNo: 'HH7401',
  supplierName: '宁波海岚电器有限公司',
  parentMemberId: 4001,
  parentMemberRoleId: 4201,
  returnGoodsAddress: {deliveryType: 1, receiveId: 1, receiveAddress: '宁波', sendId: 2, sendAddress: '杭州'},
  replaceGoodsAddress: {
    deliveryType: 2,
    receiveId: 3,
    receiveAddress: '杭州',
    sendId: 4,
    sendAddress: '慈溪',
  },
  goodsDetailList: [
    {
      orderRecordId: 700101,
      orderNo: 'CG7001',
      productId: '1001',
      productName: '水壶',
      purchasePrice: 129,
      purchaseCount: 3,
    },
  ],
} as unknown as Parameters<typeof originOf>[0];

const entry = {
  inventoryId: 5801,
  inventoryName: '总仓',
  inventoryRole: '周衍',
  transactionTime: 1,
  invoicesAbstract: '退',
};

test.each([
  [5, 'S005', '宁波', {storageCount: 0, shipmentQuantity: 2}],
  [11, 'H003', '宁波', {storageCount: 0, shipmentQuantity: 2}],
  [8, 'S008', '慈溪', {storageCount: 2, shipmentQuantity: 0}],
] as const)('bill type %d goes out as %s, with %s as its place', (invoicesTypeId, code, place, counts) => {
  const params = {invoicesTypeId, relevanceInvoices: 2, relevanceInvoicesId: 7401} as const;
  const line = {...billableOf(application)[0], count: 2} as never;
  const bill = stockBillOf(params, originOf(application, params), {...entry, lines: [line]});
  expect(bill).toMatchObject({
    invoicesTypeCode: code,
    fullAddress: place,
    relevanceInvoicesId: 7401,
    source: 2,
    invoicesDetailsRequests: [{productId: 1001, relationInvoicesId: 700101, ...counts}],
  });
  expect(bill).not.toHaveProperty('inventoryName');
});
