/** @jest-environment node */
import {paymentNodes, SHIPPER} from '../data/afterSales';
import {members} from '../data/members';
import type {MemberCall} from '../route';
import {addApplication, applicationOf, applicationsOf, appliedCount} from './afterSale';
import {type NewApplication, recordOf} from './afterSaleRecords';
import * as road from './afterSaleRoad';
import {type AfterSaleStep, stepsOf} from './afterSaleSteps';
import {platformAccount} from './funds';
import {orderOf} from './orders';

const call = () => ({world: {log() {}}, member: members[0]}) as unknown as MemberCall;
const LINE = 701301;

const written = (kind: NewApplication['kind'], more: Partial<NewApplication> = {}): NewApplication => ({
  kind,
  applyAbstract: '售后申请单',
  reason: '多拍、错拍',
  files: [],
  lines: [{orderRecordId: LINE, count: 1}],
  back: {deliveryType: 1, ...SHIPPER},
  forth: {receiveId: 6501},
  repairAddress: '',
  ...more,
});

test.each(['refund', 'exchange', 'repair'] as const)('a %s waits at each of its steps', kind => {
  const held = applicationsOf(kind, call());
  expect(stepsOf(kind).filter(step => !held.some(application => application.step === step))).toEqual([]);
  for (const {id} of held) expect(recordOf(applicationOf(kind, id, call())).outerStatus).toBeGreaterThan(0);
});

test('an exchange in batches goes the whole road, and no step twice', () => {
  const here = call();
  const held = addApplication(orderOf(7013, here), written('exchange'), here);
  held.isByHand = false;
  const steps: AfterSaleStep[] = [];
  const go = (act: () => unknown) => {
    act();
    steps.push(held.step);
  };
  go(() => road.submit(held));
  go(() => road.addReturnNote(held));
  go(() => road.reviewReturnNote(held));
  go(() => road.addLogistics(held, {logisticsId: 7701}));
  go(() => road.sendBatch(held, held.returns[0]));
  expect(() => road.sendBatch(held, held.returns[0])).toThrow('待确认退货回单');
  go(() => road.confirmReceipt(held, held.returns[0]));
  go(() => road.addStockNote(held));
  go(() => road.reviewStockNote(held));
  go(() => road.receiveReplacement(held, held.replacements[0]));
  go(() => road.complete(held, {level: 5, content: '好'}));
  expect(steps).toEqual([
    ...['note', 'noteReview', 'logistics', 'send', 'receipt'],
    ...['stock', 'stockReview', 'receive', 'complete', 'done'],
  ]);
});

test('a fault without a picture is turned down; with one the vendor accepts, and the goods count as applied for', () => {
  const here = call();
  const held = addApplication(orderOf(7013, here), written('refund', {reason: '商品质量问题'}), here);
  road.submit(held);
  expect([held.step, appliedCount('refund', LINE, here)]).toEqual(['refused', 0]);
  road.revise(held, {...held, files: [{fileName: '1.jpg', filePath: '/uploads/1.jpg'}]});
  road.submit(held);
  expect([held.step, appliedCount('refund', LINE, here)]).toEqual(['send', 1]);
});

test('what was paid from the balance comes back to it', () => {
  const here = call();
  const order = orderOf(7013, here);
  order.payments[0].payChannel = 4;
  const lines = [{orderRecordId: LINE, count: 1, payList: paymentNodes(order, 199)}];
  const before = platformAccount(here).accountBalance;
  const held = addApplication(order, written('refund', {lines, back: {deliveryType: 3}}), here);
  road.submit(held);
  expect(held.step).toBe('refund');
  expect(platformAccount(here).accountBalance - before).toBeCloseTo(199);
});
