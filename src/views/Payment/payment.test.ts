/** @jest-environment node */
import {
  faultOf,
  type PayNode,
  submitFaultOf,
  withAmounts,
  withPayWay,
  withRatioOf,
} from './FillPayInfo/paymentPlan';
import {submittedOrder} from './SubmitSuccess/submittedOrder';

const last = {orderIds: [7], storeId: 5, tradeNo: 'T7'};
test.each([
  ['a link', {}, last, {orderId: 7, storeId: 5, tradeNo: 'T7'}],
  ['the last order', {orderId: '7', tradeNo: 'T8'}, last, {orderId: 7, storeId: 5, tradeNo: 'T7'}],
  ['another order', {orderId: 9, storeId: 6}, last, {orderId: 9, storeId: 6}],
  [
    'an order whose payment has its own number',
    {orderId: 7, tradeNo: 'T8'},
    {...last, tradeNo: ''},
    {orderId: 7, tradeNo: 'T8'},
  ],
  ['orders of several shops', {orderId: 7}, {...last, orderIds: [7, 8]}, {orderId: undefined, tradeNo: 'T7'}],
  ['a link before any order', {orderId: 'x'}, {}, {orderId: undefined}],
])('the result page opened by %s', (_, params, message, order) =>
  expect(submittedOrder(params as never, message)).toMatchObject(order),
);

const plan = (...ratios: (number | string)[]): PayNode[] =>
  ratios.map((payRatio, index) => ({payCount: index + 1, payRatio, payPrice: 0, payWay: 1}));
test.each([
  [plan(30, 30, 40), undefined],
  [plan('0.1', '64.1', '35.8'), undefined],
  [plan('0', '100'), undefined],
  [plan(50, 49), 'purchaseOrder.zhifubilixiangjiaxuyao'],
  [plan(0, 100), 'purchaseOrder.qingtianxiezhifubilihe'],
  [[{...plan(100)[0], payWay: null}], 'purchaseOrder.qingtianxiezhifubilihe'],
])('a plan %j is confirmed, or says why not: %s', (nodes, fault) => expect(faultOf(nodes)).toBe(fault));

test('a chosen way goes into the payment', () => {
  const [node] = plan(50);
  const option = {value: '3-6', label: '授信支付', disable: false, extra: '', helper: ''} as const;
  expect(withPayWay(node, option)).toMatchObject({payWay: 3, channel: 6, payWayName: '授信支付'});
});

test.each([
  ['of two payments the other takes the rest', plan(30, 70), '45', ['45', '55']],
  ['more than all leaves the other alone', plan(30, 70), '150', ['150', 70]],
  ['of three the others stay', plan(30, 30, 40), '50', ['50', 30, 40]],
  ['an emptied field stays empty', plan(100), '', ['']],
  ['the full stop of a Chinese keyboard is a decimal point', plan(30, 70), '3。5%', ['3.5', '96.5']],
])('%s', (_, nodes, typed, ratios) => {
  const changed = withRatioOf(nodes, 1, typed, 1000);
  expect(changed.map(({payRatio}) => payRatio)).toEqual(ratios);
  expect(changed[0].payPrice).toBe((Number(ratios[0]) * 10).toFixed(2));
});

test.each([
  [plan(30, 70), 387.5, ['116.25', '271.25']],
  [plan(50, 50), 99.99, ['50.00', '49.99']],
  [plan(50, 50, 0), 99.99, ['50.00', '49.99', '0.00']],
  [plan(50, 30), 99.99, ['50.00', '30.00']],
])('the payments %j of an order add up to %d, as far as their ratios do', (nodes, total, amounts) =>
  expect(withAmounts(nodes, total).map(({payPrice}) => payPrice)).toEqual(amounts),
);

test.each([
  [plan('45', '55'), undefined],
  [plan('', 100), 'workbench.zhifubili,'],
  [plan(60, 60), 'purchaseOrder.zhifubilixiangjiaxuyao'],
])('a plan %j of a purchase order is submitted, or says why not: %s', (nodes, fault) =>
  expect(submitFaultOf(nodes, 'workbench.zhifubili,')).toBe(fault),
);
