import type {InquiryProduct, InquiryRecord, InquiryRow} from '../../src/api/types/inquiry';
import {skuById} from '../data/skus';
import {type Fields, type MemberCall, memberGet, memberPost, Refusal, type Route} from '../route';
import {
  decideRequest,
  documentsOf,
  type HeldRequest,
  isThrough,
  REQUEST_STEPS,
  type RequestForm,
  removeRequest,
  requestOf,
  writeRequest,
} from '../state/inquiries';
import {inquiryPage, QUERY, stepsOf} from './inquiries';

const OUTER_NAMES = ['待提交询价单', '待提交报价单', '待确认报价单', '报价通过', '报价不通过'];
const INNER_NAMES = [
  '待提交审核',
  '待审核(一级)',
  '待审核(二级)',
  '待提交',
  '审核通过',
  '审核不通过',
  '审核不通过(二级)',
];

/** Turned down at the first audit, or at the second. */
const innerStateOf = ({isRefused, taken}: HeldRequest) => (isRefused ? 5 + taken : taken + 1);

function outerStateOf(request: HeldRequest, call: MemberCall) {
  if (!isThrough(request)) return 1;
  const answers = documentsOf(call).quotations.filter(quotation => quotation.request === request);
  if (answers.some(isThrough)) return 4;
  if (!answers.length) return 2;
  return answers.every(({isRefused}) => isRefused) ? 5 : 3;
}

function rowOf(request: HeldRequest, call: MemberCall): InquiryRow {
  const {id, details, quotationAsTime, deliveryTime, memberName, inquiryListProductRequests} = request;
  const [externalState, interiorState] = [outerStateOf(request, call), innerStateOf(request)];
  return {
    ...{id, details, memberName, externalState, interiorState},
    quotationAsTime: Number(quotationAsTime || 0),
    deliveryTime: deliveryTime || undefined,
    imgUrl: inquiryListProductRequests[0].imgUrl,
    externalStateName: OUTER_NAMES[externalState - 1],
    interiorStateName: INNER_NAMES[interiorState - 1],
  };
}

function recordOf(request: HeldRequest, call: MemberCall): InquiryRecord {
  const {taken: _taken, isRefused: _isRefused, inner, outer, ...form} = request;
  const {imgUrl: _imgUrl, ...row} = rowOf(request, call);
  return {
    ...form,
    ...row,
    fullAddressId: Number(form.fullAddressId),
    deliveryTime: row.deliveryTime,
    inquiryListNo: `XJ${request.id}`,
    externalInquiryListStateResponses: stepsOf(
      [
        ['提交询价单', '采购商'],
        ['提交报价单', '供应商'],
        ['确认报价单', '采购商'],
      ],
      Math.min(3, row.externalState - 1),
    ),
    interiorRequisitionFormStateResponses: stepsOf(REQUEST_STEPS, request.taken),
    externalInquiryListLogResponses: outer,
    interiorInquiryListLogResponses: inner,
  };
}

/** The requests that have taken so many steps; all of them without a number. */
const list = (path: string, taken?: number) =>
  memberGet(path, QUERY, (query, call) => {
    const found = documentsOf(call).requests.filter(
      // Who has added a request finds it there again when it was turned down.
      request => taken === undefined || (request.isRefused ? 0 : request.taken) === taken,
    );
    return inquiryPage(
      found,
      query,
      request => rowOf(request, call),
      ({id, details}) => [`XJ${id}`, details],
    );
  });

const DECISION = {id: 'id', state: 'number', cause: 'text?'} satisfies Fields;

const decision = (path: string, place: number) =>
  memberPost(`/transaction/mobile/inquiry/${path}`, DECISION, ({id, ...given}, call) =>
    decideRequest(id, place, given, call),
  );

const FORM = {
  id: 'id?',
  details: 'text?',
  inquiryListProductRequests: 'list',
  enclosureUrls: 'list',
  quotationAsTime: 'number?',
} satisfies Fields;

/** What the app has sent, if it makes sense. */
function formOf({given}: MemberCall): RequestForm {
  const form = given as unknown as RequestForm;
  const products = form.inquiryListProductRequests as InquiryProduct[];
  if (!products.length) throw new Refusal('请选择询价商品');
  for (const {productId, productName, purchaseCount} of products) {
    const sku = skuById(productId);
    if (!sku) throw new Refusal(`商品 ${productName} 不存在`);
    if (!(purchaseCount > 0)) throw new Refusal(`请填写 ${productName} 的采购数量`);
  }
  if (form.quotationAsTime && form.quotationAsTime < Date.now()) throw new Refusal('报价截止时间已过');
  const stranger = form.enclosureUrls.find(({url}) => !/^https?:/.test(url));
  if (stranger) throw new Refusal(`附件 ${stranger.name} 尚未上传`);
  return form;
}

const details = (path: string) =>
  memberGet(path, {id: 'id'}, ({id}, call) => recordOf(requestOf(id, call), call));

export const rfqRoutes: Route[] = [
  list('/transaction/mobile/inquiry/add/list'),
  list('/order/mobile/inquiry/list', 0),
  list('/transaction/mobile/inquiry/to/audit/list', 1),
  list('/transaction/mobile/inquiry/to/audit/list/two', 2),
  list('/transaction/mobile/submit/inquiry/sheet/list', 3),
  list('/order/mobile/submit/inquiry/sheet/list', 3),

  details('/transaction/mobile/inquiry/list/details'),
  details('/order/mobile/notarize/enquiry/quoted/price/details'),
  memberGet(
    '/transaction/mobile/enquiry/product/all',
    {id: 'id'},
    ({id}, call) => requestOf(id, call).inquiryListProductRequests,
  ),

  memberPost(
    '/transaction/mobile/inquiry/list/add',
    {...FORM, memberId: 'id', memberRoleId: 'id'},
    (_, call) => writeRequest(formOf(call), call),
  ),
  memberPost('/transaction/mobile/inquiry/list/update', {...FORM, id: 'id'}, ({id}, call) => {
    const {memberName, memberId, memberRoleId, memberRoleName} = requestOf(id, call);
    writeRequest({...formOf(call), memberName, memberId, memberRoleId, memberRoleName}, call, id);
  }),
  memberPost('/transaction/mobile/inquiry/list/delete', {id: 'id'}, ({id}, call) => removeRequest(id, call)),
  decision('list/submit', 0),
  decision('documents/review', 1),
  decision('documents/review/two', 2),
  decision('submit', 3),
];
