import {PublicApi} from '@/api';
import type {QuotationRecord} from '@/api/types/inquiry';
import type {Section} from '../../document';
import {RequestLink} from '../../quotes/RequestLink';
import type {Step} from '../../quotes/StepButtons';
import {orNone} from '../orNone';
import type {QuotationRejection} from '../routes';

const audit = {label: 'workbench.approve', refusal: 'workbench.reject'} as const;

/** What can be done with a quotation in each mode of the page. */
export const STEPS: Record<QuotationRejection, Step> = {
  WAIT: {
    ...audit,
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceSubmit(decision),
  },
  ONE: {
    ...audit,
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAudit(decision),
  },
  TWO: {
    ...audit,
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAuditTwo(decision),
  },
  SUBMIT: {
    label: 'workbench.jieshoubaojia',
    refusal: 'workbench.bujieshoubaojia',
    send: decision => PublicApi.postTransactionMobileNotarizeEnquiryQuotedPriceAffirm(decision),
  },
};

const TEXTS = 'workbench.inquiryQuotation.inquiryQuotationDetail';

const requestLink = (quotation: QuotationRecord) =>
  Boolean(quotation.inquiryListId) && (
    <RequestLink
      quotation={quotation}
      open={(navigation, id) => navigation.navigate('InquiryDetailLayout', {id, PAGE: 'PREVIEW'})}
    />
  );

export const BASIC: Section<QuotationRecord> = {
  title: `${TEXTS}.title.1`,
  rows: [
    [`${TEXTS}.quotationNo`, 'quotationNo'],
    [`${TEXTS}.details`, 'details'],
    [`${TEXTS}.supplyMembersName`, 'supplyMembersName'],
    [`${TEXTS}.quotationAsTime`, 'quotationAsTime', 'date'],
    [`${TEXTS}.inquiryListNo`, requestLink],
    [`${TEXTS}.voucherTime`, 'voucherTime', 'date'],
  ],
};

export const TERMS: Section<QuotationRecord>[] = [
  {
    title: `${TEXTS}.title.3`,
    rows: [
      [`${TEXTS}.deliveryTime`, 'deliveryTime', 'date'],
      [`${TEXTS}.fullAddress`, 'fullAddress'],
      [`${TEXTS}.quotationAsTime`, 'quotationAsTime', 'date'],
    ],
  },
  {
    title: `${TEXTS}.title.4`,
    rows: [
      [`${TEXTS}.offer`, orNone('offer')],
      [`${TEXTS}.paymentType`, orNone('paymentType')],
      [`${TEXTS}.taxes`, orNone('taxes')],
      [`${TEXTS}.logistics`, orNone('logistics')],
      [`${TEXTS}.packRequire`, orNone('packRequire')],
      [`${TEXTS}.otherRequire`, orNone('otherRequire')],
    ],
  },
];
