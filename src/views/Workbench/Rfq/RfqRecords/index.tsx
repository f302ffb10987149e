import type {KeptFilter} from '@/components/FilteredList';
import {recordBadgeIn} from '../../document';
import {stateNameOf} from '../../quotes/filters';
import {RecordList, type RecordSettings} from '../../quotes/RecordList';
import {RECORD_STATE} from '../../quotes/recordStates';
import {requestsIn} from '../../quotes/requestEndpoint';

const STEPS = {
  2: {label: 'workbench.shenhe', page: 'AuditRfqOneAuditDetail'},
  3: {label: 'workbench.approve', page: 'AuditRfqTwoAuditDetail'},
  4: {label: 'workbench.tijiao', page: 'SubmitRfqAuditDetail'},
} as const;

const RECORDS: RecordSettings = {
  title: 'workbench.shangpinxunjia',
  searchHint: 'workbench.xunjiadanhao/',
  tabs: [
    [0, 'workbench.quanbu'],
    [2, 'workbench.daishenhe(yi'],
    [3, 'workbench.daishenhe(er'],
    [4, 'workbench.daitijiao'],
  ],
  endpoint: requestsIn,
  hasShortHours: true,
  state: ({interiorState}) => recordBadgeIn(RECORD_STATE, interiorState),
  otherState: stateNameOf,
  opens: ({id}) => ({name: 'GoodsRfqRecordDetail', params: {id}}),
  action({interiorState}, tab) {
    const step = tab ? STEPS[interiorState as keyof typeof STEPS] : undefined;
    return step && {label: step.label, opens: ({id}, refresh) => ({name: step.page, params: {id, refresh}})};
  },
};

const kept: KeptFilter = {};

/** All requests for quotation, whatever their state. */
export default function RfqRecords() {
  return <RecordList list={RECORDS} kept={kept} />;
}
