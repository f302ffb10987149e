import {Toast} from '@/components/kit';
import {Worklist} from '@/components/Worklist';
import {formatMessage} from '@/services/text';
import type {RfqStep} from '../routes';
import {RFQ_WORKLISTS} from './worklists';

/** The requests for quotation that wait for one step. */
export default function RfqWorklist({route: {name}}: {route: {name: RfqStep}}) {
  const tell = () => Toast.show(formatMessage({id: 'workbench.shuaxinshuju！'}));
  return <Worklist list={RFQ_WORKLISTS[name]} onRefresh={name === 'AuditRfqTwo' ? tell : undefined} />;
}
