import {PublicApi} from '@/api';
import type {AddressRecord} from '@/api/types/address';
import type {PurchaseRecord} from '@/api/types/purchase';
import {writeTotal} from './purchaseList';
import {RootStore} from './rootStore';

const ladder = {'10-99': 8, '100-999': 6, '1-9': 10};

test.each([
  [59.699999999999996, '59.70'],
  [0.011, '0.01'],
  [0.005, '0.005'],
])('a total of %d is written %s', (amount, text) => expect(writeTotal(amount)).toBe(text));

type Goods = Partial<PurchaseRecord['commodityUnitPrice']['commodity']>;
const row = (id: number, count: number, goods: Goods, parameter?: number) =>
  ({
    id,
    count,
    parameter,
    commodityUnitPrice: {
      id: id * 100,
      unitPrice: ladder,
      attributeAndValueList: [],
      commodity: {storeId: 5, memberId: 7, memberRoleId: 2, priceType: 1, ...goods},
    },
  }) as unknown as PurchaseRecord;

const sent = {deliveryType: 1, carriageType: 2, useTemplate: true, templateId: 31, weight: 1.5};
const rows = [
  row(1, 9, {id: 50, logistics: sent}),
  row(2, 2, {id: 50, logistics: sent}),
  row(
    3,
    10,
    {id: 51, isMemberPrice: true, logistics: {deliveryType: 2, carriageType: 1, sendAddress: 12}},
    0.9,
  ),
  row(4, 1, {id: 60, storeId: 6}),
  row(5, 1, {id: 61, storeId: 6, priceType: 2}),
];

let root: RootStore;
beforeEach(() => {
  jest.restoreAllMocks();
  root = new RootStore();
  root.purchaseOrderStore.generatePurchaseList(rows);
});

test('a store is checked once all its lines are, and again when the last unchecked one goes', () => {
  const store = root.purchaseOrderStore;
  expect(store.allKeys).toEqual([
    '5',
    '5-50',
    '5-50-100',
    '5-50-200',
    '5-51',
    '5-51-300',
    '6',
    '6-60',
    '6-60-400',
  ]);
  store.setCheckedKeys('5-50');
  expect(store.checkedKeys).toEqual(['5-50', '5-50-100', '5-50-200']);
  store.setCheckedKeys('5-51-300');
  expect(store.checkedKeys).toEqual(store.allKeys.slice(0, 6));
  store.setCheckedKeys('5-50-200');
  expect(store.checkedKeys).toEqual(['5-50-100', '5-51', '5-51-300']);

  store.generatePurchaseList(rows, [2, 3]);
  expect(store.checkedKeys).toEqual(['5', '5-50', '5-50-100']);
  store.checkedAll();
  expect(store.isCheckedAll).toBe(true);
  store.checkedAll();
  expect(store.checkedKeys).toEqual([]);
});

test('the total follows what is checked, its count and its member price', () => {
  const store = root.purchaseOrderStore;
  expect(store.checkTotal).toBe(0);
  store.setCheckedKeys('5');
  // 9 × 10, 2 × 10 and 10 × 8 × 0.9
  expect(store).toMatchObject({checkTotal: 182, checkedProductCount: 3});
  store.changeOrderCount(1, 10);
  expect(store.checkTotal).toBe(172);
});

const reply = <Data>(data: Data, code = 1000) => ({code, message: '', data}) as never;
const home = {id: 1} as AddressRecord;

test('an order takes the lines of the first checked store, with freight and pickup address', async () => {
  const freight = jest.spyOn(PublicApi, 'postOrderBuyerProductFreeFreight').mockResolvedValue(reply(12.5));
  const place = {
    provinceName: '浙江省',
    cityName: '杭州市',
    address: '文一路1号',
    shipperName: '李娜',
    phone: '139',
  };
  jest.spyOn(PublicApi, 'getLogisticsShipperAddressGet').mockResolvedValue(reply(place));
  const order = root.confirmOrderStore;
  order.setAddressInfo(home);
  order.setPaymentInfo({payType: 1});
  root.purchaseOrderStore.checkedAll();

  expect(await order.initOrderList(root.purchaseOrderStore.checkedKeys)).toBe(true);
  const goods = {memberId: 7, roleId: 2, refPrice: 10, templateId: 31, weight: 1.5};
  expect(freight).toHaveBeenCalledWith({
    receiverAddressId: 1,
    productFreightDetailList: [
      {...goods, count: 9},
      {...goods, count: 2},
    ],
  });
  expect(order).toMatchObject({
    currentOrderCheckedKeys: ['5-50-100', '5-50-200', '5-51-300'],
    orderAmount: 182,
    freightTotal: 12.5,
    deliveryType: 1,
    supplierInfo: {memberId: 7, memberRoleId: 2},
    paymentInfo: null,
    orderInfo: {
      idList: [1, 2, 3],
      supplyMembersId: 7,
      orderProductRequests: [
        {skuId: 100, logisticsTemplateId: 31, weight: '1.5', addressId: '', address: ''},
        {skuId: 200},
        {
          skuId: 300,
          price: 8,
          refPrice: 7.2,
          addressId: 12,
          address: '浙江省杭州市文一路1号',
          receiver: '李娜',
        },
      ],
    },
  });
});

test.each([
  ['is refused', () => {}, reply(12.5, 1002)],
  ['comes for an older address', () => root.confirmOrderStore.setAddressInfo({...home, id: 2}), reply(12.5)],
  ['comes after a logout', () => root.confirmOrderStore.clearAll(), reply(12.5)],
])('freight that %s is not taken', async (_, meanwhile, answer) => {
  jest.spyOn(PublicApi, 'postOrderBuyerProductFreeFreight').mockResolvedValue(answer);
  root.confirmOrderStore.setAddressInfo(home);
  const isReady = root.confirmOrderStore.initOrderList(['5-50-100']);
  meanwhile();
  const isThere = () => Object.keys(root.confirmOrderStore.orderInfo).length > 0;
  const wasThere = isThere();
  expect(await isReady).toBe(false);
  expect(root.confirmOrderStore.freightTotal).toBe(0);
  expect(isThere()).toBe(wasThere);
});
