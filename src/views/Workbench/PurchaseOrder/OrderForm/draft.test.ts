import {faultOf, invoiceOf, type OrderDraft, planFor, sharedBody, withCount} from './draft';

const DRAFT: OrderDraft = {
  orderThe: '会议室音箱',
  receiver: {id: 6501, fullAddress: '文三路478号'},
  invoice: null,
  other: {deliveryTime: 1_800_000_000_000},
  lines: [],
  plan: [{payRatio: 100}],
};

test.each<[string, Partial<OrderDraft>, string | undefined]>([
  ['with all that is needed', {}, undefined],
  ['without a summary', {orderThe: ''}, 'workbench.qingshurudingdanzhaiyao'],
  ['without a plan', {plan: []}, 'workbench.qingxuanzezhifufangshi'],
  ['without an address', {receiver: {}}, 'workbench.qingxuanzejiaofudizhi'],
  ['without a date', {other: {}}, 'workbench.qingxuanzejiaofuriqi'],
])('an order %s: %3$p', (_, part, fault) => expect(faultOf({...DRAFT, ...part})).toBe(fault));

test.each([
  ['without an invoice says so, whatever it had before', null, {needTheInvoice: 0, theInvoiceId: undefined}],
  ['keeps an invoice of which only the id is known', {id: 5}, {needTheInvoice: 1, theInvoiceId: 5}],
])('an order %s', (_, invoice, sent) =>
  expect(sharedBody({...DRAFT, invoice})).toMatchObject({...sent, theInvoiceInfo: undefined}),
);

const PART = {kind: 2, taxNo: '91330100MA27'} as const;
test.each<[string, Parameters<typeof invoiceOf>[0], object]>([
  [
    'a part of its title',
    {needTheInvoice: 1, theInvoiceInfo: PART},
    {needTheInvoice: 1, theInvoiceInfo: PART},
  ],
  ['a title alone', {theInvoiceInfo: PART}, {needTheInvoice: 1, theInvoiceInfo: PART}],
  ['that it needs one', {needTheInvoice: 1}, {needTheInvoice: 1}],
  ['an empty title', {theInvoiceInfo: {}}, {needTheInvoice: 0}],
  ['its id', {needTheInvoice: 0, theInvoiceId: 5}, {needTheInvoice: 1, theInvoiceId: 5}],
  ['that it needs none', {needTheInvoice: 0}, {needTheInvoice: 0}],
])('an order that is not changed says the same of its invoice as before: %s', (_, order, sent) =>
  expect(sharedBody({...DRAFT, invoice: invoiceOf(order)})).toMatchObject(sent),
);

test('another quantity changes what the line costs', () => {
  const line = {id: 1, productName: '音箱', unit: '台', price: 19.9, purchaseCount: 1};
  expect(withCount({...line, money: 19.9}, 3)).toEqual({...line, purchaseCount: 3, money: 59.7});
  expect(withCount(line, 3)).toEqual({...line, purchaseCount: 3});
});

test('another amount changes the payments whose amounts are known', () =>
  expect(planFor(99.99, [{payRatio: 30, payPrice: 12}, {payRatio: 70}])).toEqual([
    {payRatio: 30, payPrice: 30},
    {payRatio: 70},
  ]));
