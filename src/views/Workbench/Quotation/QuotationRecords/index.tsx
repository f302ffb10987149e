import {PublicApi} from '@/api';
import type {KeptFilter} from '@/components/FilteredList';
import {recordBadgeIn, type StateTable} from '../../document';
import type {DocumentParams} from '../../documentParams';
import {stateNameOf} from '../../quotes/filters';
import {RecordList, type RecordSettings} from '../../quotes/RecordList';

/** The records name the states in words of their own. */
const STATE: StateTable = {
  1: {name: 'workbench.daitijiaoshenhe', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.tijiaoxunjiadan', tag: 'orange', badge: 'orange'},
  5: {name: 'workbench.wancheng', tag: 'green', badge: 'green'},
  6: {name: 'workbench.shenhebutongguo', tag: 'red', badge: 'red'},
};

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
  state: ({interiorState}) => recordBadgeIn(STATE, interiorState),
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
