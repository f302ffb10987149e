import {PublicApi} from '@/api';
import type {KeptFilter} from '@/components/FilteredList';
import {recordBadgeIn} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {stateNameOf} from '../../quotes/filters';
import {RecordList, type RecordSettings} from '../../quotes/RecordList';
import {RECORD_STATE} from '../../quotes/recordStates';

const STEPS = {
  1: {label: 'workbench.tijiaoshenhe', page: 'SubmitQuoteAuditDetail'},
  2: {label: 'workbench.shenhe', page: 'AuditQuoteOneAuditDetail'},
  3: {label: 'workbench.shenhe', page: 'AuditQuoteTwoAuditDetail'},
  4: {label: 'workbench.querenbaojia', page: 'ConfirmQuoteAuditDetail'},
} as const;

const RECORDS: RecordSettings = {
  title: 'workbench.querendingdan',
  searchHint: 'workbench.baojiadanhaobaojiahui',
  tabs: [
    [0, 'workbench.quanbu'],
    [1, 'workbench.daitijiao'],
    [2, 'workbench.daishenhe(yi'],
    [3, 'workbench.daishenhe(er'],
    [4, 'workbench.daiqueren'],
  ],
  endpoint: () => PublicApi.getTransactionMobileNotarizeEnquiryProductQuotationList,
  isQuotation: true,
  hasShortHours: true,
  state: ({interiorState}) => recordBadgeIn(RECORD_STATE, interiorState),
  otherState: stateNameOf,
  opens: ({id}, refresh) => ({name: 'QuoteInquireAuditDetail', params: {id, refresh}}),
  action({interiorState}, tab) {
    const step = tab ? STEPS[interiorState as keyof typeof STEPS] : undefined;
    return step && {label: step.label, opens: ({id}, refresh) => ({name: step.page, params: {id, refresh}})};
  },
};

const kept: KeptFilter = {};

/** All quotations, whatever their state. An order that was made from one opens the list again, with new parameters. */
export default function QuotationRecords({route: {params}}: {route: {params: Partial<DocumentParams>}}) {
  return <RecordList list={RECORDS} kept={kept} reloadWith={params} />;
}
