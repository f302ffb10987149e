/**
 * Requests for quotation and the quotations that answer them. Both take four steps within the buyer's company, or are
 * turned down at one. What is held is how many have been taken; the states that the app reads follow from that.
 */
import type {InquiryForm, InquiryProduct, InquirySupplier, InquiryTerms} from '../../src/api/types/inquiry';
import type {WorkflowRecord} from '../../src/api/types/workflow';
import {inquiryLine, type Sample, sampleRequests} from '../data/inquiries';
import {members} from '../data/members';
import {skuById} from '../data/skus';
import {kept, type MemberCall, Refusal} from '../route';
import {listPrice} from './prices';

type Way = {
  taken: number;
  isRefused: boolean;
  /** What has been done within the company and with the supplier, newest first. */
  inner: WorkflowRecord[];
  outer: WorkflowRecord[];
};

export type RequestForm = Omit<InquiryForm, 'id'> & InquirySupplier;
export type HeldRequest = RequestForm & Way & {id: number; voucherTime: number};

export type HeldQuotation = InquiryTerms &
  Way & {
    id: number;
    request: HeldRequest;
    details: string;
    voucherTime: number;
    products: (InquiryProduct & {id: number; price: number; money: number})[];
  };

type Documents = {requests: HeldRequest[]; quotations: HeldQuotation[]};
type Steps = readonly (readonly [operation: string, role: string])[];

export const REQUEST_STEPS: Steps = [
  ['提交审核', '采购员'],
  ['审核询价单(一级)', '采购主管'],
  ['审核询价单(二级)', '财务主管'],
  ['提交询价单', '采购员'],
];
export const QUOTATION_STEPS: Steps = [
  ['提交审核', '采购员'],
  ['审核报价单(一级)', '采购主管'],
  ['审核报价单(二级)', '财务主管'],
  ['确认报价单', '采购员'],
];
export const isThrough = ({taken}: Way) => taken === REQUEST_STEPS.length;

const record = (operation: string, roleName: string, auditOpinion: string | null = null): WorkflowRecord => ({
  operation,
  roleName,
  operationTime: Date.now(),
  auditOpinion,
});

/** The next step of a document; with a `cause` it goes no further. */
function step(document: Way, steps: Steps, cause?: string) {
  const [operation, role] = steps[document.taken];
  document.inner.unshift(record(cause ? `${operation}不通过` : operation, role, cause));
  if (cause) document.isRefused = true;
  else document.taken++;
}

/** What the supplier offers: all at once, or a part of it sooner at a higher price. */
const OFFERS = [
  {factor: 0.92, kind: '整批交付', otherRequire: '下单后15天内一次交付'},
  {factor: 0.95, kind: '分批加急', otherRequire: '首批7天内到货，余货15天内到齐'},
];

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** A request reaches the supplier, who answers at once. */
function answer(request: HeldRequest, {quotations}: Documents): HeldQuotation[] {
  request.outer.unshift(record('提交报价单', '供应商'), record('提交询价单', '采购商'));
  const {offer, paymentType, taxes, logistics, packRequire, inquiryListProductRequests: wanted} = request;
  const first = Math.max(7200, ...quotations.map(({id}) => id)) + 1;
  return OFFERS.map(({factor, kind, otherRequire}, index) => ({
    ...{offer, paymentType, taxes, logistics, packRequire, otherRequire},
    ...{taken: 0, isRefused: false, inner: [], outer: [...request.outer]},
    id: first + index,
    request,
    details: `${request.details}（${kind}）`,
    voucherTime: request.outer[0].operationTime,
    products: wanted.map((line, place) => {
      const price = cents(listPrice(skuById(line.productId)!.goods) * factor);
      const money = cents(price * line.purchaseCount);
      return {...line, id: (first + index) * 100 + place + 1, price, money};
    }),
  }));
}

/** His quotation has been accepted. */
function tellSupplier({outer, request}: HeldQuotation) {
  const acceptance = record('确认报价单', '采购商');
  outer.unshift(acceptance);
  request.outer.unshift(acceptance);
}

function held(form: RequestForm, id: number): HeldRequest {
  return {
    ...form,
    ...{id, taken: 0, isRefused: false, inner: [], outer: [], voucherTime: Date.now()},
    details: form.details || `${form.inquiryListProductRequests[0].productName}询价`,
    inquiryListProductRequests: form.inquiryListProductRequests.map((line, index) => ({
      // The app names the goods; where they are sold and how they are sent is known here.
      ...inquiryLine(skuById(line.productId)!, line.purchaseCount),
      ...line,
      memberName: form.memberName,
      id: id * 100 + index + 1,
    })),
  };
}

/** A document that has come as far as its sample says. */
function bring(document: Way, steps: Steps, {taken, refusal}: Pick<Sample, 'taken' | 'refusal'>) {
  while (document.taken < taken) step(document, steps);
  if (refusal) step(document, steps, refusal);
}

const HOUR = 3_600_000;

function sampleDocuments(): Documents {
  const documents: Documents = {requests: [], quotations: []};
  for (const [index, {form, quotations = [], ...way}] of sampleRequests().entries()) {
    const request = held(form, 7101 + index);
    documents.requests.push(request);
    bring(request, REQUEST_STEPS, way);
    if (!isThrough(request)) continue;
    const answers = answer(request, documents);
    documents.quotations.push(...answers);
    for (const [place, quotation] of answers.entries()) {
      bring(quotation, QUOTATION_STEPS, quotations[place]);
      if (isThrough(quotation)) tellSupplier(quotation);
    }
  }
  // They have come this far over the last days, not all at this moment.
  const all = [...documents.requests, ...documents.quotations];
  const records = new Set(all.flatMap(({outer, inner}) => [...outer, ...inner]));
  for (const [index, sample] of [...records, ...all].entries()) {
    if ('operationTime' in sample) sample.operationTime -= (index + 1) * HOUR;
    else sample.voucherTime -= 5 * 24 * HOUR;
  }
  return documents;
}

/** 林夏 and 陈禾 have asked for quotations before. */
const state = kept(
  () => new Map([members[0], members[2]].map(({memberId}) => [memberId, sampleDocuments()])),
);

export function documentsOf(call: MemberCall): Documents {
  const {memberId} = call.member;
  if (!state(call).has(memberId)) state(call).set(memberId, {requests: [], quotations: []});
  return state(call).get(memberId)!;
}

export function requestOf(id: number, call: MemberCall): HeldRequest {
  const request = documentsOf(call).requests.find(other => other.id === id);
  if (!request) throw new Refusal('询价单不存在或已被删除');
  return request;
}

export function quotationOf(id: number, call: MemberCall): HeldQuotation {
  const quotation = documentsOf(call).quotations.find(other => other.id === id);
  if (!quotation) throw new Refusal('报价单不存在');
  return quotation;
}

/** Writes a request, or writes one anew that has not been submitted or was turned down. */
export function writeRequest(form: RequestForm, call: MemberCall, id?: number): number {
  const {requests} = documentsOf(call);
  const old = id === undefined ? undefined : requestOf(id, call);
  if (old && old.taken > 0 && !old.isRefused) throw new Refusal('询价单已提交审核，不能修改');
  const request = held(form, id ?? Math.max(7100, ...requests.map(other => other.id)) + 1);
  if (old) Object.assign(old, request, {inner: old.inner});
  else requests.unshift(request);
  return request.id;
}

export function removeRequest(id: number, call: MemberCall) {
  const {taken, isRefused} = requestOf(id, call);
  if (taken || isRefused) throw new Refusal('询价单已提交审核，不能删除');
  const documents = documentsOf(call);
  documents.requests = documents.requests.filter(request => request.id !== id);
}

type Decision = {state: number; cause?: string};

/** Takes the step at `place`, unless a colleague has been there before. */
function decide(document: Way, steps: Steps, place: number, {state: passes, cause}: Decision) {
  if (document.isRefused || document.taken !== place) throw new Refusal('该单据已被同事处理，请刷新列表');
  if (!passes && !cause?.trim()) throw new Refusal('请输入不通过的理由');
  step(document, steps, passes ? undefined : cause);
}

export function decideRequest(id: number, place: number, decision: Decision, call: MemberCall) {
  const documents = documentsOf(call);
  const request = requestOf(id, call);
  decide(request, REQUEST_STEPS, place, decision);
  if (isThrough(request)) documents.quotations.unshift(...answer(request, documents));
}

/** With one quotation accepted, the others to the same request are done with. */
export function decideQuotation(id: number, place: number, decision: Decision, call: MemberCall) {
  const quotation = quotationOf(id, call);
  decide(quotation, QUOTATION_STEPS, place, decision);
  if (!isThrough(quotation)) return;
  tellSupplier(quotation);
  for (const other of documentsOf(call).quotations) {
    if (other === quotation || other.request !== quotation.request || other.isRefused) continue;
    step(other, QUOTATION_STEPS, '已接受该询价单的另一份报价');
  }
}
