/**
 * Every return (7301 …), exchange (7401 …) and repair (7501 …) of every buyer, from its draft to its end. Features that
 * show or change them share them.
 *
 * `applicationsOf(kind, call)` gives the caller's applications, newest first, `applicationOf(kind, id, call)` one of
 * them; `waitingAt(kind, steps, call)` those that wait for a step of `AFTER_SALE_STEPS`. `recordOf(application)` in
 * `afterSaleRecords.ts` is the application as the pages read it. What the buyer does with one stands in `afterSaleRoad.ts`, where the vendor
 * answers at once. The samples in `data/afterSales.ts` stand at every step; the first of each kind has all that an
 * application can have.
 */
import type {AfterSaleKind} from '../../src/services/afterSale/kinds';
import {sampleApplications} from '../data/afterSales';
import {members} from '../data/members';
import type {HeldOrder} from '../data/orderStages';
import {type Call, kept, type MemberCall, Refusal} from '../route';
import {type HeldApplication, makeApplication, type NewApplication} from './afterSaleRecords';
import {AFTER_SALE_STEPS, type AfterSaleStep} from './afterSaleSteps';
import {repay} from './funds';

const state = kept(() => {
  const applications = members.flatMap(sampleApplications);
  const nextIds = {refund: 7301, exchange: 7401, repair: 7501};
  for (const {kind, id} of applications) nextIds[kind] = Math.max(nextIds[kind], id + 1);
  return {applications, nextIds};
});

export function addApplication(order: HeldOrder, written: NewApplication, call: MemberCall) {
  const application = makeApplication(order, state(call).nextIds[written.kind]++, written);
  application.repay = (channel, amount) => repay(channel, amount, call);
  state(call).applications.push(application);
  return application;
}

export const applicationsOf = (kind: AfterSaleKind, call: Call): HeldApplication[] =>
  state(call)
    .applications.filter(held => held.kind === kind && held.buyerId === call.member?.memberId)
    .reverse();

export function applicationOf(kind: AfterSaleKind, id: number, call: Call): HeldApplication {
  const application = applicationsOf(kind, call).find(held => held.id === id);
  if (!application) throw new Refusal('售后申请不存在');
  return application;
}

export const waitingAt = (kind: AfterSaleKind, steps: AfterSaleStep[], call: Call) =>
  applicationsOf(kind, call).filter(({step}) => steps.includes(step));

/** How many wait for the buyer to do something. */
export const dueApplications = (kind: AfterSaleKind, call: Call) =>
  applicationsOf(kind, call).filter(({step}) => AFTER_SALE_STEPS[step].by === 'buyer').length;

export function removeApplication(application: HeldApplication, call: Call) {
  state(call).applications = state(call).applications.filter(held => held !== application);
}

/** How many pieces of an order line have been applied for; those of a refused application count no more. */
export const appliedCount = (kind: AfterSaleKind, orderRecordId: number, call: Call) =>
  applicationsOf(kind, call)
    .filter(({step}) => step !== 'refused')
    .flatMap(({lines}) => lines)
    .reduce((sum, line) => sum + (line.orderRecordId === orderRecordId ? line.count : 0), 0);
