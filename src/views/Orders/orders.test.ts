import type {BuyerOrder} from '@/api/types/order';
import {footerDeeds} from './MycommodityDetails/footer';
import {foldedLines, goodsRows} from './MycommodityDetails/goodsRows';
import {cardButtons} from './MycommodityList/cardButtons';
import {periodsAt} from './MycommodityList/periods';
import {deliveryToReceive, dueAmount, pickupPlaceOf, progressOf} from './orderState';

const orderOf = (fields: Partial<BuyerOrder>) =>
  ({orderMode: 3, totalAmount: '1000.00', payments: [], deliveries: [], ...fields}) as BuyerOrder;

const parcels = [
  {batchNo: 1, innerStatusName: '待确认收货', showReceive: true, products: []},
  {batchNo: 2, innerStatusName: '已确认收货', showReceive: false, products: []},
];

test('the instalment that is due is asked for, not the whole order', () => {
  const payments = [
    {showPay: false, payAmount: '700.00'},
    {showPay: true, payAmount: '300.00'},
  ] as BuyerOrder['payments'];
  expect(dueAmount(orderOf({payments}))).toBe('300.00');
  expect(dueAmount(orderOf({}))).toBe('1000.00');
});

test.each([
  ['nothing sent yet', {outerStatus: 11}, 0, [11, '待收货', undefined]],
  ['the first parcel', {outerStatus: 11, deliveries: parcels}, 0, [13, '待确认收货', true]],
  ['the parcel that was chosen', {outerStatus: 11, deliveries: parcels}, 1, [13, '已确认收货', false]],
  ['a state of the order’s own', {outerStatus: 13, deliveries: parcels}, 1, [13, '待收货', false]],
])('an order to receive reads as %s', (_, fields, chosen, expected) => {
  const progress = progressOf(orderOf({outerStatusName: '待收货', ...fields}), chosen);
  expect([progress.outerStatus, progress.outerStatusName, progress.showReceive]).toEqual(expected);
});

test('of several parcels the page opens with one that can be received', () => {
  expect(deliveryToReceive(orderOf({deliveries: parcels}))).toBe(0);
  expect(deliveryToReceive(orderOf({deliveries: [...parcels].reverse()}))).toBe(1);
  expect(deliveryToReceive(orderOf({deliveries: [parcels[1]]}))).toBe(0);
});

const goods = (deliverType: number, address?: string) =>
  ({deliverType, address}) as BuyerOrder['products'][number];

test.each([
  ['all goods are fetched', {products: [goods(2), goods(2, '物流园')]}, '物流园'],
  ['the buyer chose to fetch them', {storeId: 5, products: [goods(4, '物流园')]}, '物流园'],
  ['he had them sent', {products: [goods(4)]}, undefined],
  ['some of them are sent', {products: [goods(1), goods(2, '物流园')]}, undefined],
])('an order names its pickup place in place of the receiver when %s', (_, fields, place) =>
  expect(pickupPlaceOf(orderOf(fields))?.address).toBe(place),
);

test.each([
  ['paid before audited', {outerStatus: 6, innerStatus: 2}, true, ['cancel', 'pay']],
  ['audited', {outerStatus: 1, innerStatus: 4}, false, ['reject', 'pass']],
  ['submitted', {outerStatus: 1, innerStatus: 6}, true, ['cancel', 'submit']],
  ['received', {outerStatus: 11, deliveries: parcels}, true, ['receive']],
  ['nothing while it is packed', {outerStatus: 9}, true, []],
  ['bought again', {outerStatus: 100}, true, ['buyAgain', 'evaluate', 'followParcels']],
  ['reviewed once', {outerStatus: 100, showComment: false}, true, ['buyAgain', 'followParcels']],
  ['never bought again with points', {outerStatus: 100, orderMode: 10}, true, ['evaluate', 'followParcels']],
  ['removed', {outerStatus: 101}, true, ['remove']],
])('the foot lets an order be %s', (_, fields, canCancel, deeds) => {
  const order = orderOf(fields);
  expect(footerDeeds(order, progressOf(order), canCancel)).toEqual(deeds);
});

const labels = (fields: Partial<BuyerOrder>, tab: string) =>
  cardButtons(orderOf(fields), tab).map(({label, isMain}) => (isMain ? `${label}!` : label));

test.each([
  ['all', '0', {}, []],
  ['all', '0', {showPay: true, showCancel: true}, ['order.order.off', 'order.detail.pay!']],
  ['all', '0', {showGradeOne: true, showGradeTwo: true}, ['order.detail.audit', 'order.detail.audit!']],
  [
    'all',
    '0',
    {showReceive: true, showAfterSales: true, deliveries: parcels},
    ['order.detail.saleApplication', 'order.footBut.logisticsView', 'order.detail.receiptSure!'],
  ],
  ['to audit', '1', {showCancel: true}, ['order.detail.audit!']],
  ['to pay', '4', {}, ['order.detail.toPay!']],
  ['to pay', '4', {showCancel: true}, ['order.order.off', 'order.detail.toPay!']],
  ['to send', '5', {showCancel: true, showAfterSales: true}, ['order.detail.saleApplication']],
])('among orders "%s" a card has the one next step last: %#', (_, tab, fields, expected) =>
  expect(labels(fields, tab)).toEqual(expected),
);

test('goods stand by their way of delivery; a place to fetch them at is told once', () => {
  const products = [2, 1, 2, 1].map((deliverType, productId) => ({productId, deliverType})) as never;
  const rows = goodsRows(products).map(({product, hasDelivery}) => [product.productId, hasDelivery]);
  expect(rows).toEqual([
    [1, true],
    [3, true],
    [0, false],
    [2, true],
  ]);
  expect(foldedLines(products).map(({product}) => product.productId)).toEqual([1, 3]);
});

test('every day of the last six years is in one of the periods', () => {
  const periods = periodsAt(new Date(2024, 2, 31));
  expect(periods[0]).toMatchObject({id: 1, startDate: '2024-03-01', endDate: '2024-03-31'});
  expect(periods.slice(3).map(({startDate}) => startDate)).toEqual(
    [2023, 2022, 2021, 2020, 2019, 2018].map(year => `${year}-01-01`),
  );
  expect(periods[3]).toMatchObject({id: 4, name: '2023年', endDate: '2023-12-31'});
});
