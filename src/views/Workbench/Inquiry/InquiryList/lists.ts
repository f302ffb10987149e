import {PublicApi} from '@/api';
import type {InquiryRow} from '@/api/types/inquiry';
import type {TextId} from '@/services/text';
import type {RecordSettings} from '../../quotes/RecordList';
import {requestsIn} from '../../quotes/requestEndpoint';
import type {QuotationRejection, RequestRejection} from '../routes';

const TEXTS = 'workbench.inquiryQuotation.inquiryQuotationList';

const COLOURS: Record<number, string | undefined> = {4: 'green', 5: 'red'};

const shared: Pick<RecordSettings, 'state' | 'otherState' | 'hasPeriods' | 'keepsSearch'> = {
  state: ({externalState, externalStateName}) => ({
    color: COLOURS[externalState] ?? 'blue',
    text: externalStateName ?? '',
  }),
  otherState: ({interiorStateName}) => interiorStateName ?? '',
  hasPeriods: true,
  keepsSearch: true,
};

type Step<Mode> = {label: TextId; PAGE: Mode} | undefined;

/** What can be done in the tab of each inner state. */
const REQUEST_STEPS: Record<number, Step<RequestRejection | 'SUBMIT'>> = {
  2: {label: 'workbench.shenhe', PAGE: 'ONE'},
  3: {label: 'workbench.shenhe', PAGE: 'TWO'},
  4: {label: 'workbench.tijiao', PAGE: 'SUBMIT'},
};
const QUOTATION_STEPS: Record<number, Step<QuotationRejection>> = {
  1: {label: `${TEXTS}.renderItem.button.1`, PAGE: 'WAIT'},
  2: {label: `${TEXTS}.renderItem.button.2`, PAGE: 'ONE'},
  3: {label: `${TEXTS}.renderItem.button.2`, PAGE: 'TWO'},
  4: {label: `${TEXTS}.renderItem.button.3`, PAGE: 'SUBMIT'},
};

const requests: RecordSettings = {
  ...shared,
  searchHint: 'workbench.xunjiadanhao_',
  tabs: [
    [0, 'workbench.quanbu'],
    [2, 'workbench.daishenhe(yi'],
    [3, 'workbench.daishenhe(er'],
    [4, 'workbench.daitijiao'],
  ],
  endpoint: requestsIn,
  opens: ({id}, refresh) => ({name: 'InquiryDetailLayout', params: {id, refresh, PAGE: 'PREVIEW'}}),
  action(_row, tab) {
    const step = REQUEST_STEPS[tab];
    return (
      step && {
        label: step.label,
        opens: ({id}, refresh) => ({name: 'InquiryDetailLayout', params: {id, refresh, PAGE: step.PAGE}}),
      }
    );
  },
};

function quotationsIn(interiorState?: number) {
  if (interiorState === 1) return PublicApi.getTransactionMobileNotarizeEnquiryQuotedPriceList;
  if (interiorState === 2) return PublicApi.getTransactionMobileNotarizeEnquiryQuotedPriceAuditList;
  if (interiorState === 3) return PublicApi.getTransactionMobileNotarizeEnquiryQuotedPriceAuditListTwo;
  if (interiorState === 4) return PublicApi.getTransactionMobileNotarizeEnquiryQuotedPriceAffirmList;
  return PublicApi.getTransactionMobileNotarizeEnquiryProductQuotationList;
}

const PASSED = 5;

/** Among all quotations, those that were accepted can be ordered from. */
const stepWith = ({interiorState}: InquiryRow, tab: number): Step<QuotationRejection | 'GROWTH'> => {
  if (tab) return QUOTATION_STEPS[tab];
  return interiorState === PASSED ? {label: `${TEXTS}.renderItem.button.0`, PAGE: 'GROWTH'} : undefined;
};

const quotations: RecordSettings = {
  ...shared,
  searchHint: `${TEXTS}.renderHeader.placeholder1`,
  tabs: [
    [0, `${TEXTS}.renderTab.1`],
    [1, `${TEXTS}.renderTab.2`],
    [2, `${TEXTS}.renderTab.3`],
    [3, `${TEXTS}.renderTab.4`],
    [4, `${TEXTS}.renderTab.5`],
  ],
  endpoint: quotationsIn,
  isQuotation: true,
  opens: ({id}, refresh) => ({name: 'InquiryQuotationDetail', params: {id, refresh, PAGE: 'PREVIEW'}}),
  action(row, tab) {
    const step = stepWith(row, tab);
    return (
      step && {
        label: step.label,
        opens: ({id}, refresh) => ({name: 'InquiryQuotationDetail', params: {id, refresh, PAGE: step.PAGE}}),
      }
    );
  },
};

/** The lists by the codes of their pages, with the tab of each step that a page may ask for. */
export const LISTS = {
  InquiryListLayout: {list: requests, tabs: {ONE: 2, TWO: 3} as Record<string, number | undefined>},
  InquiryQuotationList: {
    list: quotations,
    tabs: {WAIT: 1, ONE: 2, TWO: 3, SUBMIT: 4} as Record<string, number | undefined>,
  },
};
