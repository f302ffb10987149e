import type {KeptFilter} from '@/components/FilteredList';
import {recordBadgeIn, type StateTable} from '../../document';
import {stateNameOf} from '../../quotes/filters';
import {RecordList, type RecordSettings} from '../../quotes/RecordList';
import {requestsIn} from '../../quotes/requestEndpoint';

const STATE: StateTable = {
  1: {name: 'workbench.daitijiaoshenhe', tag: 'gray', badge: 'gray'},
  2: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  3: {name: 'workbench.shenhexunjiadan', tag: 'orange', badge: 'orange'},
  4: {name: 'workbench.tijiaoxunjiadan', tag: 'orange', badge: 'orange'},
  5: {name: 'workbench.wancheng', tag: 'green', badge: 'green'},
  6: {name: 'workbench.shenhebutongguo', tag: 'red', badge: 'red'},
  7: {name: 'workbench.shenhebutongguo2', tag: 'red', badge: 'red'},
};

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
  state: ({interiorState}) => recordBadgeIn(STATE, interiorState),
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
