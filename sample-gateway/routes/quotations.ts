import type {InquiryRow, QuotationForOrder, QuotationRecord} from '../../src/api/types/inquiry';
import {type Fields, memberGet, memberPost, page, type Route} from '../route';
import {
  decideQuotation,
  documentsOf,
  type HeldQuotation,
  isThrough,
  QUOTATION_STEPS,
  quotationOf,
} from '../state/inquiries';
import {inquiryPage, QUERY, stepsOf} from './inquiries';

const OUTER_NAMES = ['待审核需求单', '待提交报价单', '待确认报价单', '报价通过', '报价不通过'];
const INNER_NAMES = ['待提交审核', '待审核(一级)', '待审核(二级)', '待确认', '审核通过', '审核不通过'];

function rowOf(quotation: HeldQuotation): InquiryRow {
  const {id, details, request, products, isRefused, taken} = quotation;
  const externalState = isRefused ? 5 : isThrough(quotation) ? 4 : 3;
  const interiorState = isRefused ? 6 : taken + 1;
  return {
    ...{id, details, externalState, interiorState},
    quotationAsTime: Number(request.quotationAsTime || 0),
    deliveryTime: request.deliveryTime || undefined,
    memberName: request.memberName,
    offerMemberName: request.memberName,
    imgUrl: products[0].imgUrl,
    externalStateName: OUTER_NAMES[externalState - 1],
    interiorStateName: INNER_NAMES[interiorState - 1],
  };
}

function recordOf(quotation: HeldQuotation): QuotationRecord {
  const {request, isRefused: _isRefused, taken, inner, outer, ...terms} = quotation;
  const {imgUrl: _imgUrl, ...row} = rowOf(quotation);
  return {
    ...terms,
    ...row,
    quotationNo: `BJ${quotation.id}`,
    inquiryListId: request.id,
    inquiryListNo: `XJ${request.id}`,
    supplyMembersName: request.memberName,
    fullAddress: request.fullAddress,
    enclosureUrls: request.enclosureUrls,
    externalQuotationStateResponses: stepsOf(
      [
        ['提交询价单', '采购商'],
        ['提交报价单', '供应商'],
        ['确认报价单', '采购商'],
      ],
      isThrough(quotation) ? 3 : 2,
    ),
    interiorQuotationStateResponses: stepsOf(QUOTATION_STEPS, taken),
    externalRequisitionFormResponses: outer,
    interiorQuotationLogResponses: inner,
  };
}

/** What a purchase order is made from. */
function forOrder({id, details, request, products}: HeldQuotation): QuotationForOrder {
  const {memberName, memberId, memberRoleId, packRequire, otherRequire, deliveryTime} = request;
  return {
    details,
    quotationNo: `BJ${id}`,
    memberName,
    supplyMembersName: memberName,
    supplyMembersId: memberId,
    supplyMembersRoleId: memberRoleId,
    orderModel: 5,
    pageRequire: packRequire,
    restsRequire: otherRequire,
    deliveryTime: deliveryTime || undefined,
    products: products.map(line => ({...line, deliveryType: line.logistics?.deliveryType ?? 1})),
  };
}

/** The quotations that have taken so many steps; all of them without a number. */
const list = (path: string, taken?: number) =>
  memberGet(path, QUERY, (query, call) => {
    const found = documentsOf(call).quotations.filter(
      quotation => taken === undefined || (quotation.taken === taken && !quotation.isRefused),
    );
    return inquiryPage(found, query, rowOf, ({id, details, request}) => [
      ...[`BJ${id}`, `XJ${request.id}`],
      ...[details, request.memberName],
    ]);
  });

const DECISION = {id: 'id', state: 'number', cause: 'text?'} satisfies Fields;

/** Both services know the same documents. */
const both = (line: (service: string) => Route) => ['order', 'transaction'].map(line);
const PRICE = 'mobile/notarize/enquiry/quoted/price';

const step = (place: number, listPath: string, decisionPath: string) =>
  both(service => list(`/${service}/${PRICE}/${listPath}`, place)).concat(
    both(service =>
      memberPost(`/${service}/${PRICE}/${decisionPath}`, DECISION, ({id, ...decision}, call) =>
        decideQuotation(id, place, decision, call),
      ),
    ),
  );

export const quotationsRoutes: Route[] = [
  ...step(0, 'list', 'submit'),
  ...step(1, 'audit/list', 'audit'),
  ...step(2, 'audit/list/two', 'audit/two'),
  ...step(3, 'affirm/list', 'affirm'),
  // One of the two services has a slash at the end here.
  list(`/transaction/${PRICE}/affirm/list/`, 3),
  list('/transaction/mobile/notarize/enquiry/product/quotation/list'),

  memberGet('/transaction/mobile/notarize/enquiry/product/quotation/details', {id: 'id'}, ({id}, call) =>
    recordOf(quotationOf(id, call)),
  ),
  memberGet('/order/mobile/notarize/enquiry/product/quotation/details', {id: 'id'}, ({id}, call) =>
    forOrder(quotationOf(id, call)),
  ),
  memberGet(
    '/transaction/mobile/inquiry/details',
    {id: 'id', current: 'id', pageSize: 'id'},
    ({id, ...paging}, call) => page(quotationOf(id, call).products, paging),
  ),
];
